/*
 * Plays one round and chains to the next. The round clip stops for the start button and for the
 * hand, and the tap handlers let it run on. Reveal draws the rival's hand and records the outcome;
 * ShowResult then asks the player through the result popup and opens a new round or leaves. State
 * tells which pause is due, and _lost tells whether a loss still stands.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>
/// The order matters. StopAt steps from a Ready state to the one after it, and OnTapCommand
/// compares by position.
/// </summary>
public enum JyankenAnimationState
{
    ReadyToTop,
    Top,
    ReadyToCommand,
    Command,
    ReadyToResult,
    Result,
}

/// <summary>One round of rock-paper-scissors: a clip that pauses for the start and the hand, then opens the next round.</summary>
public sealed partial class JyankenAnimationReady : BaseAsyncPopup<JyankenAnimationReady>, IPopupJyanken
{
    private const float JudgingSeconds = 0.7f;

    private JyankenCommandType _commandType;
    private JyankenResultType _result;
    /// <summary>
    /// The run ended by this round's loss. It becomes null again when a retry takes the loss back,
    /// and null means the next round may skip the start.
    /// </summary>
    private JyankenRun? _lost;
    private bool _isRewarded;

    public JyankenAnimationState State { get; private set; }

    public void OnTapStart()
    {
        State = JyankenAnimationState.ReadyToCommand;
        _animator.Enabled = true;
    }

    public void OnTapCommand(JyankenCommandType commandType)
    {
        // Takes one hand per round. A tap while the buttons are still sliding in counts too: State
        // is then already past ReadyToCommand when the clip reaches that stop, so it does not
        // pause.
        if (State > JyankenAnimationState.Command)
            return;
        (_commandType, State) = (commandType, JyankenAnimationState.ReadyToResult);
        _animator.Enabled = true;
        _hands.RefreshCommandButtons(commandType);
        // Or the player could walk out on seeing the rival's hand.
        _menu.Active = false;
        GAM.I?.PlaySeAsync("se_jyanken").Forget();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        GAM.I?.PlayBGMAsync("bgm_jyanken", BgmType.Main, Lifetime).Forget();
        if (JyankenService.GetEnable() is not { } jyanken)
            return;
        JyankenSpriteSwapper.SetAll(Node, jyanken);
        _buttonFreeStart.SetActive(jyanken.CanStartFree);
        _buttonVideoStart.SetActive(!jyanken.CanStartFree);
        _textStreak.Text = $"{jyanken.Record.Progress}連勝中";
        _textStreak.SetActive(jyanken.Record.Progress > 0);
    }

    protected override void OnStart()
    {
        base.OnStart();
        // With no game enabled there is nothing to play, so the popup closes and the home music
        // returns.
        if (JyankenService.GetEnable() is not { } jyanken)
        {
            Leave();
            return;
        }

        OkEvent = () => PopupJyankenReward.ShowAsync(Lifetime).Forget();
        NoEvent = Leave;
        _buttonFreeStart.OnClick.RefreshListenerWithSE(() => StartFree(jyanken));
        _buttonVideoStart.OnClick.RefreshListenerWithSE(() => StartAfterVideoAsync().Forget());
        OutgameScreenManager.Instance?.DebugController?.ActivateWindowText(true, Describe(jyanken.Record));
    }

    private static string Describe(PlayerJyankenEntity record) => string.Join(
        '\n',
        $"現在連勝:{record.Progress}",
        $"最大連勝:{record.MaxProgress}",
        $"動画リトライ:{JyankenService.MaxRetryCount - JyankenService.RetryCount}/{JyankenService.MaxRetryCount}",
        $"今日チャレンジ済み:{record.LastPlayedAt > 0}");

    private void StartFree(JyankenEntity jyanken)
    {
        // Logged only while no play is recorded, so later rounds of a streak are not counted as
        // starts.
        if (jyanken.Record.LastPlayedAt < 1)
            AnaLogType.jyanken_start.LogEvent();
        OnTapStart();
    }

    private async Task StartAfterVideoAsync()
    {
        AnaLogType.jyanken_start.LogEvent();
        // The round starts only if the video call reports success; otherwise the buttons stay for
        // another try.
        if (await AnaLogType.EVW_Jyanken_Start.ShowRewardVideoAdAsync(Lifetime))
            OnTapStart();
    }

    /// <summary>Skips the start. With a hand the round plays on to its result; without one it waits for the player's.</summary>
    private void ResumeAtCommand(JyankenCommandType hand)
    {
        State = JyankenAnimationState.ReadyToCommand;
        // Play takes a fraction of the clip: 1 / 2.1 enters at about 0.48, just as the buttons
        // have arrived.
        _animator.Play(RoundState, CommandAt / ResultAt);
        if (hand != JyankenCommandType.None)
            OnTapCommand(hand);
    }

    /// <summary>
    /// Pauses only when State is the one expected. After OnTapStart, State is ReadyToCommand, so
    /// the stop at 1 turns it into Command and halts the clip; with a hand already chosen the clip
    /// runs through.
    /// </summary>
    private void StopAt(JyankenAnimationState state)
    {
        if (State != state)
            return;
        State++;
        _animator.Enabled = false;
    }

    /// <summary>The round counts as its hands show, so that a game closed at the sight of them has been played all the same.</summary>
    private void Reveal()
    {
        var enemyCommand = JyankenService.DrawEnemyCommand();
        _enemyHand.FileName = $"Rival{enemyCommand}";
        _myHand.FileName = $"{_commandType}";
        // Seen from the player's side: Win means the player's hand beats the rival's.
        _result = _commandType.VsResult(enemyCommand);
        if (JyankenService.GetEnable() is not { } jyanken)
            return;
        // A draw records nothing here. Win may replace the result, which is how WinComplete
        // arises, and also tells whether a reward was paid.
        if (_result == JyankenResultType.Lose)
            _lost = JyankenService.Lose(jyanken);
        else if (_result == JyankenResultType.Win)
            (_result, _isRewarded) = JyankenService.Win(jyanken);
    }

    private async Task ShowResult(CancellationToken cancellationToken)
    {
        State = JyankenAnimationState.Result;
        // Leaves both hands in view for a moment before the result popup covers them.
        await Wait.Seconds(JudgingSeconds, cancellationToken);
        if (JyankenService.GetEnable() is not { } jyanken)
        {
            Leave();
            return;
        }

        var nextHand = await AskAsync(jyanken, cancellationToken);
        // A completed run has no next round, so the player goes back home.
        if (_result == JyankenResultType.WinComplete)
        {
            Leave();
            return;
        }

        var next = Open<JyankenAnimationReady>();
        // After a win, a draw or a loss taken back, the next round starts at the hand. A hand
        // picked in the draw popup is played straight away; None waits for a tap. A loss that
        // stands starts from the top panel.
        if (_lost is null)
            next?.ResumeAtCommand(nextHand);
        Close();
    }

    /// <summary>
    /// Opens the result popup and waits until it closes. The callbacks fill nextHand and clear
    /// _lost meanwhile, so both are settled when this returns.
    /// </summary>
    private async Task<JyankenCommandType> AskAsync(JyankenEntity jyanken, CancellationToken cancellationToken)
    {
        var nextHand = JyankenCommandType.None;
        // The suffix picks the template made for this result, such as _Draw.
        if (Open<JyankenAnimationResult>(suffix: $"_{_result}") is not { } popup)
            return nextHand;
        popup.CanShowReward = _isRewarded;
        popup.NowRetryCount = _lost?.RetryCount ?? 0;
        popup.OnTappedCommand = hand => nextHand = hand;
        popup.OnAdShown = () => TakeBackLoss(jyanken);
        await popup.WaitForCloseAsync(cancellationToken);
        return nextHand;
    }

    private void TakeBackLoss(JyankenEntity jyanken)
    {
        // Clearing _lost afterwards keeps a second call from restoring the same run twice.
        if (_lost is { } run)
            JyankenService.Retry(jyanken, run);
        _lost = null;
    }

    private void Leave()
    {
        GAM.I?.PlayBGMAsync("bgm_home").Forget();
        Hide();
    }

    // Without a fade, so that the next round takes over the stage unseen.
    private void Close()
    {
        // The node is destroyed directly instead of through Hide, so OnHide is raised by hand for
        // those waiting on it.
        OnHide?.Invoke();
        Node.Destroy();
    }
}
