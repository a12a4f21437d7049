/*
 * Drives humans that the computer plays, on the client that owns them. UpdateNPC sends party
 * members to their given cell and the others to Roam, which does the first thing that applies:
 * rest, work a gimmick, follow the road or plan a new one. The planned road is a stack, and
 * FollowRoad pops one cell at a time into nextRoad and steers to it. FollowOwner clears
 * _isSteeredHere while another client steers, so the next UpdateNPC here begins with TakeOver.
 */
namespace Torvane0.Ingame;

// A computer human rests, plans a road, walks it and works the gimmicks that it passes.
partial class PlayerChara
{
    /// <summary>Farther than this squared distance from its next cell, a walker has lost its road.</summary>
    private const int LostRoadDistance = 5;

    /// <summary>
    /// Null until InitHabits has run, which is how that method recognises its first call.
    /// </summary>
    private IGimmickActUpdater? _gimmickActUpdater;
    private bool _isSteeredHere;

    public NpcAIType NpcAIType { get; private set; }
    public bool IsNPCGimmickTouchingNow { get; set; }
    public Action? OnLogout { get; set; }

    public bool IsNPC => NpcAIType != NpcAIType.None;
    public bool IsGatiPartyNpc => NpcAIType == NpcAIType.Party;

    public void InitNpc(NpcAIType npcAiType, bool gimmickTouchable, bool isInfectionGame)
    {
        NpcAIType = npcAiType;
        InitHabits(gimmickTouchable);

        // Some leave early, as real players do.
        if (!isInfectionGame && Rng.Range(0, 8) == 0)
            PrepareLogout();
    }

    public void PrepareLogout()
    {
        // A time above zero is kept, so a second call doesn't postpone the leaving. Called at 10,
        // this gives a time between 40 and 60.
        if (PastTimeWillLogout <= 0 && !IsGatiPartyNpc && !IsRaceOrGati)
            PastTimeWillLogout = IngameService.PastTime + Rng.Range(30, 50);
    }

    private void InitHabits(bool gimmickTouchable)
    {
        // Must be read before the assignment, after which the field is no longer null.
        var isNew = _gimmickActUpdater is null;
        (_gimmickActUpdater, _isSteeredHere) = (gimmickTouchable ? new NPCGimmickActUpdater(this) : new EmptyGimmickActUpdater(), true);
        if (!isNew)
            return;

        // Added on the first call only; a takeover would otherwise make each arrival be observed
        // twice.
        OnArrivedAtTargetGridCB += ObserveGimmicks;
        if (!IsGatiPartyNpc)
            Node.AddComponent<NPCAutoWord>().Init(this);
    }

    private void LogoutIfNeeded()
    {
        // A due time is not enough: the character leaves only while a monster is on the field.
        if (PastTimeWillLogout < 0 || !IsMasterClient || Field is not { IsExistsBlue: true })
            return;

        if (IsImmediatelyBeforeLogout)
        {
            // Renewed on each call, so the character stands still until it leaves.
            NpcSleepTime = 3;
        }
        else if (IngameService.PastTime >= PastTimeWillLogout)
        {
            // Runs before the node is destroyed, so listeners can still use the character.
            OnLogout?.Invoke();
            Multiplayer.Destroy(Node);
        }
    }

    private void ObserveGimmicks(GridCell arrival)
    {
        if (IngameService.HasCompletedCountDown && !IsDead)
            _gimmickActUpdater?.UpdateObserve(CurGrid);
    }

    private void UpdateNPC()
    {
        if (Field is null || !IngameService.HasCompletedCountDown)
            return;

        if (!_isSteeredHere)
            TakeOver();
        if (IsGatiPartyNpc)
            UpdateDirectionByGrid(GoalGridForPartyNpc);
        else if (!IsDead)
            Roam();
    }

    /// <summary>A new master carries on with the last one's humans, whatever they were in the middle of.</summary>
    private void TakeOver()
    {
        InitHabits(gimmickTouchable: true);
        // The new updater knows nothing of a gimmick in progress, so the flag is cleared and a box
        // is left to match.
        IsNPCGimmickTouchingNow = false;
        if (CurState is CharaState.Hidden or CharaState.ReadyToHide)
            LeaveBox();
    }

