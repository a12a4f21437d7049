namespace Torvane0.Ingame;

/// <summary>A start cell. It is the monsters' when its node's name holds "blue".</summary>
public sealed class StartGrid : TilePrefab
{
    public int StartIndex { get; set; }
}

/// <summary>A start cell and the group that it belongs to.</summary>
public readonly record struct StartGridData(HumanOrBlue Team, int StartIndex, GridCell CurGrid);
