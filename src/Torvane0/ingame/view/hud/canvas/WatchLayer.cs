/*
 * Lays out the overlay for spectating: a hint plate, a return button whose clicks its owner
 * handles through ReturnButton, and a winner band that starts hidden. ShowWinner fills the band's
 * two labels, turns the band on and plays its 0.4 second clip. Disabling the layer hides the band
 * again, so a later viewing begins without the last winner.
 */
namespace Torvane0.Ingame;

/// <summary>What shows while the player watches: the way back, a hint, and at the end the winner.</summary>
public sealed class WatchLayer : Component
{
    private readonly BaseAnimator _end = new();
    private Label _textName = null!;
    private Label _text = null!;

    public Button ReturnButton { get; private set; } = null!;

    public void ShowWinner(string winner, string finishText, Action onShown)
    {
        (_textName.Text, _text.Text) = (winner, finishText);
        // The band is laid out hidden, so it is turned on before its clip is started.
        _end.SetActive(true);
        _end.Show(onShown);
    }

    protected override Node Layout() => FullScreen(
        Hud.Plate(Icon("Icons/Menu/Eye", 40), Outlined("観戦中").Tinted(Theme.Amber), Caption("ドラッグで見わたせます"))
            .Gap(12).Sized(384, 56).At(Anchor.Bottom, 0, 136),
        ReturnButton = QuietButton("結果にもどる").Named("Button_Return").At(Anchor.Bottom, 0, 32),
        Box(Screen.Width, 200,
            Sliced("UI/Hud/Band").Filling(),
            Column(
                Icon("Icons/Menu/Crown", 96),
                _textName = PlayerText(size: Theme.TextHuge).Tinted(Theme.Amber),
                _text = Outlined(size: Theme.TextLarge)).Gap(0).Named("Window").At(Anchor.Center, 0, 28))
            .Named("End").At(Anchor.Center, 0, 80).Hidden()
            .With(new Animator(new Clip("Show", 0.4f, Ease.OutBack).Alpha("", 0, 1).Scale("Window", 0.5f, 1))).With(_end));

    protected override void OnDisable() => _end.SetActive(false);
}
