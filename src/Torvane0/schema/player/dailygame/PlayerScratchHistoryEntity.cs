namespace Torvane0.Database;

/// <summary>One scratch result: the prize won and when.</summary>
public sealed class PlayerScratchHistoryEntity : CommonPlayerEntity
{
    public string Uuid = "";
    public int ScratchTermId;
    public int ScratchRewardId;
    public long GotAt;

    public override string UniqueId { get => Uuid; set => Uuid = value; }
}
