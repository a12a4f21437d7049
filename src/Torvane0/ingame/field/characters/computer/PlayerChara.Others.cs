namespace Torvane0.Ingame;

// Steers every character but the player's own. It runs after the move, so a walker that has just arrived sets off again without a pause.
partial class PlayerChara
{
    /// <summary>The squared distance beyond which a follower warps to its goal instead of walking.</summary>
    public float ThresholdDistanceWarp => field >= 0.1f ? field : field = IsInfection || IsIronBallNow
        ? MasterDatas.GetParam("warp_distance_infection", 2)
        : MasterDatas.GetParam("warp_distance_normal", 4);

    public void WarpInFarGapIfNeeded(GridCell target, float maxLength)
    {
        if (target.IsValid && !IsOnRails && !IsIronBallNow && Vector2.DistanceSquared(target.Position, AnchoredPosition) > maxLength)
            Warp(target);
    }

    private void UpdateOthers()
    {
        RefreshRendererActiveIfDue();
        RefreshMoveStates();
        UpdateStatusTimes();
        if (IsHumanTeam || (IsGatiPlayer && Mode.WithChangeBlue()))
        {
            if (IsNPC && IsMine)
                UpdateNPC();
            else
                FollowOwner();
        }
        else if (IsBlueTeam)
        {
            SteerMonster();
        }
    }

    private void FollowOwner()
    {
        _isSteeredHere = false;
        if (IsAtRest)
            Steer(NextGoalGrid.IsValid ? CalcAdvancedAStarNpcDirectionByGrid(NextGoalGrid, withWarp: false) : Direction.None);
        WarpInFarGapIfNeeded(NextGoalGrid, ThresholdDistanceWarp);
    }

    private void UpdateDirectionByGrid(GridCell target)
    {
        if ((ThisMatch.IsTower && IngameService.IsResultShown) || !target.IsValid || !DebugService.CanUpdateDirectionByGrid)
        {
            Stand();
            return;
        }

        // A direction is taken only at rest, so one search a cell is enough.
        if (IsAtRest)
            Steer(CalcAdvancedAStarNpcDirectionByGrid(target, withWarp: IsMasterClient));
        PublishCell();
    }

    private void Steer(Direction direction) => RefreshInputtedDirection(ConvertToEnableDirection(direction));

    private void Stand() => RefreshInputtedDirection(Direction.None);

    /// <summary>The other clients' copies walk to where the master's has got to.</summary>
    private void PublishCell()
    {
        if (IsMasterClient)
            RefreshNextGoalGrid(IsDashNow ? DashGoalGrid : CurGrid);
    }
}
