namespace Torvane0.Ingame;

// What a copy makes of the values that its owner streams.
partial class PlayerChara
{
    private const int SyncPlayerIdTicks = 5;
    private const int SquaredStepBehind = 2;

    private string _playerIdListSourceWrite = "";
    private string _playerIdListSourceRead = "";

    /// <summary>Where another client has last said that the character is. Nowhere, while this one drives it.</summary>
    private GridCell _streamedCell;

    /// <summary>Another client's list of players lacks this one's id.</summary>
    public bool IsReadyToSyncPlayerIdToOthers { get; set; }

    private bool SharesPlayerIds => Field is not null && IsOtherPlayersHuman && (IsDravikFive || Mode.IsRace());

    public bool CanSyncDirection() => IsIronBallNow || IsInfection || IsOtherPlayersHuman;

    [RemoteCall]
    public void NotifyPlayerId(string? playerId)
    {
        IngameService.IntervalSyncPlayerId = SyncPlayerIdTicks;
        PlayerId = playerId ?? "";
        PhotonService.Count_RPC++;
    }

    /// <summary>After a time in the background, a copy would trail its owner for good, or stay where it had hidden or died.</summary>
    public void CatchUp()
    {
        if (this.IsAlive && !IsMine && !IsRiding && !IsDashNow && NextGoalGrid.IsValid)
            PlaceAt(NextGoalGrid);
    }

    /// <summary>A new master goes on from where the last one has left a character, even if he was away himself.</summary>
    public void TakeOverPlace()
    {
        if (!this.IsAlive || !IsMine || !_streamedCell.IsValid)
            return;

        _isSteeredHere = false;
        WarpInFarGapIfNeeded(_streamedCell, ThresholdDistanceWarp);
        _streamedCell = default;
    }

    private void ApplyFacing(Direction direction)
    {
        // Turning settles on the nearest cell, which in the middle of a step would be a visible jump.
        if (direction is > Direction.None and < Direction.End && direction != CurGrid.Direction && IsAtRest && CanSyncDirection())
            PlayStopAnimation(direction);
    }

    private void ApplyGoal(GridCell goal)
    {
        if (goal.IsValid && !goal.IsSameGrid(NextGoalGrid))
            ForceRefreshNextAIGoal(goal);
    }

    private void ApplyState(CharaState state, GridCell goal)
    {
        _statesSinceRevival++;
        _statesSincePush++;
        if ((state == CharaState.Killed && IsJustRescued) || (state == CharaState.Hidden && IsJustPushedOut))
            return;

        // A computer player stays where it has hidden or fallen, so its copy must not stop on the way there.
        if (IsNPC && state is CharaState.Hidden or CharaState.Killed && goal.IsValid && SqrDistance(CurGrid, goal) > SquaredStepBehind)
            PlaceAt(goal);

        if (state == CharaState.Killed)
            Killed(CauseOfDeath.Photon);
        else if (IsDead && (IsDravikFive || IsRaceOrGati || IsNPC))
            Revive();

        if (state != CharaState.Hidden && IsHiddenInBox)
        {
            LeaveBox();
        }
        else if (state == CharaState.Hidden && !IsDead && CurState is not (CharaState.ReadyToHide or CharaState.Hidden))
        {
            WarpInFarGapIfNeeded(goal, ThresholdDistanceWarp);
            EnterBox();
        }

        // Whoever sends another state has heard of it by now.
        _statesSinceRevival = _statesSincePush = StaleStates;
    }

    /// <summary>Each player publishes the ids that it knows, and one that is missing from another's list says its id again.</summary>
    private void RefreshSyncOnlinePlayerIds()
    {
        if (!SharesPlayerIds || Field is not { } field || Multiplayer.OtherPlayers.Length == 0)
            return;

        if (IsMe)
            _playerIdListSourceWrite = string.Join(',', field.Humans.Where(human => human.IsAlive && !human.IsNPC).Select(h => h.PlayerId));
        else if (_playerIdListSourceRead.Length > 0 && field.MyChara.IfAlive() is { } me)
            me.IsReadyToSyncPlayerIdToOthers |= !_playerIdListSourceRead.Split(',').Contains(me.PlayerId);
        _playerIdListSourceRead = "";
    }

    private void SyncPlayerIdIfNeeded()
    {
        if (!IsReadyToSyncPlayerIdToOthers || !IsMine || IngameService.IntervalSyncPlayerId >= 1)
            return;

        IsReadyToSyncPlayerIdToOthers = false;
        IngameService.IntervalSyncPlayerId = SyncPlayerIdTicks;
        RPC(nameof(NotifyPlayerId), CallTarget.Others, PlayerId);
    }
}
