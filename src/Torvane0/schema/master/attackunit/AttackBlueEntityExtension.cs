namespace Torvane0.Database;

/// <summary>How an attack-mode monster is described as a reward.</summary>
public static class AttackBlueEntityExtension
{
    private const int RainbowBackgroundId = 5;

    public static string GetRewardTips(this AttackBlueEntity attackBlue) =>
        (attackBlue.thumb_bg_id == RainbowBackgroundId ? "虹" : "") + $"星{attackBlue.rarity}";
}
