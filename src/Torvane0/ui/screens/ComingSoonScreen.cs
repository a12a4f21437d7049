namespace Torvane0.UI;

/// <summary>A shuttered stall, which stands for every screen that the game does not have yet.</summary>
public sealed class ComingSoonScreen(OutgameScreenType type) : OutgameBaseScreen
{
    private Button _back = null!;

    protected override Node Layout() => ScreenFrame(Heading("準備中"), Column(
        Box(480, 420, Glow(Theme.Amber.WithAlpha(0.22f), 620), Picture("UI/ClosedStall", 480, 420), Sparkles(540)),
        Well(Paragraph("このアトラクションは準備中です。\nオープンをお楽しみに！", Theme.TextLarge)),
        _back = PrimaryButton("もどる")).Gap(32));

    protected override void OnCreate()
    {
        _back.SetActive(type != OutgameScreenType.Home);
        _back.OnClick.RefreshListenerWithSE(GoBack);
    }

    // A screen that never went on the stack leads back to the one that is on top of it.
    private void GoBack()
    {
        if (OutgameScreenManager.Instance is not { } manager)
            return;

        if (!type.IsNow())
            manager.CurrentScreenType.Transition();
        else if (!manager.BackIfEnable())
            OutgameScreenType.Home.Transition();
    }
}
