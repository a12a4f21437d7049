namespace Torvane0.Outgame;

public interface IAttackPowerCellDelegate
{
    void AttackPowerCellPointerDown();

    void AttackPowerCellPointerUp();
}

/// <summary>The party's total power over the five stats that coins raise.</summary>
public sealed class AttackPowerUpPanel : Component, IAttackPowerCellDelegate
{
    public const float Height = 376;

    private ScrollView _scrollRect = null!;

    public void AttackPowerCellPointerDown() => _scrollRect.Enabled = false;

    public void AttackPowerCellPointerUp() => _scrollRect.Enabled = true;

    protected override Node Layout() => Box(Screen.Width, Height,
        Blocker(Theme.Night),
        Column(
                Node.Create<AttackTotalPowerCell>(),
                _scrollRect = ScrollColumn([.. AttackDataService.PowerTypes.Select(Cell)]).Growing())
            .Gap(0).Filling(new Insets(12, 4, 12, 0)),
        Block(Theme.Rim).Across(Anchor.Top, 4));

    private Node Cell(MyPowerType type) => Node.Create(new AttackPowerCell(type) { Delegate = this }).Named($"{type}Cell").Node;
}
