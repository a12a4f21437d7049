/*
 * Wires the match to its events and judges it at intervals. InitEvent registers the handlers, then
 * starts Judge every 60 frames and, in race modes, a goal refresh every 0.1 seconds. Judge runs
 * the finishing checks in a fixed order and stops early when the party has met nobody. The two
 * goal checks run from OnUpdate instead, and both go through GoalSeeker, which yields null when a
 * goal would not count.
 */
namespace Torvane0.Ingame;

partial class MainController
{
    private const int JudgeFrames = 60;

    private static bool HasGoalGates => Mode == VorgelGameMode.DravikFive || Mode.IsRace();

    private void InitEvent()
    {
        GlobalEventDispatcher.RegisterFor(this, DispatchEventType.JoinPlayer, args => JoinPlayer(args[0] as PlayerChara));
        GlobalEventDispatcher.RegisterFor(this, DispatchEventType.GetDeadItem, args => OnGetDeadItem(args[0] as TreasureSender));
        GlobalEventDispatcher.RegisterFor(this, DispatchEventType.PlayHorror, _ => PlayHorror());
        ListenToRoom();

        // The practice match has no judge: it lasts until the download is done.
        if (!MWResourceCommon.DownloadCompleted)
            return;

        if (Mode.IsRace())
        {
            // Goals left in this shared collection by an earlier race would otherwise stand when
            // the first refresh comes.
            RaceGameService.GoaledPlayerIds.Clear();
            Every(0.1, RefreshRaceGoals);
        }

        Observable.TimerFrame(0, JudgeFrames).Subscribe(_ => Judge()).AddTo(this);
        if (SpecialEventService.IsNow(SpecialEventType.KeyFes))
            Every(5, static () => Field?.RefreshBlueKeyTreasures(reward => Overlay?.ShowPopupGetTreasureRewardByEvent(reward)));
    }

    private static void RefreshRaceGoals()
    {
        if (Field is { } field)
            RaceGameService.RefreshRaceGoaledPlayerIdList(field.GatiPlayers);
    }

    private void Judge()
    {
        Field?.RefreshEventTerm(static (red, blue) => Overlay?.RefreshTeamInfo(red, blue));
        Field?.RefreshFloorSwitches();
        if (BackHomeIfPartyMetNobody())
            return;

        JudgeBigFlagCompleteOnMaster();
        FinishInfectionIfNeeded();
        FinishGatiIfNeeded();
        FinishWolfIfNeeded();
        // Nobody has died here. The call lets a match with at most one survivor end even when no
        // death was reported.
        OnHumanKilled(null);
        RefreshPlayerListType.MainInterval.Refresh();
        RefreshRaceFinishOn_No_Goal();
        LeaveUnlessGuestOnAutoPilot();
        BackHomeIfNetworkReachable();
        BackHomeIfOffline();
        // The flag is sticky: once such a player has been seen, it stays true after he leaves.
        IngameService.HasMetOfficialUser |= Array.Exists(
            Multiplayer.OtherPlayers,
            static other => MasterDatas.IsOfficial(other.NickName, other.GetRankingImageId(), other.GetPlayerName()));
    }

    private void UpdateGoalTileFinish()
    {
        var hasGoalTiles = MapType.IsExBoss() || MapType.IsTower() || HasGoalGates;
        if (!hasGoalTiles || Field is not { } field || GoalSeeker() is not { } me || !field.IsInGoalTile(me.CurGrid))
            return;

        // Comparing with false lets null through: with no tower selected the tile wins at once,
        // while a selected tower must first have its gimmicks completed.
        if (TowerService.SelectedTower?.GameModeType.HasCompletedGimmicks() != false)
            Win(WinReason.GoalTile);
    }

    private void UpdateGoalGateFinish()
    {
        if (HasGoalGates && Field is { } field && GoalSeeker() is { } me && field.IsInDravikFiveGoalGate(me.CurGrid))
            Win(WinReason.GoalGate);
    }

    /// <summary>The local character, while a goal would count for it.</summary>
    private PlayerChara? GoalSeeker() => !_isBossStageFinished && Me is { } me && (!Mode.IsRace() || me.HasGoalKey) ? me : null;

    public void OnPointerDown()
    {
        // The infection host, the dead and a character in the middle of an action get no long tap.
        if (!_isInfectionUser && Me is { IsInfection: false, IsDead: false, CurState: not CharaState.Action } me)
            me.PlayLongTap();
    }

    public static void OnPointerUp() => ProgressBarController.Instance.IfAlive()?.StopProgress();
}
