namespace Torvane0.Outgame;

/// <summary>The tower screen's bar, where more tickets can be searched for.</summary>
public sealed class OutgameCommonFooterOptionUITower() : OutgameCommonFooterOptionUI(OutgameCommonFooterOptionUIType.Tower)
{
    public const float Height = 136;

    protected override Node Layout() => Box(
        Screen.Width, Height,
        Blocker(Theme.Panel),
        Block(Theme.Ink).Across(Anchor.Top, 6),
        Node.Create(new TreasureSearch(TreasureSearchType.Tower)).At(Anchor.Center)).Hidden();
}
