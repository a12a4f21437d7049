/*
 * Steers an iron ball while it is not chasing, and decides when its chase begins. UpdateIronBall
 * either turns the ball on the spot or moves it from route cell to route cell, and in the Default
 * state both ways first look ahead for a survivor. The state is kept in IronBallParams: once
 * ChaseState is Now, IsIronBallNow is false and SteerMonster stops calling UpdateIronBall.
 * UpdateMonster calls the cone and skin updates separately, so they go on during a chase.
 */
namespace Torvane0.Ingame;

// An iron ball rolls along its route, or turns on the spot when it has none, until it sees somebody.
partial class PlayerChara
{
    private const float SentryTurnSeconds = 2;

    private readonly List<GridCell> _sight = [];
    /// <summary>
    /// Below zero means that the length has not been read yet; GenerateFieldOfView fetches it on
    /// first use.
    /// </summary>
    private int _lengthFieldOfView = -1;
    private FieldOfView? _fieldOfView;

    public IronBallParams IronBallParams { get; set; } = new();

    /// <summary>False while an iron ball chases like any other monster.</summary>
    public bool IsIronBallNow => BlueEntity.IsIronBall && IronBallParams.ChaseState != ChaseState.Now;

    /// <summary>
    /// Stays true during a chase, so the cone remains and can change its colour.
    /// </summary>
    public bool IsPatrol => IronBallParams.ChaseState != ChaseState.Never;

    /// <summary>The cells straight ahead, up to the first wall. The list is reused by the next call.</summary>
    public List<GridCell> GenerateFieldOfView()
    {
        if (_lengthFieldOfView < 0)
            _lengthFieldOfView = (int)MasterDatas.GetParam("field_of_view_length", 4);

        _sight.Clear();
        var cell = CurGrid.GetNextGrid(Direction.None);
        // With a length of 4 and a wall on the third cell, the list holds two cells; a wall
        // directly ahead leaves it empty.
        for (; _sight.Count < _lengthFieldOfView && !base.IsExistsWall(cell); cell = cell.GetNextGrid(Direction.None))
            _sight.Add(cell);
        return _sight;
    }

    private static bool Sees(List<GridCell> sight, PlayerChara human)
    {
        foreach (var cell in sight)
        {
            if (cell.IsSameGrid(human.CurGrid))
                return true;
        }

        return false;
    }

    private void UpdateIronBall()
    {
        if (IsWarpNow)
            return;

        if (IronBallParams.IsRotate)
            UpdateIronBallRotate();
        else if (!StartIronBallChaseIfEnable())
            UpdateIronBallNormal();
    }

    private bool StartIronBallChaseIfEnable()
    {
        // A ball in the Return state ignores whoever it sees until it is back in Default.
        if (IronBallParams.ChaseState != ChaseState.Default || Field is not { } field)
            return false;

        var sight = GenerateFieldOfView();
        foreach (var survivor in field.Survivors)
        {
            if (survivor.IsAlive && !survivor.IsHiddenInBox && Sees(sight, survivor))
            {
                IronBallParams.StartChase(this);
                // A pause left over from the route would otherwise hold the ball still when it
                // next rolls.
                IronBallParams.SleepTime = 0;

                // Monsters hunt only while the field counts one, and this ball now is.
                RefreshPlayerListType.MainInterval.Refresh();
                return true;
            }
        }

        return false;
    }

    private void UpdateIronBallNormal()
    {
        var goal = IronBallParams.GetNextGoal();
        // The pause is served before the arrival test, so a ball resting on a goal cell doesn't
        // pass it twice.
        if (IronBallParams.SleepTime > 0)
        {
            IronBallParams.SleepTime -= Time.Delta;
            Stand();
        }
        else if (CurGrid.IsSameGrid(goal))
        {
            PassRouteCell(IronBallParams);
        }
        else if (IsAtRest)
        {
            RollTowards(goal);
        }
    }

    private void RollTowards(GridCell goal)
    {
        // A returning ball may be anywhere with walls in between, so it needs a path search; on
        // its route the plain direction will do.
        var direction = IronBallParams.ChaseState == ChaseState.Return ? CalcAStarDirectionByGrid(goal) : CalcDirectionAdvancedSimple(goal);
        RefreshInputtedDirection(direction);
        PublishCell();
        // The caller has ruled out standing on the goal, so no direction here means no way to it,
        // and the ball is put there.
        if (direction == Direction.None)
            Warp(goal);
    }

    private void PassRouteCell(IronBallParams ball)
    {
        // With five route cells, a loop rests at index 0 and an open route at index 4, from where
        // it jumps back to the start.
        if (ball.CurrentIndex == (ball.IsLoop ? 0 : ball.Grids.Count - 1))
        {
            ball.ResetSleepTime();
            if (!ball.IsLoop)
            {
                Warp(ball.StartGrid);
                // PublishCell is not called during the pause, so the new goal must go out together
                // with the warp.
                RefreshNextGoalGrid(ball.StartGrid);
            }
        }

        ball.RefreshIndex();
        // The first route cell reached ends the return, and the ball can start a chase again.
        if (ball.ChaseState == ChaseState.Return)
            ball.ChaseState = ChaseState.Default;
        Stand();
    }

    private void UpdateIronBallRotate()
    {
        var ball = IronBallParams;
        if (!IngameService.HasCompletedCountDown)
            return;

        if (ball.ChaseState == ChaseState.Return)
        {
            UpdateDirectionByGrid(ball.StartGrid);
            if (CurGrid.IsSameGrid(ball.StartGrid))
                ball.ChaseState = ChaseState.Default;
        }
        else if (!StartIronBallChaseIfEnable() && (ball.SleepTime -= Time.Delta) <= 0)
        {
            // The condition above counts SleepTime down only in updates where no chase starts.
            // Without a direction the ball first faces down, then turns clockwise.
            PlayStopAnimation(CurGrid.Direction == Direction.None ? Direction.Down : CurGrid.Direction.GetClockWiseDir());
            ball.SleepTime = SentryTurnSeconds;
        }
    }

    private void UpdateFieldOfView()
    {
        if (IsPatrol && _fieldOfView is null)
        {
            _fieldOfView = PrefabsType.FieldOfView.InstantiateThis<FieldOfView>();
            _fieldOfView?.Chara = this;
        }
        else if (!IsPatrol && _fieldOfView is not null)
        {
            _fieldOfView.Node.Destroy();
            _fieldOfView = null;
        }
    }

    private void UpdateChaseSkin()
    {
        // The chase costume needs an id of at least 1; otherwise the normal skin stays on. The
        // check below avoids a reload on each update.
        int id = IsIronBallNow || BlueEntity.ChaseCostumeId < 1 ? SkinId : BlueEntity.ChaseCostumeId;
        if (!IsWearing(id, isBlue: true))
            RefreshSkin(SkinService.GetBlueSkin(id), Lifetime).Forget();
    }
}
