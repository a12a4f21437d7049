/*
 * Creates the player's own character and brings characters, human or monster, onto the field.
 * InitMyChara waits for the room, builds the character through CreateChara, fills it from the
 * profile and hooks up its callbacks, but does not place it. JoinPlayer does that: it waits for a
 * start index, puts the character under the field, then warps a human to a start cell or plays a
 * monster's entry. Both wait across frames, so JoinPlayer checks again after its waits that the
 * controller and the character still exist.
 */
namespace Torvane0.Ingame;

// The player's own character, and the entry of every character.
partial class GridController
{
    private const int RoomWaitSeconds = 35;
    private const int StartIndexWaitSeconds = 20;
    private const int FallbackStartIndices = 99;
    private const int LastUnrankedEscapeId = 900;

    /// <returns>None, after the error was reported, when it could not be made.</returns>
    public async Task<PlayerChara?> InitMyChara(int prefabId, Action<ErrorTypeIngame>? onErrorOnInstantiate)
    {
        // WaitUntil gives true when the time runs out, so this branch is the failure: no room
        // within 35 seconds.
        if (!Multiplayer.IsOffline
            && await UniTaskExtension.WaitUntil(() => Multiplayer.InRoom, WaitUntilType.InitMyChara, RoomWaitSeconds))
        {
            onErrorOnInstantiate?.Invoke(ErrorTypeIngame.NotOfflineButNotInRoom);
            return null;
        }

        if (CreateChara(prefabId, Multiplayer.Instantiate) is not { } me)
        {
            onErrorOnInstantiate?.Invoke(ErrorTypeIngame.InstantiateMyCharaOnOffline);
            return null;
        }

        MyChara = me;
        FillFromProfile(me, PlayerDatas.PlayerEntity);
        // Assigned rather than added, so a second call leaves one handler. It goes through
        // Instance and so reaches the current controller instead of holding on to this one.
        Valve.OnSkillCheckStart = static valve => Instance.StartSkillCheck(valve);
        me.OnArrivedAtTargetGridCB += OnMyCharaArrived;
        if (IngameService.CurMapEntity is { } map && (map.IsTowerBossNormal() || map.IsTowerBossEx()))
            ExposeToBullets(me);
        CanvasController.Instance.IfAlive()?.InitWordSelector(me);
        return me;
    }

    public async Task JoinPlayer(PlayerChara? chara, Action? onEntry = null)
    {
        if (!chara.IsAlive)
            return;

        // The wait also ends when the character is gone, hence the check that follows.
        var isLate = await UniTaskExtension.WaitUntil(
            () => !chara.IsAlive || chara.StartIndex > 0, WaitUntilType.JoinPlayer, StartIndexWaitSeconds);
        if (!this.IsAlive || !chara.IsAlive)
            return;

        // No index arrived in time, so one is made up. Any number will do, because start groups
        // wrap round: 37 with five groups becomes group 2. Once the countdown is over, a human
        // this late is also prepared for logout.
        if (isLate)
        {
            chara.StartIndex = Rng.Range(0, FallbackStartIndices);
            if (IngameService.HasCompletedCountDown && chara.IsHumanTeam)
                chara.PrepareLogout();
        }

        // A monster made on another client uses up one waiting entry of BlueAppearInfos. Iron
        // balls, infected players and monsters made here leave the queue alone, and an empty queue
        // is no error.
        if (chara is { IsBlueTeam: true, IsInfection: false, IsMadeHere: false } && !MasterDatas.GetBlue(chara.SkinId).IsIronBall)
            BlueAppearInfos.TryDequeue(out _);
        chara.Node.SetParentDefault(Node);
        RefreshPlayerListType.JoinPlayer.Refresh();
        await (chara.IsHumanTeam ? PlaceHuman(chara) : chara.PlayBlueEntryAct());
        if (this.IsAlive && chara.IsAlive)
            onEntry?.Invoke();
    }

    /// <summary>
    /// Online, the caller's delegate decides who owns the character: Multiplayer.Instantiate for
    /// the player's own, InstantiateRoomObject for monsters. Offline the delegate is not used and a
    /// built-in template is loaded. Null comes back if either step yields nothing.
    /// </summary>
    private static PlayerChara? CreateChara(int prefabId, Func<string, Node?> createOnline)
    {
        var path = CharaPrefabExtension.ObtainPath(prefabId, Multiplayer.IsOffline);
        var node = Multiplayer.IsOffline ? MWResourceLoad.Load<Template>(path, AssetLoadType.Builtin)?.Instantiate() : createOnline(path);
        return node?.GetComponent<PlayerChara>();
    }

