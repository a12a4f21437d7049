namespace Torvane0.Database;

/// <summary>The pools from which a random skin is given.</summary>
public enum RandomSkinRewardType
{
    Boss,
    Common,
}

public static class RandomSkinRewardTypeExtension
{
    public static bool IsReward(this RandomSkinRewardType type, SkinEntity skin) => type switch
    {
        RandomSkinRewardType.Boss => skin.IsBossReward,
        RandomSkinRewardType.Common => skin.IsRandomReward,
        _ => false,
    };
}
