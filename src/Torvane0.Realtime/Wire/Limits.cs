namespace Torvane0.Realtime;

/// <summary>The sizes that both ends agree on. They bound what one peer can make the relay hold.</summary>
internal static class Limits
{
    public const int Mtu = 1200;

    /// <summary>The largest message that still fits one datagram after the relay has added the sender.</summary>
    public const int DatagramBytes = 1150;

    public const int MessageBytes = 16 * 1024;
    public const int TableBytes = 12 * 1024;
    public const int NameLength = 200;
    public const int ListLength = 64;
    public const int ObjectsPerRoom = 2000;
    public const int CachedBytesPerRoom = 256 * 1024;
}
