/*
 * Draws one mission in a list and passes its taps to a host. The host sets Delegate and pushes a
 * value into Data; the subscription made in OnStart then runs Refresh, which sets the texts, the
 * progress bar and the buttons from that value. The row grants nothing itself: the get button,
 * after a video where the mission has one, and the transition button both call Delegate.
 */
namespace Torvane0.Outgame;

/// <summary>One mission: its title, progress and reward, and the button that its state calls for.</summary>
[Prefab(PrefabsType.ChallengeContent)]
public partial class ChallengeContent : ListCell
{
    private const int DebugTextSize = 18;

    public IChallengeContentDelegate? Delegate { get; set; }

    /// <summary>A bingo mission's title is broken to fit the card's square; a list has room for it in one line.</summary>
    protected virtual bool KeepsBreaks => false;

    public ReactiveProperty<ChallengeContentData> Data { get; } = new();

    /// <summary>
    /// Received is tested first, so a paid mission stays Completed whatever its progress.
    /// Otherwise, with a goal of 5, progress 5 is Receivable and 4 is Opened.
    /// </summary>
    public static ChallengeContentStateType GetStateType(ChallengeDetailEntity detail) =>
        ChallengeService.GetPlayerData(detail.id).IsReceived ? ChallengeContentStateType.Completed
        : ChallengeService.CalcProgress(detail) >= detail.Goal ? ChallengeContentStateType.Receivable
        : ChallengeContentStateType.Opened;

    /// <summary>
    /// The Comp tasks are left out even when the debug buttons are switched on.
    /// </summary>
    public static bool CanShowDebug(ChallengeDetailEntity detail) => DebugService.Challenge.CanShowDebugPlus
        && detail.Task is not
            (TaskChallenge.CompSeason or TaskChallenge.CompDaily or TaskChallenge.CompSpecial1 or TaskChallenge.CompSpecial2);

    public void Refresh(ChallengeContentData data)
    {
        // Data starts with a default value that has no mission, so a row not yet filled is left as
        // it is.
        if (data.Detail is not { } detail)
            return;
        _thumbnail.InitWithMode(detail.RewardType, detail.RewardValue, RewardThumbMode.ShowDetail);
        // A mission without a title gets one made from its task, goal and parameters; a debug
        // switch forces this for the others as well.
        textTitle.Text = detail.Title.Length == 0 || DebugService.Challenge.IsForcedAutoTitle
            ? detail.Task.AltTitle(detail.Goal, detail.TaskParams())
            : KeepsBreaks ? detail.Title : detail.Title.Replace("\n", "");
        textSub?.Text = detail.SubText + TaskNote(detail);
        // If textSub is null the argument is not evaluated either, so reading its Text here cannot
        // fail.
        textSub?.SetActive(!detail.IsLayout2() && textSub.Text.Length > 0);
        _buttonDebugPlusSingle.SetActive(CanShowDebug(detail));
        _buttonDebugPlusAll.SetActive(CanShowDebug(detail));
        // CanHide turns false only for a mission with a video while the attack flag's IsNow holds;
        // the icon's other data is kept.
        _attackAdSkipIcon?.Data.Value =
            _attackAdSkipIcon.Data.Value with { CanHide = detail.video_type < 1 || !AttackFlagService.I.Data.Value.IsNow };
        InitProgress(detail);
        InitButtons(detail, data.StateType);
    }

    protected override void OnStart()
    {
        btnGet.OnClick.RefreshListenerWithSE(() => RequestReward(Data.Value));
        btnTransition.OnClick.RefreshListenerWithSE(() => Delegate?.ChallengeContentTransitionButtonTapped(this));
        _buttonDebugPlusSingle.OnClick.RefreshListenerWithSE(() => AddDebugProgress(isAll: false));
        _buttonDebugPlusAll.OnClick.RefreshListenerWithSE(() => AddDebugProgress(isAll: true));
        Data.Subscribe(Refresh).AddTo(this);
    }

