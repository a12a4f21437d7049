namespace Torvane0.Database;

/// <summary>A treasure search: when it started and the state of its three treasure slots (0 = empty).</summary>
public sealed class PlayerTreasureSearchEntity : CommonPlayerEntity
{
    /// <summary>A <see cref="TreasureSearchType"/>.</summary>
    [Key] public int TreasureSearchId;

    public double LastStartedAt;
    public int State1;
    public int State2;
    public int State3;

    public PlayerTreasureSearchEntity() { }

    public PlayerTreasureSearchEntity(TreasureSearchType type) => TreasureSearchId = (int)type;
}
