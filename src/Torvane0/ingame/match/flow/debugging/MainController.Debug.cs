/*
 * Lets developers steer a match: InitDebug creates the menu and connects its callbacks, and
 * RunDebugAutomation ends the match by itself when the auto pilot, the debug flags or the driver's
 * parameters ask for it. HasDebugTools guards the menu, but not the methods that win or kill,
 * because quiz floors call those to end a match. Changing how they behave therefore changes quiz
 * floors as well.
 */
namespace Torvane0.Ingame;

partial class MainController
{
    private const int PartyBattleKills = 12;
    private const int SurvivalKills = 99;

    private static bool HasDebugTools => ApplicationExtension.CanShowDebugTools && MWResourceCommon.DownloadCompleted;

    /// <summary>Wins at once. A cleared quiz floor ends this way too.</summary>
    public void OnTapWinDebug()
    {
        if (Me is not { } me)
            return;

        // A player on the monsters' side is given a kill count, 12 in the Gati mode and 99
        // elsewhere, and gets no direct call to Win.
        if (!me.IsHumanTeam)
        {
            me.KillCount = Mode == VorgelGameMode.Gati ? PartyBattleKills : SurvivalKills;
        }
        else if (MapType.IsExBoss() || MapType.IsTower() || HasGoalGates)
        {
            // These matches are won by reaching a goal, so the state of a reached goal is put in
            // place before Win is called. Other matches of the human side rely on the deaths
            // below.
            _isBossStageFinished = true;
            IngameCharaService.Update(me, info => info.IsDravikFiveEscaped = true);
            Win(WinReason.Debug);
        }

        // This spares the player's own character, which is why the weekday map needs a kill of its
        // own afterwards.
        KillAllOnDebug();
        if (MapType == OfflineMapType.Weekday)
            KillMeOnDebug();

        // Completed valves are what FindWolfEnd looks for when the humans win by their tasks.
        if (Mode == VorgelGameMode.Wolf && me.TeamOfWolf == TeamOfWolf.Human && HasDebugTools)
            IngameDebugCommands.OnTapCompleteValves();
    }

    /// <summary>A failed quiz floor ends this way too.</summary>
    public static void KillMeOnDebug()
    {
        // A character that has already fainted in this mode has its remaining RevivableTime cut to
        // 1, so that the wait for a rescue runs out soon.
        if (Mode == VorgelGameMode.DravikFive && Me is { IsDead: true } fainted)
            fainted.RevivableTime = 1;

        Me?.KillIfEnable(CauseOfDeath.KillOnDebug);
    }

    public static void KillAllOnDebug()
    {
        // FindAll builds a separate list, so a kill that changes Humans does not disturb the loop.
        foreach (var human in Field?.Humans.FindAll(human => human.IsAlive && !human.IsMe) ?? [])
            human.KillIfEnable(CauseOfDeath.KillOnDebug);
    }

    public void OnTapAddBlue()
    {
        if (!MasterDatas.IsInited || Field is not { } field)
            return;

        var rows = MasterDatas.List<BlueAppearEntity>().FindAll(row => row.MapId == IngameService.CurMapId && MasterDatas.IsUnlock(row));
        // The rows are taken in turn by the number of monsters on the field: with 3 rows and 4
        // monsters, 4 % 3 picks the second row. With fewer than two rows the id is 1, even if a
        // single row names another.
        var id = rows.Count < 2 ? 1 : rows[field.Blues.Count % rows.Count].BlueId;
        field.AddBlueWithAnnounceIgnoringMapBlueCount(MasterDatas.GetBlue(id), JoinPlayer);
    }

    public static void AddItemToMyChara(TreasureSender sender)
    {
        // Whoever the sender names, the treasure goes to the player's own character; nothing but
        // the treasure is carried over.
        if (Me is { } me)
            OnGetTreasure(new TreasureSender { Chara = me, Treasure = sender.Treasure });
    }

    private void InitDebug()
    {
        if (!HasDebugTools)
            return;
        if (PrefabsType.IngameDebug.InstantiateThis<IngameDebugController>() is { } menu)
            FillHooks(menu);
        // This does not depend on the menu, so the players are added even when it could not be
        // created.
        if (_debugParams.IsOfflineDravikFive)
            IngameDebugCommands.AddEscapedPlayers(4);
    }

    private void FillHooks(IngameDebugController menu)
    {
        menu.OnTapAddBlueCB = OnTapAddBlue;
        menu.OnTapLeaveRoomCB = () => IngameCharaService.OnTapLeaveRoom(withoutInterstitial: false).Forget();
        menu.OnTapWinCB = OnTapWinDebug;
        menu.OnTapSuicideCB = KillMeOnDebug;
        menu.AddItemToMyChara = AddItemToMyChara;
        menu.OnGetTreasureCountDelegate = () => IngameDebugCommands.TreasureCount;
        menu.OnTapSuicideAllCB = IngameDebugCommands.OnTapSuicideAll;
        menu.OnTapReviveCB = IngameDebugCommands.OnTapRevive;
        menu.OnTapAddRescueCB = IngameDebugCommands.OnTapAddRescue;
        menu.OnTapChangeToBlue = IngameDebugCommands.OnTapChangeToBlue;
        menu.OnTapBigFlagPlus = IngameDebugCommands.OnTapBigFlagPlus;
        menu.OnTapAddTreasure = IngameDebugCommands.OnTapAddTreasure;
        menu.OnTapGetTreasures = IngameDebugCommands.OnTapGetTreasures;
        menu.OnTapGetCheckObjects = IngameDebugCommands.OnTapGetCheckObjects;
        menu.OnTapCompleteValves = IngameDebugCommands.OnTapCompleteValves;
        menu.OnTapCompleteGatePanels = IngameDebugCommands.OnTapCompleteGatePanels;
        menu.OnTapCheckAll = IngameDebugCommands.OnTapCheckAll;
        menu.OnTapBarrierExpand = IngameDebugCommands.OnTapBarrierExpand;
        menu.OnSelectMyCharaSkinId = IngameDebugCommands.OnSelectMyCharaSkinId;
        menu.OnSelectPetSkinId = IngameDebugCommands.OnSelectPetSkinId;
    }

    private void RunDebugAutomation()
    {
        // A finish time of 0 means no automatic win; otherwise the win is put off by that time.
        if (DebugService.AutoPilot is { IsNow: true, AutoFinishTime: > 0 } pilot)
            After(pilot.AutoFinishTime, OnTapWinDebug);

        if (ApplicationExtension.IsEditor)
        {
            // Combining with "or" can switch a flag on but never clears one that was set
            // elsewhere.
            DebugService.Ingame.CanAutoWin |= _debugParams.CurrentDirectResultType == DirectResultType.Win;
            DebugService.Ingame.CanAutoLose |= _debugParams.CurrentDirectResultType == DirectResultType.Lose;
        }

        if (DebugService.Ingame.CanAutoWin)
            OnTapWinDebug();

        // When both flags are on, the win above has already run before the losing steps follow.
        if (!DebugService.Ingame.CanAutoLose)
            return;

        KillMeOnDebug();
        // In a race the losing result is shown directly as well, not left to the death alone.
        if (Mode.IsRace())
            ShowResultLose(0);
    }

    private static void LeaveUnlessGuestOnAutoPilot()
    {
        // In a room of two, the master leaves and the guest stays. A player who is alone leaves in
        // either role.
        if (DebugService.AutoPilot.IsGuestOnly && (Multiplayer.Players.Length < 2 || Multiplayer.IsMasterClient))
            IngameCharaService.OnTapLeaveRoom(withoutInterstitial: false).Forget();
    }
}