    private static string TaskNote(ChallengeDetailEntity detail)
    {
        if (!DebugService.Challenge.CanShowTaskType)
            return "";
        // Parameters are added if either raw field is set, so 3 and 7 would read ":3,7" after the
        // task's name.
        var parameters = detail._TaskParam != 0 || detail._TaskParamOpt != 0 ? $":{string.Join(',', detail.TaskParams())}" : "";
        return $"{detail.Task}{parameters}".Size(DebugTextSize);
    }

    private void InitProgress(ChallengeDetailEntity detail)
    {
        var row = ChallengeService.GetPlayerData(detail.id);
        // A received or receivable mission shows its goal as its progress: with a goal of 5 it
        // reads 5/5, whatever CalcProgress gives.
        var progress = row.IsReceived || ChallengeService.CanReceive(detail, row) ? detail.Goal : ChallengeService.CalcProgress(detail);
        // Layout 2 uses the second slider if the row has one. Both are switched on each refresh,
        // because a reused row may have shown the other layout before.
        var (slider, text) = detail.IsLayout2() && slider2 is not null ? (slider2, textProgress2!) : (slider1, textProgress1);
        slider1.SetActive(slider == slider1);
        slider2?.SetActive(slider == slider2);
        (slider.MaxValue, slider.Value) = (detail.Goal, progress);
        // A goal below 1 leaves the text empty instead of showing a count such as 0/0.
        text.Text = detail.Goal < 1 ? "" : $"{progress}/{detail.Goal}";
    }

    private void InitButtons(ChallengeDetailEntity detail, ChallengeContentStateType state)
    {
        var isLink = detail.Task == TaskChallenge.GotHyperLink;
        // End stands for no destination. An open mission without one keeps the get button,
        // switched off and labelled as not received, while one that leads somewhere shows the
        // transition button in its place.
        var leadsAway = state == ChallengeContentStateType.Opened && (isLink || detail.TransitionTo() != OutgameScreenType.End);
        var isCompleted = state == ChallengeContentStateType.Completed;
        btnTransition.SetActive(leadsAway);
        btnTransition.Label?.Text = isLink ? "外部サイトへ" : "挑戦する";
        btnGet.SetActive(!leadsAway);
        btnGet.Interactable = state == ChallengeContentStateType.Receivable;
        textBtn?.Text = state switch
        {
            ChallengeContentStateType.Opened => "未受取",
            ChallengeContentStateType.Receivable => detail.video_type > 0 ? "動画視聴でGET" : "受け取る",
            _ => "受け取り済",
        };
        // The whole row is shaded once completed and only the button while open; a receivable
        // mission has neither shade.
        shadowDisableAll?.Active = isCompleted;
        shadowDisableBtn?.Active = state == ChallengeContentStateType.Opened;
        _thumbnail.RefreshState(isCompleted ? StateRewardThumb.Received : StateRewardThumb.None);
    }

    /// <summary>
    /// The data is taken at the tap, so if the row is filled with another mission during the video,
    /// the reward still goes to the one that was tapped.
    /// </summary>
    private void RequestReward(ChallengeContentData data)
    {
        if (data.Detail is { video_type: > 0 } detail)
            AnaLogType.EVW_Challenge_.ShowRewardVideoAd(Receive, AdService.ShowVideoErrorAlert, detail.id);
        else
            Receive();

        // The video can outlast the row, so a row that is gone reports nothing.
        void Receive() => this.IfAlive()?.Delegate?.ChallengeContentSuccessGetReward(data);
    }

    private void AddDebugProgress(bool isAll)
    {
        if (Data.Value.Detail is not { } detail)
            return;
        var parameters = detail.TaskParams();
        // A second parameter above 0 is put on as the player's skin first: [7, 3] sets skin 3,
        // while [7] and [7, 0] change nothing.
        if (parameters is [_, > 0 and var skinId, ..])
            PlayerDatas.PlayerEntity.SkinId = skinId;
        // The "all" button adds the full goal on top of what is there: at 4 of 10 it adds 10, not
        // 6.
        PlayerDatas.AddChallengeProgress(detail.Task, parameters.FirstOrDefault(), isAll ? detail.Goal : 1);
        Delegate?.ChallengeContentDebugPlusButtonTapped();
    }
}