    private void Roam()
    {
        _signalInterval = 0;
        // Rest outranks a gimmick and the road, but a warp is not held up by it.
        if (!IsWarpNow && NpcSleepTime > 0)
        {
            Stand();
            NpcSleepTime -= Time.Delta;
        }
        else if (_gimmickActUpdater is { IsActive: true, IsUpdating: true })
        {
            _gimmickActUpdater.UpdateAction();
        }
        else if (_roadStackToNextGoal.Count > 0)
        {
            FollowRoad();
        }
        else if (IsInNextGoal)
        {
            RestAndPlan();
            // Dropping the old cell makes FollowRoad start the new road by popping its first one.
            nextRoad = default;
        }
        else if (nextRoad.IsValid)
        {
            WalkToNextRoad();
        }
        else
        {
            RestAndPlan();
        }
    }

    private void FollowRoad()
    {
        // An offset of 2 and 1 gives 4 + 1 = 5 and still counts as on the road; 3 straight gives 9
        // and drops it.
        if (IsInNextGoal || (nextRoad.IsValid && SqrDistance(nextRoad, CurGrid) > LostRoadDistance))
        {
            _roadStackToNextGoal.Clear();
            Rest();
            return;
        }

        // Still on the way to the cell. Being at rest before reaching it means that the walker has
        // strayed.
        if (nextRoad.IsValid && !nextRoad.IsSameGrid(CurGrid) && !IsExistsWall(nextRoad))
        {
            if (IsAtRest)
                RegainRoad();
            return;
        }

        if (_gimmickActUpdater is { IsGimmickGrid: true })
        {
            _gimmickActUpdater.ArrivedGimmick();
            Stand();
            return;
        }

        // Roam calls this only while the stack has cells, so Pop can't fail.
        nextRoad = _roadStackToNextGoal.Pop();
        Steer(CalcDirectionAdvancedSimple(nextRoad));
    }

    /// <summary>Pushed out of a locker or confused, a walker strays, and its old direction would hold it against a wall for good.</summary>
    private void RegainRoad()
    {
        // The wall test needs the direction after conversion, since that is the one walked.
        // RefreshInputtedDirection is then called directly because Steer would convert it again.
        var direction = ConvertToEnableDirection(CalcDirectionAdvancedSimple(nextRoad));
        if (direction != Direction.None && !IsWallAhead(direction))
        {
            RefreshInputtedDirection(direction);
            return;
        }

        _roadStackToNextGoal.Clear();

        // In a corner every reversed step meets a wall. The last steps of a road are not reversed, and lead out of it.
        if (IsReverseMove)
            return;

        nextRoad = default;
        Rest();
    }

    private void WalkToNextRoad()
    {
        if (CurGrid.IsSameGrid(nextRoad))
        {
            RefreshInputtedDirection(DirectionTo(NextGoalGrid));
            nextRoad = default;
            return;
        }

        var direction = DirectionTo(nextRoad);
        var ahead = CurGrid.GetNextGrid(direction);
        // A blocked way is given up for a new plan, as there is no stack left to fall back on.
        if (IsExistsWall(ahead) || IsExistsBarrier(ahead))
            RestAndPlan();
        else
            RefreshInputtedDirection(direction);
    }

    private void Rest()
    {
        NpcSleepTime = Rng.Range(4f, 6f);
        Stand();
    }

    private void RestAndPlan()
    {
        // The rest set here is served before Roam looks at the new road.
        Rest();
        RefreshAIRoad();
    }

    private void RefreshAIRoad()
    {
        // No road is planned, so the character keeps resting.
        if (DebugService.IsNpcStopSearchRoad)
            return;
        if (NpcAIType == NpcAIType.Strong)
            RefreshStrongRoad(CurGrid);
        else
            RefreshEasyRoad(CurGrid);
    }
}
