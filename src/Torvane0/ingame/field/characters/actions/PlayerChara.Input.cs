/*
 * Turns input into movement for the own character. In each frame UpdateMe takes the direction from
 * the game pad, or from DriveItself when the debug walk is on, and hands it to
 * UpdateMe(Direction), which sets the direction to move in and the goal cell. The overrides adapt
 * the base movement to rides, infection, iron balls and blue forms. Revive also calls
 * UpdateMe(Direction) with no direction, to bring a character to a stand.
 */
namespace Torvane0.Ingame;

partial class PlayerChara
{
    private GamePadController? _gamePadController;
    private GridCell _selfDrivingGoal;
    private bool _isPlayingBarrierSE;

    /// <summary>Turns what the player asks for into this frame's direction, and the goal that the other clients follow.</summary>
    public void UpdateMe(Direction padDirection)
    {
        RefreshRendererActiveIfDue();
        // Must run before the goal is chosen, because GoalWhenWanting reads IsSlipNow.
        RefreshMoveStates();

        var belt = Field?.GetBeltDirection(CurGrid) ?? Direction.None;
        // A belt carries even a captured player; capture only blocks the pad.
        var wanted = belt != Direction.None ? belt : PassiveStatus.HasStatus(PassiveStatusType.Captured) ? Direction.None : padDirection;
        RefreshInputtedDirection(IsRemainCoolTimeInfectionNow ? Direction.None : ConvertToEnableDirection(wanted));
        RefreshNextGoalGrid(GoalWhenWanting(wanted));

        UpdateStatusTimes();
        RefreshMoveModifiers();
        IsSpeedSlip = IsSlipNow;
        if (_signalInterval > 0)
            _signalInterval -= Time.Delta;
    }

    public void Dash(GridCell target) => SpeedMove(SpeedState.Dash, target);

    public override void UpdateMove()
    {
        // A computer human at work on a gimmick stays put, but only once it has reached a cell.
        if (!(IsNPCGimmickTouchingNow && IsAtRest && IsMine))
            base.UpdateMove();
    }

    /// <summary>
    /// No new step may start while the answer to a ride request is due, or the player would walk
    /// away from the trolley.
    /// </summary>
    public override Direction ConvertToEnableDirection(Direction direction) =>
        _isWaitingForResponseRPCRide ? Direction.None : base.ConvertToEnableDirection(direction);

    public override void PlayStopAnimation(Direction direction)
    {
        if (IsRemainCoolTimeInfectionNow)
            PlayAnimation(Direction.Down, CharaClips.Infection);
        else
            base.PlayStopAnimation(direction);
    }

    /// <summary>
    /// The two states form one pattern: an iron ball in Default or Never ignores walls, while in
    /// Now or Return it is stopped by them.
    /// </summary>
    public override bool IsExistsWall(GridCell target) =>
        !(IsIronBallNow && IronBallParams.ChaseState is ChaseState.Default or ChaseState.Never) && base.IsExistsWall(target);

    /// <summary>
    /// An iron ball without a positive speed falls through to the cases below.
    /// </summary>
    public override float GetDefaultMoveStep() =>
        BlueEntity.IsIronBall && IronBallParams.Speed > 0 ? IronBallParams.GetNowSpeed()
        : IsChangedToBlue ? _gatiBlueStatus.Speed
        : base.GetDefaultMoveStep();

    private void UpdateMe()
    {
        _gamePadController = _gamePadController.IfAlive() ?? Scene.Find<GamePadController>(includeInactive: true);
        if (_gamePadController is null)
            return;

        UpdateMe(DebugService.IsAIWalk ? DriveItself() : _gamePadController.CurDirection);
        UpdateHeartbeat();
    }

    private Direction DriveItself()
    {
        // Between two cells the old direction is kept; a new way is sought only at rest.
        if (!IsAtRest)
            return _inputtedDirection;

        if (!_selfDrivingGoal.IsValid || CurGrid.IsSameGrid(_selfDrivingGoal))
            _selfDrivingGoal = GetNextGoal(CurGrid);
        var way = CalcAdvancedAStarNpcDirectionByGrid(_selfDrivingGoal, withWarp: false);
        // An unreachable goal is dropped, so that the next call at rest picks another.
        if (way == Direction.None)
            _selfDrivingGoal = default;
        return way;
    }

    /// <summary>
    /// Slipping outranks the player's wish. With no wish the goal is the own cell, and before a
    /// wall the last goal stands. With reversed movement, wanting left gives the cell on the right.
    /// </summary>
    private GridCell GoalWhenWanting(Direction wanted) =>
        IsSlipNow ? CurGrid.GetNextGrid(SlippedDirection)
        : wanted == Direction.None ? CurGrid
        : IsWallAhead(wanted) ? NextGoalGrid
        : CurGrid.GetNextGrid(IsReverseMove ? wanted.GetReverseDir() : wanted);

    private void RefreshMoveStates()
    {
        if (Field is not { } field)
            return;

        IsOnSpiderNet = field.IsExistsSpiderNet(CurGrid);
        // The slide ends at a wall, since GoalWhenWanting would otherwise set a goal inside it.
        IsSlipNow = SlippedDirection != Direction.None && IsHumanTeam && IngameService.HasCompletedCountDown
            && field.IsExistsIce(CurGrid) && !IsWallAhead(SlippedDirection);
    }

    private void UpdateHeartbeat()
    {
        if (!IsStandingOnBarrier || IsDead)
        {
            // The flag makes the stop happen once, when the barrier is left or the player dies.
            // Without it, StopSe would be called in each frame off the barrier.
            if (_isPlayingBarrierSE)
                GAM.I?.StopSe();
            _isPlayingBarrierSE = false;
        }
        else if (!_isPlayingBarrierSE && !IsWinner && !MWResourceCommon.DownloadCompleted)
        {
            _isPlayingBarrierSE = true;
            GAM.I?.PlaySeAsync("se_heartbeat", cancellationToken: Lifetime).Forget();
        }
    }
}
