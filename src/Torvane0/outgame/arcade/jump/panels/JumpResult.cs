/*
 * Shows the score, the records and the choice between reviving and returning once a run is over.
 * OnStart maps every change of the run's state to Data, and Refresh draws the panel from that
 * alone. Taps go to the Delegate, which decides what happens next.
 */
namespace Torvane0.Jump;

public interface IJumpResultDelegate
{
    void JumpResultButtonReviveTapped();

    void JumpResultButtonReturnTapped();
}

public readonly record struct JumpResultData(bool CanShow, bool CanShowUpdateHighScore, int ReviveRemainCount, bool CanTapButtons);

/// <summary>The panel after a run. Its buttons wait until the rewards have been shown.</summary>
public sealed class JumpResult : Component
{
    // It comes late, so that the player sees what ended the run.
    private static readonly Clip Appear = new Clip("Appear", 0.8f)
        .Alpha("", (0f, 0f), (0.55f, 0f), (0.75f, 1f))
        .Scale("Wrapper", (0.55f, 0.85f), (0.8f, 1f, Ease.OutBack));

    private Node _content = null!, _celebration = null!;
    private Button _buttonRevive = null!, _buttonReturn = null!;
    private Label _textResult = null!, _textReviveCount = null!;

    /// <summary>
    /// Looked up at each tap, so it may be assigned after OnStart; without one, a tap does nothing.
    /// </summary>
    public IJumpResultDelegate? Delegate { get; set; }

    public ReactiveProperty<JumpResultData> Data { get; } = new();

    protected override Node Layout() => FullScreen(_content = FullScreen(
            Blocker(),
            Column(
                    Ribbon(_textResult = Heading()),
                    Box(504, 260,
                        _celebration = Box(0, 0, Rays(440), Sparkles(340)).At(Anchor.Center),
                        Picture("Outgame/Jump/Icon", 128, 128).At(Anchor.Top),
                        Row(Node.Create(new JumpScoreLabel(JumpScoreLabelType.Now, 104)), Heading("m")).Gap(8).At(Anchor.Bottom)),
                    Card(JumpScoreLabel.Records()).Wide(456),
                    _buttonRevive = FaceButton(Tone.Teal, Icon("Video"), _textReviveCount = Outlined(size: Theme.TextLarge)).Wide(456),
                    _buttonReturn = PrimaryButton("戻る"))
                .Gap(Theme.Margin).Named("Wrapper").At(Anchor.Center))
        .With(new CanvasGroup()).With(new Animator(Appear)).Hidden());

    protected override void OnStart()
    {
        _buttonRevive.OnClick.AddListener(() => Delegate?.JumpResultButtonReviveTapped());
        _buttonReturn.OnClick.AddListener(() => Delegate?.JumpResultButtonReturnTapped());
        // The panel opens as soon as the run is over, but its buttons stay locked until the state
        // reaches GameOverDone.
        GameStatement.Follow(this, run => Data.Value = new(
            run.IsOver, run.IsNewRecord, run.ReviveRemainCount, CanTapButtons: run.GameStatementType == GameStatementType.GameOverDone));
        Data.Subscribe(Refresh).AddTo(this);
    }

    /// <summary>
    /// The celebration and the yellow heading go together and appear only for a new record.
    /// </summary>
    private void Refresh(JumpResultData data)
    {
        (_content.Active, _celebration.Active) = (data.CanShow, data.CanShowUpdateHighScore);
        _textResult.Text = data.CanShowUpdateHighScore ? "ハイスコア更新".Yellow() : "リザルト";
        // A negative count leaves the number off the button; 2 shows it as two left, and 0 still
        // shows while the button is locked.
        _textReviveCount.Text = data.ReviveRemainCount < 0 ? "復活" : "復活 " + $"残り{data.ReviveRemainCount}回".Yellow();
        // Reviving needs both a remaining revive and unlocked buttons, while returning needs only
        // the latter.
        _buttonRevive.Interactable = data is { ReviveRemainCount: > 0, CanTapButtons: true };
        _buttonReturn.Interactable = data.CanTapButtons;
    }
}
