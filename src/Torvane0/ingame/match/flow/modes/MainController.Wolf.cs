/*
 * Decides wolf matches so that all clients agree on one end. FinishWolfIfNeeded looks for an end
 * and, instead of acting on it, sends it to everybody including itself. HearOfWolfEnd stores the
 * first reason to arrive and runs FinishWolfIfNeeded again, which now shows the result. _wolfEnd
 * holds the agreed reason, and _hasReportedWolfEnd the fact that this client has sent its own.
 */
namespace Torvane0.Ingame;

partial class MainController
{
    private WinReason? _wolfEnd;
    /// <summary>
    /// Keeps later judgements from sending the event again while the first is still on its way.
    /// </summary>
    private bool _hasReportedWolfEnd;

    /// <summary>The side that has won a wolf match; none while it goes on.</summary>
    public TeamOfWolf? WinningWolfTeam => _wolfEnd switch
    {
        null => null,
        WinReason.WolfSurvive => TeamOfWolf.Wolf,
        _ => TeamOfWolf.Human,
    };

    private static bool IsWolf => WolfService.WolfPlayerIds.Contains(PlayerDatas.PlayerEntity.OldPlayerId);

    private void RefreshWolfPlayerIds()
    {
        WolfService.WolfPlayerIds = GetWolfPlayerIds();
        Multiplayer.CurrentRoom.SetWolfPlayerIds(WolfService.WolfPlayerIds);
        Overlay?.RefreshWolfUIsIfNeeded();
    }

    private string[] GetWolfPlayerIds()
    {
        if (Mode != VorgelGameMode.Wolf)
            return [];

        // In the editor the chosen side decides: Human gives an empty list, Wolf makes the player
        // the wolf. With no side chosen, the player is the wolf as long as there is no connection.
        if (ApplicationExtension.IsEditor && (_debugParams.WolfTeam is not null || !Multiplayer.IsConnectedAndReady))
            return _debugParams.WolfTeam == TeamOfWolf.Human ? [] : [PlayerDatas.PlayerEntity.OldPlayerId];

        // The room's list goes first; if it is empty, the ids already held are kept.
        if (Multiplayer.IsConnectedAndReady)
            return Multiplayer.CurrentRoom.GetWolfPlayerIds() is { Length: > 0 } ofRoom ? ofRoom : WolfService.WolfPlayerIds;

        BackHomeWithError(ErrorTypeIngame.WolfOffline);
        return [];
    }

    /// <summary>Two sides may each see their own end at once, so the one that the relay passes on first holds for everybody.</summary>
    private void FinishWolfIfNeeded()
    {
        if (Mode != VorgelGameMode.Wolf || RunningField is not { } field)
            return;

        if (Multiplayer.CurrentRoom.IsLonely() && MasterDatas.GetBoolParam("is_enable_block_lonely_wolf_result"))
            return;

        var isVotedOut = WolfVotes.CountAgainst(PlayerDatas.PlayerEntity.OldPlayerId) >= WolfVotes.Needed;
        // The order matters: an agreed end goes before a newly found one, and the player's own
        // death or expulsion counts only while neither exists.
        if (_wolfEnd is { } end)
        {
            ShowWolfResult(end, isVotedOut);
        }
        else if (!_hasReportedWolfEnd && FindWolfEnd(field, isVotedOut) is { } seen)
        {
            _hasReportedWolfEnd = true;
            PhotonManager.I.RaiseEvent(RaiseEventType.WolfEnded, (int)seen, Receivers.All);
        }
        else if (Me is { IsDead: true })
        {
            ShowResultLose(0);
        }
        else if (isVotedOut)
        {
            DieAndLose(CauseOfDeath.WolfVote);
        }
    }

    private WinReason? FindWolfEnd(GridController field, bool isVotedOut)
    {
        // The list may still lack the own character, or hold it though it is out.
        var isIn = !isVotedOut && Me is not { IsDead: true };
        // The own character is taken out and added back if it is still in. For a human with 4
        // others, one of them a wolf, that gives 1 wolf and 4 + 1 - 1 = 4 humans.
        var others = field.Survivors.FindAll(survivor => survivor != Me);
        var wolves = others.Count(other => WolfService.WolfPlayerIds.Contains(other.PlayerId)) + (isIn && IsWolf ? 1 : 0);
        var humans = others.Count + (isIn ? 1 : 0) - wolves;
        // Tested before the comparison below, which would also hold for 0 wolves against 0 humans
        // and hand the win to the wolves.
        if (!_debugParams.IsSkipJudgeResult && wolves == 0)
            return WinReason.WolfAllDead;

        // A tie is enough: 2 wolves against 3 humans play on, but 2 against 2 ends the match.
        if (!_debugParams.IsSkipJudgeResult && wolves >= humans)
            return WinReason.WolfSurvive;

        // Only a client whose player is still in reports finished tasks. IsSkipJudgeResult does
        // not suppress this end.
        return isIn && field.IsCompletedValves() ? WinReason.WolfCompleteTasks : null;
    }

    private void HearOfWolfEnd(object? reason)
    {
        // A reason that arrives later is dropped, so the result cannot change once it is set.
        if (reason is int end)
            _wolfEnd ??= (WinReason)end;
        // The player list is refreshed first, as the judgement counts survivors.
        RunningField?.RefreshPlayers();
        FinishWolfIfNeeded();
    }

    /// <summary>A human who was caught or voted out has lost, whatever becomes of his side.</summary>
    private void ShowWolfResult(WinReason end, bool isVotedOut)
    {
        // A wolf shares the win of his side even when he is dead or voted out.
        var hasWon = IsWolf ? end == WinReason.WolfSurvive : end != WinReason.WolfSurvive && !isVotedOut && Me is not { IsDead: true };
        if (hasWon)
            Win(end);
        else if (isVotedOut)
            DieAndLose(CauseOfDeath.WolfVote);
        else if (IsWolf && end == WinReason.WolfCompleteTasks)
            DieAndLose(CauseOfDeath.WolfCompleteTasks);
        else
            ShowResultLose(0);
    }

    private void DieAndLose(CauseOfDeath cause)
    {
        Me?.KillIfEnable(cause);
        ShowResultLose(0);
    }
}
