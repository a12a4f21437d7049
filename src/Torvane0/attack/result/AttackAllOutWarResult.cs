/*
 * Shows the result of an all-out war and keeps it up to date while the player looks at it. Data is
 * the one source: a change replaces the whole record, and Refresh spreads it over the boss's bar,
 * the win and lose cards, the score and the video button. ShowStanding and a watched video change
 * the score part through ShowScore. The base class opens and closes the panel; this class keeps
 * the close button locked until the delegate has been told that the result is shown.
 */
using AttackProgressView;

namespace Torvane0.Outgame;

/// <summary>How an all-out war ended. The reward's amount is unbounded, since it may be the mode's coins.</summary>
public readonly record struct AttackAllOutWarResultData(
    bool IsWin,
    int ChallengeCount,
    int WinRewardTypeInt,
    BigInteger WinRewardParam,
    AttackAllOutWarProgressViewData AttackAllOutWarProgressViewData,
    string? NewsText,
    AttackAllOutWarResultScoreViewData AttackAllOutWarResultScoreViewData,
    bool IsVideoRewardShown);

public interface IAttackAllOutWarResultDelegate
{
    /// <summary>
    /// Called once, a second after the panel starts, with the data of that moment.
    /// </summary>
    void AllOutWarResultShown(AttackAllOutWarResultData data);
}

/// <summary>The end of an all-out war, won or lost. It cannot be closed until its damage rewards have been granted.</summary>
[Prefab(PrefabsType.AttackAllOutWarResult)]
public sealed class AttackAllOutWarResult : AttackBaseResult, IVideoRewardButtonDelegate
{
    private Node _headerWin = null!;
    private Node _headerLose = null!;
    private AttackAllOutWarProgressView _progressView = null!;
    private AttackAllOutWarResultWinView _winView = null!;
    private AttackAllOutWarResultLoseView _loseView = null!;
    private AttackAllOutWarResultScoreView _scoreView = null!;
    private VideoRewardButton _videoRewardButton = null!;

    public ReactiveProperty<AttackAllOutWarResultData> Data { get; } = new();
    public IAttackAllOutWarResultDelegate? AllOutWarResultDelegate { get; set; }

    public void VideoRewardButtonTapped() => ShowVideoRewardAsync(Lifetime).Forget();

    /// <summary>Brings the total and the rank up to date.</summary>
    public void ShowStanding(PlayerEventEntity playerEvent) =>
        ShowScore(Data.Value.AttackAllOutWarResultScoreViewData with { TotalPoint = playerEvent.GetScore(), Rank = playerEvent.Rank });

    protected override Node Layout() => Panel(Column(
        _headerWin = Title(GoldText("撃破成功！"), Theme.Rose),
        _headerLose = Title(Outlined("撃破ならず…", Theme.TextHuge), Theme.Rim),
        Card(_progressView = Node.Create(new AttackAllOutWarProgressView(AttackAllOutWarProgressSliderViewType.Big))),
        _winView = Node.Create<AttackAllOutWarResultWinView>(),
        _loseView = Node.Create<AttackAllOutWarResultLoseView>(),
        _scoreView = Node.Create<AttackAllOutWarResultScoreView>(),
        _videoRewardButton = Node.Create<VideoRewardButton>().Wide(480),
        _buttonClose = PrimaryButton(GlobalWord.Close)).Gap(12).Wide(600));

    protected override void OnStart()
    {
        base.OnStart();
        _videoRewardButton.Delegate = this;
        // Locked until the timer below has run, or the player could close the panel before the
        // delegate is told.
        _buttonClose.Interactable = false;
        Data.Subscribe(Refresh).AddTo(this);
        Observable.Timer(TimeSpan.FromSeconds(1)).Subscribe(_ =>
        {
            // Comes before the unlock, so whatever the delegate does within the call is done when
            // closing becomes possible.
            AllOutWarResultDelegate?.AllOutWarResultShown(Data.Value);
            _buttonClose.Interactable = true;
        }).AddTo(this);
    }

    private async Task ShowVideoRewardAsync(CancellationToken cancellation)
    {
        // On false the data stays as it was, so nothing is doubled.
        if (!await AnaLogType.EVW_Attack_AllOutWarResult_WinPt.ShowRewardVideoAdAsync(cancellation))
        {
            VideoFailure.Report();
            Log.Warning("広告視聴失敗");
            return;
        }

        Data.Value = Data.Value with { IsVideoRewardShown = true };
        // Doubles the win points alone: 100 become 200, while the bonuses stay and TotalPoint
        // waits for ShowStanding.
        ShowScore(Data.Value.AttackAllOutWarResultScoreViewData with { VideoRewardRate = 2 });
    }

    private void ShowScore(AttackAllOutWarResultScoreViewData score) =>
        Data.Value = Data.Value with { AttackAllOutWarResultScoreViewData = score };

    private void Refresh(AttackAllOutWarResultData data)
    {
        (_headerWin.Active, _headerLose.Active) = (data.IsWin, !data.IsWin);
        _progressView.Data.OnNext(data.AttackAllOutWarProgressViewData);
        _winView.Data.OnNext(new(data.WinRewardTypeInt, data.WinRewardParam, data.ChallengeCount, data.IsWin, data.NewsText));
        _loseView.Data.OnNext(new(!data.IsWin));
        // A win with a total of 0 hides both the score and the button; they appear once
        // ShowStanding brings a total above 0.
        _scoreView.Node.Active = _videoRewardButton.Node.Active =
            data is { IsWin: true, AttackAllOutWarResultScoreViewData.TotalPoint: > 0 };
        _scoreView.Data.Value = data.AttackAllOutWarResultScoreViewData;
        _videoRewardButton.Data.Value = new("動画視聴で" + "勝利pt 2倍".Yellow(), data.IsVideoRewardShown);
    }
}
