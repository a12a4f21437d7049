/*
 * Derives the state of each timed bonus from the time it was last applied, kept in the player row
 * of its reward type.
 */
namespace Torvane0.Outgame;

/// <summary>Which of the timed bonuses run, and which may be taken again.</summary>
public static class CellAttackVideoRewardTypeCanTapValidator
{
    /// <summary>
    /// End only marks the enum's end and has no bonus.
    /// </summary>
    public static IReadOnlyList<CellAttackVideoRewardType> All { get; } =
        [.. Enum.GetValues<CellAttackVideoRewardType>().Where(type => type != CellAttackVideoRewardType.End)];

    public static PlayerAttackVideoRewardEntity PlayerRow(this CellAttackVideoRewardType cellType) =>
        PlayerDatas.List<PlayerAttackVideoRewardEntity>().Get((int)cellType.GetRewardType());

    public static double SecondsLeft(this CellAttackVideoRewardType cellType) =>
        MWUtil.Time.GetRemainTime(PlayerAttackVideoRewardEntityExtension.EffectiveSeconds, cellType.PlayerRow().LastAppliedAt);

    /// <summary>
    /// Strictly below zero: with exactly 0 seconds left the bonus still counts as running.
    /// </summary>
    public static bool CanTap(this CellAttackVideoRewardType cellType) => cellType.SecondsLeft() < 0;

    public static bool IsExistsInEffect() => !All.All(CanTap);
}
