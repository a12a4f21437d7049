namespace Torvane0.Database;

/// <summary>One kept result of the all-you-can-draw gacha.</summary>
public sealed class PlayerInfiniteGachaDetailEntity : CommonPlayerEntity
{
    public string TmpId = "";

    /// <summary>A <see cref="RewardType"/>.</summary>
    public int RewardTypeInt;

    public int RewardValueInt;

    public override string UniqueId { get => string.IsNullOrEmpty(TmpId) ? Guid.NewGuid().ToString() : TmpId; set => TmpId = value; }
}
