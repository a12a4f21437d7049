/*
 * Holds the timers, steering and dashes of monsters. SteerMonster chooses one way of moving per
 * call, and the order of its branches decides which rule wins. Only the master gets as far as
 * Hunt, which picks a target, walks towards it and may dash, while other clients and infected
 * players follow the streamed goal cell. UpdateMonster counts down the cool times that hold back
 * catching, hunting and dashing.
 */
namespace Torvane0.Ingame;

partial class PlayerChara
{
    public const float IntervalDash = 10;

    /// <summary>Nearer than this squared distance, a monster dashes only at a human that it can see.</summary>
    private const int BlindDashDistance = 64;

    /// <summary>
    /// Starts at 4, so a new monster neither hunts nor catches during its first seconds of updates.
    /// </summary>
    private float _coolTimeBlueAppearAction = 4;
    private float _coolTimeBlueDash;
    private float _voiceInterval;
    private PlayerChara? _lastTargetedPlayer;

    private bool CanCatch => IsInfection ? !IsRemainCoolTimeInfectionNow : _coolTimeBlueAppearAction <= 0;

    /// <summary>Dashes along the cells as far as the first wall.</summary>
    public void DashToWall(List<GridCell> dashTargets)
    {
        // Without cells the cool time is not spent, so the dash can be tried again at the next
        // chance. A single cell does spend it, although no dash follows.
        if (dashTargets.Count == 0)
            return;

        _coolTimeBlueDash = IntervalDash;
        if (dashTargets.Count == 1)
            return;

        // The search starts at index 1, so wall - 1 is never negative. A wall at index 3 makes
        // index 2 the goal.
        int wall = dashTargets.FindIndex(1, IsExistsWall);
        Dash(wall < 0 ? dashTargets[^1] : dashTargets[wall - 1]);
        // Publishes the end of the dash at once, so that followers head there and not to the cell
        // being crossed.
        RefreshNextGoalGrid(DashGoalGrid);
    }

    private void UpdateMonster()
    {
        // Counting on at exactly zero takes the timer below it, which Hunt requires before a dash.
        if (_coolTimeBlueDash >= 0)
            _coolTimeBlueDash -= Time.Delta;
        if (_coolTimeBlueAppearAction >= 0)
            _coolTimeBlueAppearAction -= Time.Delta;

        if (BlueEntity.IsTowerBoss)
            UpdateAttacks();
        if (BlueEntity.IsIronBall)
        {
            UpdateFieldOfView();
            UpdateChaseSkin();
        }
    }

    private void SteerMonster()
    {
        // This comes before the master check, so each client works out the walk for itself.
        // Further down, a rolling iron ball is tested before the entry act and therefore doesn't
        // wait for it.
        if (IsBossMap || (ThisMatch.IsTower && BlueEntity.IsTowerRoundTrip))
            WalkBackAndForth();
        else if (!IsMasterClient || IsInfection)
            FollowStreamedMonster();
        else if (BlueEntity.IsTowerBoss && !IsWarpNow)
            WalkBossRoute();
        else if (IsIronBallNow)
            UpdateIronBall();
        else if (_entryActState != EntryActState.Finished)
            PublishCell();
        else if (Field is { } field && _coolTimeBlueAppearAction < 0.1f && IsAtRest)
            Hunt(field);
    }

    private void WalkBackAndForth()
    {
        // Any last direction other than left counts as right, so the walk also starts from a
        // standstill.
        var direction = LastWalkedDir == Direction.Left ? Direction.Left : Direction.Right;
        UpdateDirectionByGrid(CurGrid.GetNextGrid(IsWallAhead(direction) ? direction.GetReverseDir() : direction));
    }

    private void FollowStreamedMonster()
    {
        // Read first because on the master UpdateDirectionByGrid publishes the current cell over
        // NextGoalGrid; the value is written back below for an infected player.
        var goal = NextGoalGrid;
        if (IsIronBallNow && IronBallParams.SleepTime > 0 && !IsWarpNow)
            UpdateEnemyTargetGrid(CurGrid);
        else if (!IsDashNow)
            UpdateEnemyTargetGrid(goal);

        if (!IsInfection)
            return;

        // On the master too, an infected player's goal is for its owner to say.
        RefreshNextGoalGrid(goal);
        WarpInFarGapIfNeeded(goal, ThresholdDistanceWarp);
    }

    private void UpdateEnemyTargetGrid(GridCell target, bool useSimple = false)
    {
        if (_entryActState != EntryActState.Finished || (IsInfection && RemainCoolTimeInfection > 0))
        {
            // During the entry act or the infection cool time it doesn't walk, so a gap above 1
            // squared is closed by a warp.
            WarpInFarGapIfNeeded(NextGoalGrid, 1);
            if (IsInfection && IsAtRest)
                PlayAnimation(Direction.Down, CharaClips.Infection);
        }
        else if (_coolTimeBlueAppearAction > 0)
        {
            Stand();
        }
        else if (useSimple)
        {
            Steer(target.IsValid ? DirectionTo(target) : Direction.None);
            PublishCell();
        }
        else
        {
            UpdateDirectionByGrid(target);
        }
    }

    private void Hunt(GridController field)
    {
        if (GetNextTargetPlayer() is not { } target)
        {
            // Without a target it walks to its start cell in these modes, and elsewhere takes its
            // own cell as the goal.
            bool goesHome = IsDravikFive || Mode.IsRace() || (ThisMatch.IsTower && IngameService.IsResultShown);
            UpdateDirectionByGrid(goesHome ? field.GetStartGrid(Team, StartIndex) : CurGrid);
            return;
        }

        if (!ThisMatch.IsTower && target != _lastTargetedPlayer)
        {
            // Set only when the target changes; setting it on each call would keep the hate from
            // running down.
            target.SetHate(PlayerId, BlueEntity.DefaultHate);
            _lastTargetedPlayer = target;
        }

        UpdateDirectionByGrid(target.CurGrid);
        if (!BlueEntity.IsDash || _coolTimeBlueDash >= 0)
            return;

        var sight = GenerateFieldOfView();
        // A target 8 away in a straight line gives 64 and is dashed at unseen; one 5 away gives 25
        // and must be in sight.
        if (SqrDistance(CurGrid, target.CurGrid) >= BlindDashDistance || Sees(sight, target))
            DashToWall(sight);
    }

    private void RefreshBlueVoice(float interval)
    {
        if (!IsBlueTeam || BlueEntity is not { id: >= 1, Voice.Length: > 0 })
            return;

        // The timer also runs while the music doesn't fit, so the voice may sound as soon as it
        // does.
        _voiceInterval -= interval;
        if (_voiceInterval >= 0 || GAM.I?.BgmSource is not { IsPlaying: true, Clip: { } music } || !music.Name.Contains("bgm_enemy"))
            return;

        // Without a field the comparison with null is false and the voice stays silent.
        if (Field?.Blues.Count <= MasterDatas.GetParam("blue_voice_limit_appear_count", 1))
        {
            PlaySe(BlueEntity.Voice);
            _voiceInterval = BlueEntity.VoiceInterval;
        }
    }
}
