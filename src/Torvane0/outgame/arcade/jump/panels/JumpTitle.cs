/*
 * Runs the panel before a run, from the start buttons to the end of the countdown. Taps go to the
 * Delegate. Every change of the run's state passes through RefreshGameStatement, which works out
 * what may show, stores it in Data for Refresh to draw, and switches between the normal and
 * countdown layers. Entering StartCountDown starts CountDownAsync, which tells the Delegate when
 * it completes.
 */
namespace Torvane0.Jump;

public interface IJumpTitleDelegate
{
    void JumpTitleButtonStartFreeTapped();

    void JumpTitleButtonStartVideoTapped();

    void JumpTitleButtonReturnTapped();

    void JumpTitleButtonRewardTapped();

    void JumpTitleCompleteCountDown();

    /// <summary>
    /// Raised by the tutorial button, not by the reward button.
    /// </summary>
    void JumpTutorialButtonRewardTapped();
}

public readonly record struct JumpTitleData(
    bool CanShow, JumpEntity? Jump, bool CanShowVideoButton, bool CanShowBackButton, bool CanShowRewardButton);

/// <summary>The panel before a run, and its countdown. After a revive it only offers to go on.</summary>
public sealed partial class JumpTitle : Component
{
    public IJumpTitleDelegate? Delegate { get; set; }

    public ReactiveProperty<JumpTitleData> Data { get; } = new();

    protected override void OnStart()
    {
        _buttonStartFree.OnClick.RefreshListenerWithSE(() => Delegate?.JumpTitleButtonStartFreeTapped());
        _buttonStartVideo.OnClick.RefreshListenerWithSE(() => Delegate?.JumpTitleButtonStartVideoTapped());
        _buttonReturn.OnClick.RefreshListenerWithSE(() => Delegate?.JumpTitleButtonReturnTapped());
        _buttonReward.OnClick.RefreshListenerWithSE(() => Delegate?.JumpTitleButtonRewardTapped());
        _buttonTutorial.OnClick.RefreshListenerWithSE(() => Delegate?.JumpTutorialButtonRewardTapped());
        GameStatement.Follow(this, RefreshGameStatement);
        Data.Subscribe(Refresh).AddTo(this);
    }

    private void RefreshGameStatement(GameStatementData run)
    {
        var (state, jump) = (run.GameStatementType, JumpService.GetEnable());
        // A full count of revives means that none has been used. After a revive the count is
        // lower, which hides the video, back and reward buttons.
        var isNewSeries = run.ReviveRemainCount >= JumpService.MaxReviveCount;
        Data.Value = new(
            CanShow: state is GameStatementType.Title or GameStatementType.StartCountDown,
            jump,
            CanShowVideoButton: isNewSeries && jump is not null && MWUtil.Time.IsToday15H(JumpService.RecordOf(jump).LastChallengedAt),
            CanShowBackButton: isNewSeries,
            CanShowRewardButton: isNewSeries && jump is not null);

        // Must be read before SetActive below changes the layer. It also keeps a repeated
        // StartCountDown state from starting a second countdown.
        var beginsCounting = state == GameStatementType.StartCountDown && !_countDown.Node.Active;
        _normal.SetActive(state == GameStatementType.Title);
        _countDown.SetActive(state == GameStatementType.StartCountDown);
        if (beginsCounting)
            CountDownAsync().Forget();
    }

    private async Task CountDownAsync()
    {
        // The Delegate hears only of a countdown that returns true; otherwise nothing follows.
        if (await SideView.CountDownAsync(PrefabsType.StartJumpCountDown, _countDown, Lifetime))
            Delegate?.JumpTitleCompleteCountDown();
    }

    private void Refresh(JumpTitleData data)
    {
        _content.Active = data.CanShow;
        // Without an enabled event the term is left blank.
        _textTerm.Text = data.Jump is { } jump ? TimeFormatType.YearMonthDayHourMinute.Convert(jump.StartDateTime, jump.EndDateTime) : "";
        _buttonStartFree.SetActive(!data.CanShowVideoButton);
        _buttonStartVideo.SetActive(data.CanShowVideoButton);
        _buttonReturn.SetActive(data.CanShowBackButton);
        _buttonReward.SetActive(data.CanShowRewardButton);
    }
}
