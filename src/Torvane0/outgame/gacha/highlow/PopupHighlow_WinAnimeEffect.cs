/*
 * Celebrates a won round on top of the table. The game sets Data with CanShow true, which fills
 * the texts and switches the component on, and then awaits PlayAsync for the plain or the perfect
 * clip. At the end of the clip either the Next or the Close button appears, and its tap goes to
 * the delegate. Setting CanShow to false puts the cheer away before the next round.
 */
namespace Torvane0.Outgame;

public readonly record struct PopupHighlow_WinAnimeEffectData(bool CanShow, int GachaCount, int WinCount);

public interface IPopupHighlow_WinAnimeEffectDelegate
{
    void PopupHighlow_WinAnimeEffectNextButtonTapped();

    void PopupHighlow_WinAnimeEffectCloseButtonTapped();
}

/// <summary>Cheers a won round over the cards. Only a perfect game can be closed from here, as a lesser streak is not yet saved.</summary>
public sealed class PopupHighlow_WinAnimeEffect : Component
{
    private const string WinState = "PopupHighlow_WinAnimeEffect";
    private const string PerfectState = "PopupHighlow_PerfectAnimeEffect";

    /// <summary>
    /// Both clips come from the same recipe and differ in length and in the nodes they switch on.
    /// The animator exists before Layout runs, which attaches it to the root.
    /// </summary>
    private readonly Animator _animator = new(Cheer(WinState, 0.6f, isPerfect: false), Cheer(PerfectState, 1.6f, isPerfect: true));
    private Button _buttonNext = null!;
    private Button _buttonClose = null!;
    private Label _textWinCount = null!;
    private Label _textGachaCount = null!;

    public ReactiveProperty<PopupHighlow_WinAnimeEffectData> Data { get; } = new();
    public IPopupHighlow_WinAnimeEffectDelegate? Delegate { get; set; }

    /// <summary>
    /// The task ends with the clip. The game waits for it before it updates its streak and allows
    /// the next round.
    /// </summary>
    public Task PlayAsync(bool isPerfect, CancellationToken cancellationToken) =>
        _animator.PlayAsync(isPerfect ? PerfectState : WinState, cancellationToken);

    /// <summary>
    /// The names given here are the paths that Cheer animates, such as Cheer/Win for a node held by
    /// Cheer, so the two have to change together. Next and Close can share one place because a clip
    /// ends with just one of them active.
    /// </summary>
    protected override Node Layout() => FullScreen(
        Blocker(Color.Clear),
        Block(Theme.Ink).Across(Anchor.Bottom, 312),
        Box(0, 0, Glow(Theme.Ink, 640), Rays(440), Sparkles(520), Ribbon(_textWinCount = Heading()).At(Anchor.Center, 0, -40))
            .Named("Cheer").At(Anchor.Center, 0, 260).Holding(
                GoldText("WIN!", 112).Named("Win").At(Anchor.Center, 0, 72),
                GoldText("PERFECT!", 104).Named("Perfect").At(Anchor.Center, 0, 72)),
        Row(Icon("Textures/Outgame/Gacha/Stage/Capsule", 88), _textGachaCount = GoldText(size: 96), Outlined("連ガチャ", Theme.TextTitle))
            .Snug().Named("Prize").At(Anchor.Center, 0, -340),
        _buttonNext = PrimaryButton("次の勝負へ").Named("Next").Wide(360).At(Anchor.Bottom, 0, 48),
        _buttonClose = PrimaryButton(GlobalWord.Close).Named("Close").Wide(360).At(Anchor.Bottom, 0, 48),
        Node.Create<Confetti>().Named("Confetti")).With(_animator);

    protected override void OnCreate()
    {
        _buttonNext.OnClick.RefreshListenerWithSE(() => Delegate?.PopupHighlow_WinAnimeEffectNextButtonTapped());
        _buttonClose.OnClick.RefreshListenerWithSE(() => Delegate?.PopupHighlow_WinAnimeEffectCloseButtonTapped());
        Data.Subscribe(Refresh).AddTo(this);
    }

    /// <summary>
    /// Both buttons are off from the start, and the fitting one comes on at the last moment, after
    /// 0.6 seconds for a win and 1.6 for a perfect game. Each clip sets both titles, the confetti
    /// and both buttons, so nothing is left over from the other clip.
    /// </summary>
    private static Clip Cheer(string state, float seconds, bool isPerfect) => new Clip(state, seconds, Ease.OutBack)
        .Alpha("", (0f, 0f), (0.15f, 1f, Ease.Linear))
        .Scale("Cheer", (0f, 0.2f), (0.35f, 1f))
        .Scale("Prize", (0.25f, 0f), (0.55f, 1f))
        .Active("Cheer/Win", !isPerfect).Active("Cheer/Perfect", isPerfect).Active("Confetti", isPerfect)
        .Active("Next", (0f, false), (seconds, !isPerfect))
        .Active("Close", (0f, false), (seconds, isPerfect));

    private void Refresh(PopupHighlow_WinAnimeEffectData data)
    {
        // The default data has CanShow false, so the component is off until a round is won.
        SetActive(data.CanShow);
        (_textWinCount.Text, _textGachaCount.Text) = ($"{data.WinCount}連勝達成!", $"{data.GachaCount}");
    }
}
