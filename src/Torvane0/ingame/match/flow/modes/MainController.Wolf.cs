namespace Torvane0.Ingame;

partial class MainController
{
    /// <summary>The side that has won a wolf match, for those who only watch; none while it goes on.</summary>
    public static TeamOfWolf? WinningWolfTeam(GridController field) => CountWolves(field) switch
    {
        0 => TeamOfWolf.Human,
        var wolves when wolves >= field.Survivors.Count - wolves => TeamOfWolf.Wolf,
        _ => field.IsCompletedValves() ? TeamOfWolf.Human : null,
    };

    private static int CountWolves(GridController field) =>
        field.Survivors.Count(survivor => WolfService.WolfPlayerIds.Contains(survivor.PlayerId));

    private void RefreshWolfPlayerIds()
    {
        WolfService.WolfPlayerIds = GetWolfPlayerIds();
        Multiplayer.CurrentRoom.SetWolfPlayerIds(WolfService.WolfPlayerIds);
    }

    private string[] GetWolfPlayerIds()
    {
        if (Mode != VorgelGameMode.Wolf)
            return [];

        if (ApplicationExtension.IsEditor && (_debugParams.WolfTeam is not null || !Multiplayer.IsConnectedAndReady))
            return _debugParams.WolfTeam == TeamOfWolf.Human ? [] : [PlayerDatas.PlayerEntity.OldPlayerId];

        if (Multiplayer.IsConnectedAndReady)
            return Multiplayer.CurrentRoom.GetWolfPlayerIds() is { Length: > 0 } ofRoom ? ofRoom : WolfService.WolfPlayerIds;

        BackHomeWithError(ErrorTypeIngame.WolfOffline);
        return [];
    }

    private void FinishWolfIfNeeded()
    {
        if (Mode != VorgelGameMode.Wolf || RunningField is not { } field)
            return;

        if (Multiplayer.CurrentRoom.IsLonely() && MasterDatas.GetBoolParam("is_enable_block_lonely_wolf_result"))
            return;

        var myId = PlayerDatas.PlayerEntity.OldPlayerId;
        var isWolf = WolfService.WolfPlayerIds.Contains(myId);
        if (Me is { IsDead: true })
            ShowResultLose(0);
        else if (!_debugParams.IsSkipJudgeResult && FinishWolfByNumbers(field, isWolf))
            return;
        else if (WolfVotes.CountAgainst(myId) >= MasterDatas.GetParam("wolf_deadline_voted_count", 4))
            DieAndLose(CauseOfDeath.WolfVote);
        else if (field.IsCompletedValves() && isWolf)
            DieAndLose(CauseOfDeath.WolfCompleteTasks);
        else if (field.IsCompletedValves())
            Win(WinReason.WolfCompleteTasks);
    }

    /// <summary>True when one side has outlived the other.</summary>
    private bool FinishWolfByNumbers(GridController field, bool isWolf)
    {
        var wolves = CountWolves(field);
        if (!isWolf && wolves == 0)
            Win(WinReason.WolfAllDead);
        else if (wolves < field.Survivors.Count - wolves)
            return false;
        else if (isWolf)
            Win(WinReason.WolfSurvive);
        else
            ShowResultLose(0);

        return true;
    }

    private void DieAndLose(CauseOfDeath cause)
    {
        Me?.KillIfEnable(cause);
        ShowResultLose(0);
    }
}
