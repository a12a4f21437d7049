namespace Torvane0.Ingame;

partial class MainController
{
    private const double FallAnswerSeconds = 1.5;

    /// <summary>In the order in which the relay has heard of them.</summary>
    private readonly List<string> _fallenIds = [];

    /// <summary>
    /// Whether somebody else in an escape or a race has yet to get out or to reach the goal. Only a grand prix lets the last one run on.
    /// </summary>
    public static bool HasOthersRunning => Mode.IsRace()
        ? !IngameService.HasTimedUp
            && Field?.GatiPlayers.Count(racer => racer != Me && !racer.HasRaceGoaled) > (Mode == VorgelGameMode.RaceGP ? 0 : 1)
        : StillRunning.Any(human => human != Me);

    private static float RaceReviveSeconds => MasterDatas.GetParam("race_revive_time", 3);

    /// <summary>The survivors, less those who have fallen since the list was made.</summary>
    public static int CountSurvivors(GridController field) => field.Survivors.Count(IsStillIn);

    /// <summary>Whoever has outlasted the others. Of those who have fallen together that is the last.</summary>
    public static PlayerChara? FindWinner(GridController field) =>
        field.Survivors.Find(IsStillIn) ?? field.Humans.Find(static human => human.PlayerId == Instance?._fallenIds.LastOrDefault());

    private static bool IsStillIn(PlayerChara survivor) =>
        survivor.IsAlive && !(survivor.IsDead && survivor == Me) && Instance?._fallenIds.Contains(survivor.PlayerId) != true;

    private void FinishInfectionIfNeeded()
    {
        if (!Mode.IsRace() && Mode != VorgelGameMode.Wolf && RunningField?.Survivors.Count <= 1 && Me is { IsInfection: true })
            Win(WinReason.InfectionWin);
    }

    private void FinishGatiIfNeeded()
    {
        if (Mode == VorgelGameMode.Gati && _hasMetParty && RunningField?.Survivors.Count <= 1
            && Me is { IsDead: false, CanReviveToNextSkin: true })
            Win(WinReason.Gati);
    }

    /// <summary>The grand prix ranks times, so there the last one may still set his.</summary>
    private void RefreshRaceFinishOn_No_Goal()
    {
        if (Mode is VorgelGameMode.Race or VorgelGameMode.RaceGPYosen
            && RunningField?.GatiPlayers is { Count: >= 2 } racers && racers.Count(racer => !racer.HasRaceGoaled) <= 1)
            ShowResultLose(0);
    }

    /// <summary>Judges a death, or with null only who is left.</summary>
    private void OnHumanKilled(PlayerChara? human)
    {
        if (RunningField is not { } field)
            return;

        Overlay?.RefreshHeader();
        var isMe = human is not null && human == Me;
        if (isMe)
            HandheldExtension.Vibrate();

        if (MapType.IsOfflineOnly())
            JudgeSoloStage();
        else if (Mode.IsRace())
            AllowRevival(human, RaceReviveSeconds);
        else if (Mode == VorgelGameMode.DravikFive)
            AllowRevival(human, MasterDatas.GetParam("revive_time_limit", 30));
        else if (Mode == VorgelGameMode.Gati && human is { RevivableTime: < 1, PartySkinIdCount: > 0 })
            AllowRevival(human, RaceReviveSeconds);
        else if (Mode != VorgelGameMode.Wolf)
            JudgeSurvival(field, human, isMe);
    }

    private static void AllowRevival(PlayerChara? human, float seconds)
    {
        if (human is { RevivableTime: < 1 })
            human.RevivableTime = seconds;
    }

    /// <summary>A treasure hunt cannot be lost: it lasts until the player is caught.</summary>
    private void JudgeSoloStage()
    {
        if (Me is not { IsDead: true })
            return;

        if (MapType == OfflineMapType.Weekday)
            Win(WinReason.WeekdayComplete);
        else
            ShowResultLose(0);
    }

    /// <summary>Of those who die together the relay says who was first, or the last two would each be second.</summary>
    private void JudgeSurvival(GridController field, PlayerChara? human, bool isMe)
    {
        if (isMe || (human is { IsNPC: true } && Multiplayer.IsMasterClient))
            PhotonManager.I.RaiseEvent(RaiseEventType.HumanFell, human!.PlayerId, Receivers.All);

        var isMyPlaceOpen = Me is { IsDead: true, PartySkinIdCount: 0 };
        if (isMe)
            After(FallAnswerSeconds, () => HearOfFall(human!.PlayerId));
        else if (field.Survivors.Count <= 1 && !isMyPlaceOpen && !DebugService.IsSkipGameOverWhenNoOtherSurvivors)
            WinAsLastSurvivor();
    }

    private void HearOfFall(string playerId)
    {
        if (!_fallenIds.Contains(playerId))
            _fallenIds.Add(playerId);

        // It may be the same account on another device.
        if (Me is { IsDead: true } me && playerId == me.PlayerId && RunningField is { } field)
            JudgeMyDeath(field);
    }

    private void JudgeMyDeath(GridController field)
    {
        if (CountSurvivors(field) > 0)
            ShowResultLose(0);
        else if (Multiplayer.IsConnectedAndReady || IngameService.IsEntertainNow || MasterDatas.GetBoolParam("is_enable_dead_win", true))
            Win(WinReason.DeadButNoOtherOne);
        else
            ShowResultLose(FallbackPlace);
    }

    private void WinAsLastSurvivor()
    {
        if (Me is not { } me)
        {
            PhotonManager.I.ClearAllPhotonCBs();
            ShowPhotonErrorPop(nameof(DisconnectCause.ClosedByClient));
            return;
        }

        Win(WinReason.LastSurvivor);
        if (!me.IsDead)
            me.SpeedState = SpeedState.Win;
    }
}