    private async Task PlaceHuman(PlayerChara human)
    {
        var cell = await GetStartGridAsync(human.Team, human.StartIndex);
        // Finding a cell can take several seconds when start groups are empty, and the human may
        // have left by then.
        if (!this.IsAlive || !human.IsAlive)
            return;

        human.Warp(cell);
        // Goes by whether the number of humans is even at this moment: true with four, false with
        // five.
        human.IsSkipRefreshVisible = Humans.Count % 2 == 0;
    }

    private static void FillFromProfile(PlayerChara me, PlayerEntity profile)
    {
        me.Node.Name = me.PlayerId = profile.OldPlayerId;
        me.RankingImageId = profile.FixedRankingImageId;
        me.InitCharaNameAndIndex(profile.PlayerName, Multiplayer.LocalPlayer.GetStartIndex(), null);
        (me.PetId, me.PetLv) = (profile.CurPetId, PetService.GetLv(profile.CurPetId));

        if (EventGameService.GetNowDravikFiveEvent() is { RankingId: > LastUnrankedEscapeId } escape && !VorgelGameMode.Wolf.IsNow())
        {
            var last = PlayerDatas.List<PlayerEventEntity>().Get(escape.LastRankingId);
            me.RankTypeDravikFive = (RankTypeDravikFive)DravikFiveService.PlayerRank(last.Rank, last.Pn);
        }

        if (EventGameService.GetEvent(EventGameService.EventIdInOneGame) is { IsTeamBattle: true } battle)
        {
            var teamId = EventGameService.PlayerEventEntityInOneGame.TeamId;
            // The first team in the event's details is Red and any other is Blue. With teams 7 and
            // 9 listed in that order, 7 gives Red, 9 gives Blue and 0 gives None.
            me.CurTeam = teamId < 1 ? ZurezovTeam.None
                : teamId == EventGameService.GetEventDetails(battle.id).FirstOrDefault()?.TeamId ? ZurezovTeam.Red
                : ZurezovTeam.Blue;
        }
    }

    private void StartSkillCheck(Valve valve)
    {
        if (CanvasController.Instance.IfAlive() is not { } hud)
            return;

        var skillCheck = hud.ShowSkillCheck(() => AddSkillCheckBonus(valve), () => { });
        // Replaced at every start, so the end signal closes the latest skill check; IfAlive covers
        // one that has already gone.
        Valve.OnSkillCheckEnd = () => skillCheck.IfAlive()?.Finish();
    }

    private void AddSkillCheckBonus(Valve valve)
    {
        var info = IngameCharaService.GetIngamePlayerInfo(MyChara);
        // The bonus goes to this player's own counter, which CalcValveProgress adds to the
        // others'. It has to be stored with SetIngamePlayerInfo before the completion notice is
        // tried.
        info.ValveDic.Increment(valve.Id, (int)MasterDatas.GetParam("skill_check_success_bonus", 600));
        IngameCharaService.SetIngamePlayerInfo(info);
        valve.ShowCompleteNotifyIfEnable();
    }

    private void OnMyCharaArrived(GridCell cell)
    {
        if (MyChara is { IsRiding: false })
            MyChara.AddResultChallenge(TaskChallenge.WalkCount, 1);
        CaptureMyCharaIfEnable(cell);
        ProgressBarController.Instance.IfAlive()?.StopProgress();
        // In a quiz tower, standing on a plate is the same as tapping an answer: the first plate
        // that is on is matched by its Id to the answer cell's Index.
        if (TowerService.IsQuizTower && FloorSwitches.Find(plate => plate.IsOn) is { } answer)
        {
            var choices = Scene.FindAll<QuizAnswerCell>(includeInactive: true);
            choices.Find(choice => choice.Data.Value.Index == answer.Id)?.QuizAnswerCellOnTapped();
        }
    }

    private static void ExposeToBullets(PlayerChara me) =>
        me.GetComponentInChildren<SpriteRenderer>()?.Node.AddComponent<PlayerCharaColliderController>().OnEnterCB = other =>
        {
            // The invincible flag is read at every hit, so switching it during a match takes
            // effect at once.
            if (!DebugService.IsInvincible && other.Tag == Bullet.Tag)
                me.KillIfEnable(CauseOfDeath.Bullet, null);
        };
}
