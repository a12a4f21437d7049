/*
 * Shows the total power above a scrolling column of power cells, one for each entry of
 * AttackDataService.PowerTypes. Layout builds the cells with this panel as their delegate, and a
 * pressed cell calls back to freeze the scroll view until it is released. Place runs after Layout,
 * because it looks the cells up among the children and divides the height between them.
 */
namespace Torvane0.Outgame;

public interface IAttackPowerCellDelegate
{
    void AttackPowerCellPointerDown();

    void AttackPowerCellPointerUp();
}

/// <summary>The party's total power over the five stats that coins raise.</summary>
public sealed class AttackPowerUpPanel : Component, IAttackPowerCellDelegate
{
    public const float Height = 392;

    private const float TotalHeight = 44;
    private const float CellGap = 2;
    private const float FooterOverlap = 12;

    private ScrollView _scrollRect = null!;

    /// <summary>
    /// With scrolling off, a finger that slides while it holds a cell cannot drag the list.
    /// </summary>
    public void AttackPowerCellPointerDown() => _scrollRect.Enabled = false;

    public void AttackPowerCellPointerUp() => _scrollRect.Enabled = true;

    /// <summary>Stands the panel on the screen's bottom, or on the footer, with its five cells sharing the room.</summary>
    public void Place(bool hasFooter)
    {
        // Without a footer the panel grows by the footer's height, so its top edge stays put.
        var height = hasFooter ? Height : Height + Theme.FooterHeight;
        this.Across(Anchor.Bottom, height, hasFooter ? Theme.FooterHeight : 0);
        var cells = GetComponentsInChildren<AttackPowerCell>();
        // With five cells over a footer each gets (392 - 44 - 12) / 5 - 2 = 65.2; the gap comes
        // off each share because the column adds it back.
        cells.ForEach(cell => cell.Tall((height - TotalHeight - FooterOverlap) / cells.Count - CellGap));
    }

    protected override Node Layout() => Box(Screen.Width, Height,
        Blocker(Theme.Night),
        Column(
                Node.Create<AttackTotalPowerCell>().Tall(TotalHeight),
                _scrollRect = ScrollColumn([.. AttackDataService.PowerTypes.Select(Cell)]).Gap(CellGap).Padded(0, 0).Growing())
            .Gap(0).Filling(new Insets(12, 4, 12, 0)),
        Block(Theme.Rim).Across(Anchor.Top, 4));

    private Node Cell(MyPowerType type) => Node.Create(new AttackPowerCell(type) { Delegate = this }).Named($"{type}Cell").Node;
}
