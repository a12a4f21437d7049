/*
 * Shows the current mission and moves on to the next when its reward is taken. OnEnable brings two
 * running totals up to date, and OnStart subscribes Refresh to the published mission. Refresh
 * draws the text, plate and thumbnail and gives the thumbnail a click handler for that mission. A
 * successful tap leads to Receive, which records the mission, adds the next one and publishes, and
 * so comes back to Refresh.
 */
namespace Torvane0.Outgame;

/// <summary>The current mission of the attack mode. A tap on its reward takes it.</summary>
public sealed class AttackMission : Component
{
    private Label _textDescription = null!;
    private Label _textProgress = null!;
    private RewardThumbnail _rewardThumbnail = null!;
    private List<AttackMissionBg> _attackMissionBgs = [];

    protected override Node Layout() => Box(300, 72,
        Node.Create(new AttackMissionBg(isReady: false)).Filling(),
        Node.Create(new AttackMissionBg(isReady: true)).Filling().Hidden(),
        _rewardThumbnail = Node.Create<RewardThumbnail>().Sized(Theme.TouchSize).At(Anchor.Left, 8),
        Column(_textDescription = Line(size: Theme.TextSmall), _textProgress = Outlined(size: Theme.TextSmall))
            .Gap(0).Filling(new Insets(76, 8, 12, 8)));

    protected override void OnEnable()
    {
        // The panel can be enabled before the player's data is there, and the counts below need
        // it.
        if (!PlayerDatas.HasInit)
            return;

        var owned = PlayerDatas.List<PlayerAttackBlueEntity>().Count;
        // Both calls pass a total rather than a step, so enabling the panel again does not count
        // twice.
        PlayerDatas.AddChallengeProgress(TaskChallenge.AttackBlueSkinGetCount, owned, isSet: true);
        PlayerDatas.AddChallengeProgress(TaskChallenge.AttackReachLeaderBlueLv, AttackBattle.Leader?.CurrentLevel ?? 0, isSet: true);
    }

    protected override void OnStart()
    {
        // The lit plate starts hidden, so the search has to include inactive ones or Refresh could
        // not switch to it.
        _attackMissionBgs = GetComponentsInChildren<AttackMissionBg>(includeInactive: true);
        AttackMissionService.I.PlayerAttackMissionEntity.Subscribe(Refresh).AddTo(this);
        AttackBattle.PublishMission();
    }

    private static void Receive(PlayerAttackMissionEntity mission)
    {
        // Stamped before the save and before the next mission is looked up, so both see this one
        // as received.
        mission.ReceivedAt = (long)MWUtil.Time.GetNow();
        PlayerDatas.AddIfEnable(mission);
        RewardService.SaveData();
        PlayerDatas.AddIfEnable(PlayerDatas.GetNextAttackMission());
        AttackBattle.PublishMission();
        AnaLogType.ReceiveAttackQuest.LogEvent(mission.AttackMissionId);
        Scene.Find<AttackTutorial>()?.Hide();
    }

    private void Refresh(PlayerAttackMissionEntity? playerAttackMission)
    {
        // Without a mission or its master row the panel keeps what it last showed.
        if (playerAttackMission is not { } mission
            || MasterDatas.List<AttackMissionEntity>().FindById(mission.AttackMissionId) is not { } row)
            return;

        var isReady = mission.Progress >= row.goal;
        _textDescription.Text = row.title.Replace("{param}", $"{row.goal}", StringComparison.Ordinal);
        // The count is capped at the goal, so a progress of 12 towards 10 reads 10/10.
        _textProgress.Text = $"{Math.Min(row.goal, mission.Progress)}".Yellow() + $"/{row.goal}";
        _textProgress.SetActive(row.can_show_progress == 1);
        _attackMissionBgs.ForEach(background => background.SetActive(background.IsReady == isReady));
        var amount = row.reward_params.IntArray().Safe(0);
        _rewardThumbnail.InitWithMode((RewardType)row.reward_type_int, amount, RewardThumbMode.GetReward);
        _rewardThumbnail.RefreshState(isReady ? StateRewardThumb.ReadyToReceive : StateRewardThumb.Locked);
        // The handler is replaced at each refresh, so the mission and readiness it captured match
        // what is on screen. A locked reward does nothing here.
        _rewardThumbnail.OnClick = isReceived =>
        {
            if (isReady && isReceived)
                Receive(mission);
        };
    }
}
