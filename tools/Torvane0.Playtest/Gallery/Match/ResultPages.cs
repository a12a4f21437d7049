/*
 * Builds result screens from a made-up result and opens the popups that go with them. Most pages
 * only choose arguments for Show, which sets mode, map and outcome in static services, fills a
 * result, lets the page change it and then generates the panel. The services outlive a page, so
 * Show writes those values afresh on every call. The popup pages and the wolf bar do not go
 * through Show.
 */
namespace Torvane0.Playtest;

/// <summary>The result screen of every mode, and the popups that follow it.</summary>
internal static class ResultPages
{
    [Gallery("result/win")]
    public static void Win(ScriptRun run) => Show(run, place: 1);

    [Gallery("result/win-bonuses")]
    public static void WinWithBonuses(ScriptRun run) => Show(run, 1, change: result =>
    {
        (result.RareEncount, result.ContinuousWinCount) = (1, 12);
        // Show puts the pet back to 0 before it runs this callback, so a pet set any earlier would
        // be lost.
        PlayerDatas.PlayerEntity.CurPetId = 1;
    });

    [Gallery("result/lose")]
    public static void Lose(ScriptRun run) => Show(run, place: 37);

    [Gallery("result/dot-lose")]
    public static void DotLose(ScriptRun run) => Show(run, 2, change: result => result.IsDotMode = true);

    [Gallery("result/team-win")]
    public static void TeamWin(ScriptRun run) => Show(run, 1, change: JoinTeam);

    [Gallery("result/team-lose")]
    public static void TeamLose(ScriptRun run) => Show(run, 3, change: JoinTeam);

    [Gallery("result/infection")]
    public static void Infection(ScriptRun run) => Show(run, 1, change: result => result.IsInfectionUser = true);

    [Gallery("result/party-win")]
    public static void PartyWin(ScriptRun run) => Show(run, 1, VorgelGameMode.Gati);

    [Gallery("result/party-lose")]
    public static void PartyLose(ScriptRun run) => Show(run, 4, VorgelGameMode.Gati);

    [Gallery("result/five-win")]
    public static void FiveWin(ScriptRun run) => Show(run, 1, VorgelGameMode.DravikFive);

    [Gallery("result/wolf-win")]
    public static void WolfWin(ScriptRun run) => Show(run, 1, VorgelGameMode.Wolf);

    [Gallery("result/race-win")]
    public static void RaceWin(ScriptRun run) => Show(run, 1, VorgelGameMode.Race);

    /// <summary>
    /// The bet lives in the service and not in the result, so the callback ignores its argument.
    /// </summary>
    [Gallery("result/grand-prix-win")]
    public static void GrandPrixWin(ScriptRun run) => Show(run, 1, VorgelGameMode.RaceGP, change: _ => RaceGPService.BetTickets = 3);

    [Gallery("result/qualifier-lose")]
    public static void QualifierLose(ScriptRun run) => Show(run, 2, VorgelGameMode.RaceGPYosen);

    [Gallery("result/tower-win")]
    public static void TowerWin(ScriptRun run) =>
        Show(run, 1, map: OfflineMapType.TowerNormal, change: result => result.TowerRemainTime = 95);

    [Gallery("result/hidden-floor-win")]
    public static void HiddenFloorWin(ScriptRun run) => Show(run, 1, map: OfflineMapType.TowerEx);

    [Gallery("result/tower-lose")]
    public static void TowerLose(ScriptRun run) => Show(run, 2, map: OfflineMapType.TowerNormal);

    [Gallery("result/weekday")]
    public static void Weekday(ScriptRun run) => Show(run, 1, VorgelGameMode.Weekday, OfflineMapType.Weekday);

    [Gallery("result/boss-win")]
    public static void BossWin(ScriptRun run) => Show(run, 1, VorgelGameMode.Ex, OfflineMapType.ExNormal);

    /// <summary>
    /// InitBossFailUI is called on the returned panel, so it comes after the 150 frames that Show
    /// has already run.
    /// </summary>
    [Gallery("result/boss-lose")]
    public static void BossLose(ScriptRun run) => Show(run, 2, VorgelGameMode.ExEx, OfflineMapType.ExEx).InitBossFailUI();

