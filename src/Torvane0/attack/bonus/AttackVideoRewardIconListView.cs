/*
 * Builds one hidden icon for each bonus type in Layout, then on each poll shows those whose player
 * row is within its effective time and hides the rest.
 */
namespace Torvane0.Outgame;

/// <summary>A small picture of each timed bonus that runs.</summary>
public sealed class AttackVideoRewardIconListView : HomePoller
{
    private AttackVideoRewardIconListViewCell[] _cells = [];

    protected override Node Layout()
    {
        _cells = [.. CellAttackVideoRewardTypeCanTapValidator.All.Select(type => Node.Create(new AttackVideoRewardIconListViewCell(type)))];
        return Row([.. _cells]).Gap(4);
    }

    protected override void Poll()
    {
        foreach (var cell in _cells)
            cell.SetActive(cell.CellType.PlayerRow().IsInEffectiveTime());
    }
}
