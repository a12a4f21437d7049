namespace Torvane0.Ingame;

/// <summary>A banner that shows for three seconds in the middle of play, and so takes no taps.</summary>
public abstract class PassingNotice : BasePopup
{
    /// <summary>Above the prompts and gauges of whatever is worked before the player.</summary>
    protected const float NoticeY = 324;

    private const float ShownSeconds = 3;

    protected static Node Banner(Image picture, string title, string advice) => FullScreen(
        Box(Screen.Width, 168,
            Sliced("UI/Hud/Band").Filling(),
            Row(picture, Column(GoldText(title, Theme.TextTitle), Outlined(advice)).Gap(0)).At(Anchor.Center))
            .Named("Wrapper").At(Anchor.Center, 0, NoticeY))
        .With(new CanvasGroup { BlocksRaycasts = false }).With(new Animator(Motion.PopupShow, Motion.PopupHide));

    protected override void OnCreate()
    {
        base.OnCreate();
        After(ShownSeconds, () => Hide());
    }

    // Or it would lie over the result. Whoever watches on still wants to know.
    protected override void OnUpdate()
    {
        if (IngameService.IsResultShown && !IngameCharaService.IsWatchModeNow)
            Node.Destroy();
    }
}
