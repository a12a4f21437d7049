namespace Torvane0.UI;

/// <summary>The bar under a pass, which says what its current step asks for.</summary>
public sealed class OutgameCommonFooterOptionUIBattlePass(BattlePassType pass)
    : OutgameCommonFooterOptionUI(pass.ToOutgameCommonFooterOptionUIType())
{
    public const float Height = 152;

    private CurrentChallengeContent? _step;

    // The footer is in every out-game scene, and most never show a pass.
    public override void Refresh(OutgameCommonFooterOptionUIType current)
    {
        base.Refresh(current);
        if (current == Type && _step is null)
            Node.Add(_step = Node.Create<CurrentChallengeContent>().Filling(new Insets(Theme.Margin, 14, Theme.Margin, 12)));
    }

    protected override Node Layout() =>
        Box(Screen.Width, Height, Blocker(Theme.Panel), Block(pass.ThemeDarkColor()).Across(Anchor.Top, 4)).Hidden();
}
