/*
 * Shows the outcome of a round in one of four layouts chosen by the result. The opener sets the
 * properties right after opening, then waits for the popup to close. Choices travel back through
 * OnTappedCommand and OnAdShown, which run before Hide so that the waiting round sees them when it
 * resumes.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>How a round went. Each result has a template of its own: a draw asks for the next hand, and a loss offers a retry.</summary>
public sealed class JyankenAnimationResult(JyankenResultType result) : BaseAsyncPopup<JyankenAnimationResult>, IPopupJyanken
{
    /// <summary>
    /// This and the next two fields stay null in layouts that lack the part, so they are reached
    /// with a null check.
    /// </summary>
    private Label? _textWinCount;
    private JyankenRewardView? _rewardView;
    private JyankenResultVideoButton? _retry;

    private JyankenAnimationResult() : this(JyankenResultType.Win) { }

    /// <summary>This round paid a reward.</summary>
    public bool CanShowReward
    {
        get;
        // Passes the flag on to the view for the current streak. The second view in the Win
        // layout, with offset 1, does not receive it.
        set
        {
            field = value;
            _rewardView?.CanShow = value;
        }
    }

    /// <summary>
    /// Matters only to the loss layout; elsewhere there is no retry button and the value is
    /// dropped.
    /// </summary>
    public int NowRetryCount { set => _retry?.NowRetryCount = value; }

    public Action? OnAdShown { get; set; }

    public Action<JyankenCommandType>? OnTappedCommand { get; set; }

    /// <summary>
    /// Win and WinComplete share the streak line and reward view from Winnings. The default arm
    /// serves a loss, the only layout with a retry button.
    /// </summary>
    protected override Node Layout() => result switch
    {
        JyankenResultType.Win => Dialog(
            Heading("勝ち！"),
            Column(Rival("Beaten"), Winnings(), Node.Create(new JyankenRewardView(offset: 1))),
            [_OkButton = PrimaryButton("次の勝負へ")]),
        JyankenResultType.WinComplete => Dialog(
            Heading("完全勝利！"),
            Column(Showcase(Icon("Outgame/Daily/Trophy", 200), 320), Winnings(), Paragraph("15:00からまた挑戦できます")),
            [_OkButton = PrimaryButton()]),
        JyankenResultType.Draw => Dialog(
            Heading("あいこ"),
            Column(Rival("Even"), Outlined("あいこで…", Theme.TextTitle), Node.Create(new JyankenHands(TapHand))),
            close: _NoButton = CloseButton()),
        _ => Dialog(
            Heading("負け…"),
            Column(
                Rival("Proud"),
                Paragraph("動画を見ると、連勝を\nそのままにやり直せます"),
                _retry = Node.Create<JyankenResultVideoButton>()),
            [_NoButton = QuietButton("あきらめる")]),
    };

    protected override void OnStart()
    {
        base.OnStart();
        // The loss is taken back before the popup hides. In the other order the waiting round
        // could still find the loss and start over.
        _retry?.OnAdShown = () =>
        {
            OnAdShown?.Invoke();
            Hide();
        };
        if (JyankenService.GetEnable() is not { } jyanken)
            return;
        JyankenSpriteSwapper.SetAll(Node, jyanken);
        _textWinCount?.Text = StreakLine(jyanken);
        // Read once at the start, so the opener must set the flag before then for the sound to
        // play.
        if (CanShowReward)
            GAM.I?.PlaySeAsync("se_get_item").Forget();
    }

    /// <summary>
    /// Registers one template per result, with the result's name as suffix. The round opens them by
    /// that same suffix, so the two must agree.
    /// </summary>
    private static IEnumerable<Template> Variants() => Enum.GetValues<JyankenResultType>().Select(variant => new Template(
        $"{PopupJyankenBase.PrefabPath}{nameof(JyankenAnimationResult)}_{variant}",
        () => Node.Create(new JyankenAnimationResult(variant))));

    private static Node Rival(string mood) => Box(
        240, 220, Glow(Theme.Flame.WithAlpha(0.4f), 320),
        Node.Create(new JyankenSpriteSwapper(JyankenSpriteDirectoryType.animationResult, mood)).Filling());

    private Node Winnings() =>
        Column(_textWinCount = GoldText(size: Theme.TextTitle), _rewardView = Node.Create(new JyankenRewardView(offset: 0)));

    /// <summary>
    /// With a streak of 3 and no reward set for 3, the line is empty. If this round paid the
    /// reward, or it is not yet received, the text announces it; if it was received earlier, only
    /// the three wins are named.
    /// </summary>
    private string StreakLine(JyankenEntity jyanken)
    {
        var streak = jyanken.Record.Progress;
        return jyanken.RewardAt(streak) is not { } reward ? ""
            : CanShowReward || !JyankenService.IsReceived(reward) ? $"{streak}回勝利 報酬GET!"
            : $"{streak}回勝利!";
    }

    /// <summary>
    /// The hand is handed over before hiding, because the round reads it as soon as the popup has
    /// closed. Closing without a tap leaves it at None.
    /// </summary>
    private void TapHand(JyankenCommandType hand)
    {
        OnTappedCommand?.Invoke(hand);
        Hide();
    }
}
