namespace Torvane0.Outgame;

public enum ScratchRewardRank { A, B, C, D, E, F, G, H, I, J, K, Hazure }

public enum ScratchEffectType
{
    Epic,
    Normal,
    Poo,
}

/// <summary>One prize of a scratch card.</summary>
/// <param name="RemainCount">Its weight in the draw, which for a real present is its stock.</param>
/// <param name="GetCount">How often this player has won this real present in the term.</param>
public sealed record ScratchRewardCellData(
    int RemainCount, ScratchRewardRank Rank, ScratchEntity Scratch, ScratchRewardEntity ScratchReward, int GetCount)
{
    public RewardType Type => (RewardType)ScratchReward.reward_type_int;

    public int Value => ScratchReward.reward_params.IntArray().FirstOrDefault();

    public bool IsRealPresent => Type == RewardType.RealPresent;

    public string Sentence => RewardSentenceUtil.GetRewardSentence(Type, Value, ": ");

    /// <summary>Nobody wins the same real present more than twice.</summary>
    public int Weight => GetCount <= 1 ? Math.Max(0, RemainCount) : 0;
}

public static class ScratchRewardCellDataExtension
{
    public static ScratchEffectType GetRewardEffectType(this ScratchRewardCellData cell) =>
        cell.IsRealPresent ? ScratchEffectType.Epic
        : cell.Rank == ScratchRewardRank.Hazure ? ScratchEffectType.Poo
        : ScratchEffectType.Normal;
}
