/*
 * Derives whether a video bonus is running from its last applied time alone, so expiry needs no
 * write.
 */
namespace Torvane0.Database;

/// <summary>How long a video bonus lasts.</summary>
public static class PlayerAttackVideoRewardEntityExtension
{
    public const int EffectiveSeconds = 900;

    /// <summary>
    /// A time of 0 means never applied; the end is exclusive, so a bonus applied at 1000 is over at
    /// 1900.
    /// </summary>
    public static bool IsInEffectiveTime(this PlayerAttackVideoRewardEntity playerData) =>
        playerData.LastAppliedAt > 0 && MWUtil.Time.GetRunningNow() < playerData.LastAppliedAt + EffectiveSeconds;
}
