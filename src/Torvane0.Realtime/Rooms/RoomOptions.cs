namespace Torvane0.Realtime;

/// <summary>What a new room starts with.</summary>
public sealed record RoomOptions
{
    /// <summary>0 stands for the most that a byte can count.</summary>
    public byte MaxPlayers { get; init; }

    public PropertyTable Properties { get; init; } = [];

    /// <summary>The properties that the filter of a random join can see.</summary>
    public IReadOnlyList<string> LobbyKeys { get; init; } = [];
}

/// <summary>The room properties and event codes that the relay accepts from a room's master alone.</summary>
public sealed record RoomRules(IReadOnlyList<string> MasterOnlyKeys, IReadOnlyList<int> MasterOnlyEvents)
{
    public static RoomRules None { get; } = new([], []);
}

/// <summary>A set of rooms within a channel. A random join only finds the rooms that were made in the lobby it names.</summary>
public sealed record LobbyId(string Name)
{
    public static LobbyId Default { get; } = new("");
}
