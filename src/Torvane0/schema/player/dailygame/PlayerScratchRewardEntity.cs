namespace Torvane0.Database;

/// <summary>A prize of a scratch term and how many of it remained when last fetched.</summary>
public sealed class PlayerScratchRewardEntity : CommonPlayerEntity
{
    [Key] public int ScratchTermId;
    [Key] public int ScratchRewardId;
    public int RemainCount;
}
