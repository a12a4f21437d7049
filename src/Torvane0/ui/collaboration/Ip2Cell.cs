/*
 * Shows a collaboration mission as a list row and lets its reward be received. Setting Ip2Detail
 * drives it: Refresh reads the player's row, works out progress and goal, and fills the widgets
 * that Layout creates. OnCreate also repeats Refresh on a frame timer, because progress can change
 * while the mission stays the same. Receiving a reward and the debug button change player data
 * first and then redraw.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>One mission of a collaboration, with its progress and its reward.</summary>
public sealed class Ip2Cell : ListCell
{
    private const int RefreshFrames = 60;
    private const int DebugRepeatFrames = 10;

    private Image _thumbnail = null!;
    private Label _textTitle = null!;
    private Label _textSubtitle = null!;
    private Slider _slider = null!;
    private Label _textProgress = null!;
    private RewardThumbnail _rewardThumbnail = null!;
    private Button _buttonDebugPlus = null!;

    public ReactiveProperty<Ip2DetailEntity?> Ip2Detail { get; } = new();

    /// <summary>
    /// The goal is tested first: 3 of 5 is Locked even if isReceived is true, while at 5 of 5
    /// isReceived decides.
    /// </summary>
    public static StateRewardThumb GetRewardThumbState(int progress, int goal, bool isReceived) =>
        progress < goal ? StateRewardThumb.Locked : isReceived ? StateRewardThumb.Received : StateRewardThumb.ReadyToReceive;

    public static bool CanShowDebug(Ip2DetailEntity mission) =>
        DebugService.Challenge.CanShowDebugPlus && !MissionDoubler.IsExcluded(mission.TaskId);

    public void Refresh(Ip2DetailEntity? mission)
    {
        if (mission is null)
            return;

        var playerData = IpService.GetPlayerData(mission.id);
        var progress = mission.TaskId.NotHaveProgressRaw() ? mission.CalcProgress() : playerData.Progress;
        // For CompAllIp2Detail, a list of 6 missions gives a goal of 5, and the mission's own Goal
        // is not used.
        var goal = mission.TaskId == TaskChallenge.CompAllIp2Detail ? IpService.GetIp2DetailList(mission.Ip2Id).Count - 1 : mission.Goal;
        _thumbnail.SetTextureByPath("Textures/ip/" + mission.ImageName);
        Node.Name = mission.ImageName;
        (_textTitle.Text, _textSubtitle.Text) = (mission.Title, mission.SubTitle);
        // Just the text is capped: 7 of 5 reads 5/5, while the slider and the reward state are
        // given 7.
        _textProgress.Text = $"<color=yellow>{Math.Min(progress, goal)}</color>/{goal}";
        (_slider.MaxValue, _slider.Value) = (goal, progress);
        PlayerDatas.AddIfEnable(playerData);

        _rewardThumbnail.Init((RewardType)mission.RewardTypeInt, mission.RewardValue);
        _rewardThumbnail.RefreshState(GetRewardThumbState(progress, goal, playerData.IsReceived));
        // The callback holds on to this playerData, so the receipt is marked on the row drawn here
        // even if Ip2Detail has changed by then.
        _rewardThumbnail.OnClick = isApplied => Receive(playerData, isApplied);
        _buttonDebugPlus.SetActive(CanShowDebug(mission));
    }

    protected override Node Layout() => ListRow(
        _thumbnail = Icon(size: 72),
        Column(
            _textTitle = Line().Wide(248),
            _textSubtitle = Caption().Wide(248),
            Layers(_slider = Gauge().Wide(248), _textProgress = Outlined(size: Theme.TextSmall))).Gap(4),
        _rewardThumbnail = Node.Create<RewardThumbnail>(),
        _buttonDebugPlus = IconButton("Plus", size: 40).At(Anchor.TopLeft).Hidden());

    protected override void OnCreate()
    {
        // A subscriber gets the current value at once, null if no mission is set yet, and Refresh
        // returns early on that.
        Ip2Detail.Subscribe(Refresh).AddTo(this);
        Observable.IntervalFrame(RefreshFrames).Subscribe(_ => Refresh(Ip2Detail.Value)).AddTo(this);
        Observable.IntervalFrame(DebugRepeatFrames).Where(_ => _buttonDebugPlus.IsPressed).Subscribe(_ => AddDebugProgress()).AddTo(this);
    }

    private void AddDebugProgress()
    {
        if (Ip2Detail.Value is not { } mission)
            return;
        var parameters = mission.TaskParams();
        // Parameters 5 and 12 set SkinId to 12 and add 1 to the task for 5. A lone parameter, or a
        // second one of 0 or less, leaves the skin alone.
        if (parameters is [_, > 0 and var skinId, ..])
            PlayerDatas.PlayerEntity.SkinId = skinId;
        PlayerDatas.AddChallengeProgress(mission.TaskId, parameters.FirstOrDefault(), 1);
        Refresh(mission);
    }

    private void Receive(PlayerIp2DetailEntity playerData, bool isApplied)
    {
        // The |= keeps a receipt once made, even if a later call brings false.
        playerData.IsReceived |= isApplied;
        // The cell may be gone when the callback arrives; the row is marked all the same and just
        // the redraw is skipped.
        if (this.IsAlive)
            Refresh(Ip2Detail.Value);
    }
}
