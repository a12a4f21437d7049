/*
 * Lays out one reusable grid row and fills its thumbnails from a slice of the unit list. The list
 * view sets RefreshActiveCellView when it hands out the cell, and each redraw calls it again, so
 * the row stores no units itself.
 */
namespace Torvane0.Attack.Main.Party;

/// <summary>One row of the monster grid.</summary>
[Prefab(PrefabsType.AttackBlueListRow)]
public sealed class AttackBlueListRowView : ListCell
{
    private AttackBlueThumbnail[] _thumbs = [];

    public Action<AttackBlueListRowView>? RefreshActiveCellView { get; set; }

    public override void RefreshCellView() => RefreshActiveCellView?.Invoke(this);

    public void SetData(IReadOnlyList<AttackBlueDTO> dataSource, AttackBlueThumbnailValidator validator, Action<int> onTap)
    {
        foreach (var (index, thumb) in _thumbs.Index())
        {
            // The last row may be short: with 2 units, thumbnails 0 and 1 show while 2 and 3 are
            // hidden and not refreshed.
            thumb.SetActive(index < dataSource.Count);
            thumb.ClickEvent = onTap;
            if (index < dataSource.Count)
                thumb.Refresh(dataSource[index], validator);
        }
    }

    protected override Node Layout()
    {
        _thumbs = [.. Enumerable.Range(0, AttackBlueListView.ColumnCount).Select(_ => Node.Create<AttackBlueThumbnail>())];
        return Row([.. _thumbs.Select(thumb => Box(0, AttackBlueListView.RowHeight, thumb.At(Anchor.Center)).Growing())]).Gap(0);
    }
}
