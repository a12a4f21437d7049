/*
 * Lays out the title panel as two full-screen layers, one with the logo, records and buttons, the
 * other for the countdown. Layout fills the fields, and the other half of the class wires the
 * buttons and switches the layers with the run's state.
 */
namespace Torvane0.Jump;

partial class JumpTitle
{
    private Node _content = null!;
    private JumpTitleContentNormal _normal = null!;
    private JumpTitleContentCountDown _countDown = null!;
    /// <summary>
    /// Both start buttons occupy the same column, and Refresh shows just one of them at a time.
    /// </summary>
    private Button _buttonStartFree = null!, _buttonStartVideo = null!, _buttonReturn = null!;
    private Button _buttonReward = null!, _buttonTutorial = null!;
    private Label _textTerm = null!;

    /// <summary>
    /// The countdown layer must start hidden, because RefreshGameStatement takes an inactive one as
    /// the sign that counting has yet to begin.
    /// </summary>
    protected override Node Layout() => FullScreen(_content = FullScreen(
        FullScreen(
                Logo().At(Anchor.Top, 0, -96).With(new Animator(Motion.Bob)),
                _buttonReturn = BackButton().At(Anchor.TopLeft, Theme.Margin, -Theme.Margin),
                Column(
                        Card(JumpScoreLabel.Records(), _textTerm = Caption()).Wide(456),
                        _buttonStartFree = HeroButton("スタート"),
                        _buttonStartVideo = VideoButton("動画を見てスタート").Sized(456, 112),
                        Row(
                            _buttonReward = TextButton(Tone.Violet, "報酬", Icon("Icons/Menu/Gift")).Wide(220),
                            _buttonTutorial = TextButton(Tone.Violet, "あそびかた").Wide(220)))
                    .At(Anchor.Bottom, 0, 48))
            .With(_normal = new JumpTitleContentNormal()),
        FullScreen().With(_countDown = new JumpTitleContentCountDown()).Hidden()));

    private static Node Logo() => Box(
        560, 256,
        Picture("Outgame/Jump/Sign", 560, 256).At(Anchor.Center),
        Outlined("ヴォルゲ", Theme.TextHuge).At(Anchor.Center, 0, 44),
        GoldText("ジャンプ", 88).At(Anchor.Center, 0, -32));
}
