namespace Torvane0.Content;

/// <summary>One edition of the master: the standard rows, with those of an overlay laid over them.</summary>
internal sealed record MasterVariant(string Name, string? Overlay = null, int RoomSize = 0)
{
    public const string SoloOverlay = "solo";
    public const string RoomsOverlay = "rooms";
    private const string RoomPrefix = "room-";

    public static MasterVariant Standard { get; } = new("standard");

    public static MasterVariant Solo { get; } = new("solo", SoloOverlay);

    public static MasterVariant ForRooms(int size) => new(RoomPrefix + size, RoomsOverlay, size);

    /// <summary>Null for any name but "room-N".</summary>
    public static MasterVariant? ParseRooms(string? name) =>
        name != null && name.StartsWith(RoomPrefix, StringComparison.Ordinal) && int.TryParse(name[RoomPrefix.Length..], out var size)
            ? ForRooms(size)
            : null;
}
