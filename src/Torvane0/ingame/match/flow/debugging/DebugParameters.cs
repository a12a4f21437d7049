namespace Torvane0.Ingame;

/// <summary>Values that a developer sets on the stage driver to try a match out.</summary>
public sealed record DebugParameters
{
    /// <summary>The number of the room that a development build joins by itself.</summary>
    public int PhotonRoomId { get; init; }

    /// <summary>Above 0, the map that an editor build plays.</summary>
    public int MapId { get; init; }

    /// <summary>Always plays the practice map.</summary>
    public bool IsRDL_Map { get; init; }

    public DirectResultType CurrentDirectResultType { get; init; }

    /// <summary>The side that an editor build plays in the wolf mode; null leaves it to the room.</summary>
    public TeamOfWolf? WolfTeam { get; init; }

    public bool IsSkipJudgeResult { get; init; }

    /// <summary>Adds four escaped players to an offline five-player escape.</summary>
    public bool IsOfflineDravikFive { get; init; }
}

/// <summary>An ending that an editor build jumps to after the count-down.</summary>
public enum DirectResultType
{
    None,
    Win,
    Lose,
}
