/*
 * Draws the icon of its bonus's reward type, hidden until the owning list switches it on.
 */
namespace Torvane0.Outgame;

/// <summary>The picture of one bonus.</summary>
public sealed class AttackVideoRewardIconListViewCell(CellAttackVideoRewardType cellType) : Component
{
    public CellAttackVideoRewardType CellType => cellType;

    protected override Node Layout() => Icon($"Icons/Reward/{cellType.GetRewardType()}", 40).Hidden();
}
