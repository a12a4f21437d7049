/*
 * Moves a walker one frame at a time. UpdateMove lets a walker at rest pick its next cell through
 * TrySetOff, slides it there with UpdatePosition and, once it reaches _nextTargetPos, runs the
 * arrival steps. SpeedMove and PlaceAt set _nextTargetPos too, so a dash or warp begun by
 * SpeedMove slides without TrySetOff and its wall check. Arrival updates CurGrid first, since the
 * switch, warp and crack steps after it look things up by that cell.
 */
namespace Torvane0.Ingame.Gimmick;

partial class MoveObject
{
    private CrackFloor? _crackBehind;

    /// <summary>One frame of movement.</summary>
    public virtual void UpdateMove()
    {
        if (Field is null || IsAtLocker)
            return;

        // Read before the dash refresh below, so a step that starts in this frame uses the earlier
        // direction, and the one toward the dash goal counts from the next frame.
        var held = _inputtedDirection;
        if (IsDashNow)
        {
            RefreshInputtedDirection(DirectionTo(DashGoalGrid));
            if (held == Direction.None)
                SpeedState = SpeedState.Walk;
        }

        if (IsAtRest && !TrySetOff(held))
            return;

        UpdatePosition();

        // Stepping down, it must draw in front of the row that it enters.
        _sortingTargetGrid = LastWalkedDir == Direction.Down ? EnteredGrid : default;
        if (IsAtRest)
            ArriveAtNextTargetPos();
    }

    private bool TrySetOff(Direction direction)
    {
        // A warp's state lasts through its arrival and ends here, in the next frame at rest, so
        // EnterWarp still sees it and does not send the walker straight on through another warp.
        if (IsWarpNow)
        {
            SpeedState = SpeedState.Walk;
            RefreshRendererActive();
        }

        if (IsDead)
        {
            PlayKilledAnimation();
            return false;
        }

        if (direction == Direction.None || QuizService.Data.Value.AnimState != QuizAnimState.NoAnim)
        {
            PlayStopAnimationIfEnable(CurGrid.Direction, StopAnimType.Default);
            return false;
        }

        // With a live trolley no wall is checked, and the debug walk-through covers humans only.
        if (!Trolley.IsAlive && IsWallAhead(direction) && !(DebugService.IsWalkThrough && IsHumanTeam))
        {
            SpeedState = SpeedState.Walk;
            PlayStopAnimationIfEnable(direction, StopAnimType.Default);
            return false;
        }

        var target = AnchoredPosition + direction.ToVector2();
        OnPreMove?.Invoke(new GridCell(target, direction));
        _nextTargetPos = target;
        if (IsSlipNow)
            PlayStopAnimationIfEnable(direction, StopAnimType.Default);
        else
            PlayWalkAnimation(direction);
        return true;
    }

    private void UpdatePosition()
    {
        var point = Maths.MoveTowards(AnchoredPosition, _nextTargetPos, GetDefaultMoveStep() * SpeedRate() * Time.Delta);

        // Thousandths keep float error from adding up, so a slide ends exactly on its cell.
        Node.AnchoredPosition = Vector2.Round(point * 1000) / 1000;
        Trolley.IfAlive()?.Node.AnchoredPosition = Node.AnchoredPosition;
    }

    /// <summary>
    /// Dash and warp rates multiply, but of the four human rates just the first that applies
    /// counts, rails before the rest. With the default rates, a human at 4 cells a second who
    /// dashes while sped up moves 4 * 3 * 1.1 = 13.2 cells a second.
    /// </summary>
    private float SpeedRate()
    {
        float rate = (IsDashNow ? DashSpeedRate : 1) * (IsWarpNow || IsHiddenInBox || IsDead ? WarpSpeedRate : 1);
        return !IsHumanTeam ? rate
            : IsOnRails ? rate * _trolleySpeedRate
            : IsSpeedUp ? rate * _speedUpRate
            : IsSpeedSlip ? rate * _speedSlipRate
            : IsSpeedDown ? rate * _speedDownRate
            : rate;
    }

    private void ArriveAtNextTargetPos()
    {
        CurGrid = EnteredGrid;
        // If the direction were kept, the walker could set off again past its goal.
        if (IsDashNow && CurGrid.IsSameGrid(DashGoalGrid))
        {
            SpeedState = SpeedState.Walk;
            RefreshInputtedDirection(Direction.None);
        }

        PassRail();
        if (Field is not { } field)
            return;

        StandOnFloorSwitch(field);
        // The callback gets the warp's destination, not its entrance, though CurGrid changes only
        // when the slide there ends.
        var arrival = EnterWarp(field) ?? CurGrid;
        OnArrivedAtTargetGridCB?.Invoke(arrival);
        StartDeferredSpeedMove(arrival);
        CrackFloors(field);
    }

    private void StandOnFloorSwitch(GridController field)
    {
        foreach (var floorSwitch in field.FloorSwitches)
        {
            if (floorSwitch.IsAlive && floorSwitch.CurGrid.IsSameGrid(CurGrid))
            {
                floorSwitch.StandOn(this);
                return;
            }
        }
    }

    private GridCell? EnterWarp(GridController field)
    {
        if (IsWarpNow || field.GetWarpGrid(CurGrid)?.CurGrid is not { } destination)
            return null;

        if (IsVisible)
            PlaySe("se_doa");
        Warp(destination);
        return destination;
    }

    /// <summary>A cracked floor bears one walker, and falls in when that one has reached another cell.</summary>
    private void CrackFloors(GridController field)
    {
        // Broken before the search, so an arrival on the same cell does not find this floor again
        // as a whole one. PlaceAt makes no arrival, so a floor left that way falls at the next
        // one.
        _crackBehind.IfAlive()?.Data.Value = new(CrackFloorState.Completed);
        _crackBehind = BlueEntity.IsTowerHover ? null : FindCrackFloor(field, CurGrid, isBroken: false);
        _crackBehind?.Data.OnNext(new(CrackFloorState.Ready));
    }

    private static CrackFloor? FindCrackFloor(GridController field, GridCell cell, bool isBroken)
    {
        foreach (var floor in field.CrackFloors)
        {
            if (floor.IsAlive && floor.CurGrid.IsSameGrid(cell)
                && (floor.Data.Value.CrackFloorState == CrackFloorState.Completed) == isBroken)
                return floor;
        }

        return null;
    }

    protected static void PlaySe(string name) => GAM.I?.PlayOneShotSeAsync(name).Forget();
}
