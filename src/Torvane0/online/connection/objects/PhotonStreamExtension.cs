namespace Torvane0.Online;

/// <summary>Reading and writing the game's own values in a state stream.</summary>
public static partial class PhotonStreamExtension
{
    /// <summary>The next value; a null reads as 0, false or null.</summary>
    public static T? ReceiveNextNonNull<T>(this StateStream stream) => stream.ReceiveNext<T>();
}