    [Gallery("result/wolf-bar")]
    public static void WolfBar(ScriptRun run) => UiPages.Show(
        Well(Node.Create(new ResultSliderController(ResultSliderMode.Wolf))).Wide(536).At(Anchor.Center)
            .With(new ResultSliderTester(2, 6)));

    [Gallery("result/popup-streak")]
    public static void Streak(ScriptRun run) => BasePopup.Open<PopupConsecutiveWinsCount>()!.Init(12, 3);

    [Gallery("result/popup-streak-rewards")]
    public static void StreakRewards(ScriptRun run)
    {
        // The survival reward has to be made current before its id is read back. The 2 received
        // wins agree with the streak of 2 in the popup's text, so change both together.
        IngameResultService.SetCurrentConsecutiveWinsRewardId(ConsecutiveWinGameMode.Survival);
        var permanent = IngameResultService.CurrentPermanentConsecutiveWinRewardId;
        IngameResultService.GetPlayerConsecutiveWinsRewardEntity(permanent)!.LastReceivedWinCount = 2;
        BasePopup.Open<PopupConsecutiveWinsRewardList>()!.Init(permanent, 0, "現在 2連勝中", PopupConsecutiveWinsRewardList.TabType.Permanent);
    }

    [Gallery("result/popup-record")]
    public static void Record(ScriptRun run) => BasePopup.Open<PopupGPRaceNewRecord>();

    [Gallery("result/popup-virus")]
    public static void Virus(ScriptRun run) => BasePopup.Open<PopupInfection2>()!.Init();

    [Gallery("result/popup-hidden-boss")]
    public static void HiddenBoss(ScriptRun run) => BasePopup.Open<PopupTowerExStage>();

    /// <summary>
    /// Touches only the team fields and leaves place, outcome and text as Show set them, so it
    /// serves the winning and the losing page alike.
    /// </summary>
    private static void JoinTeam(CopiedBattleResultEntity result) =>
        (result.IsTeamBattle, result.BlueFlagGot, result.BlueFlagBonus, result.BigFlagCount) = (true, 4, 10, 2);

    /// <summary>The first place counts as a win.</summary>
    private static ResultController Show(
        ScriptRun run,
        int place,
        VorgelGameMode mode = VorgelGameMode.Vs100,
        OfflineMapType map = OfflineMapType.None,
        Action<CopiedBattleResultEntity>? change = null)
    {
        // Static values from the last page are still there, so they are all written again. The
        // race times lie 48.27 seconds apart, whatever the mode.
        IngameService.SetGameMode(mode);
        (IngameService.CurOfflineMapType, IngameService.IsResultWin) = (map, place == 1);
        (RaceService.RaceStartTime, RaceService.RaceFinishTime) = (DateTime.UnixEpoch, DateTime.UnixEpoch.AddSeconds(48.27));
        DebugService.Race.IsAppearVideoButton = DebugService.Wolf.IsAppearVideoButton = DebugService.DravikFive.IsAppearVideoButton = true;
        (PlayerDatas.PlayerEntity.CurPetId, TowerService.CurrentFloor) = (0, 12);

        // Only place 1 is a win. The experience is 250 now against 190 before, a difference of 60.
        var result = IngameResultService.GetCopiedResult(place);
        (result.IsWin, result.Description) = place == 1 ? (true, "生存成功！　最後の1人だ！") : (false, "死亡".Red());
        (result.TreasureCount, result.LastPlayerExp, PlayerDatas.PlayerEntity.Exp) = (7, 190, 250);
        // Runs after the defaults, so a page can override them, and before the panel is chosen, so
        // a changed IsWin would count too.
        change?.Invoke(result);

        // The map alone decides between the boss panels and the normal ones; the game mode plays
        // no part.
        var (won, lost) = map.IsExBoss() ? (ResultType.GameWinEx, ResultType.GameOverEx) : (ResultType.GameWin, ResultType.GameOver);
        // The runner looks for a canvas of this name, so keep the two in step.
        var panel = (result.IsWin ? won : lost).GeneratePanel(Canvas.Create("Gallery", DrawSpace.Camera))!;
        panel.Init(result);
        panel.Show(result);
        // These frames come on top of the page's own: with the default of 45, the picture is taken
        // after 195.
        run.Do("frames 150");
        return panel;
    }
}
