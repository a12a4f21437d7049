namespace Torvane0.Ingame;

/// <summary>Whether an iron ball is after somebody.</summary>
public enum ChaseState { Default, Now, Return, Never }

/// <summary>An iron ball's route, and how far along it the ball is.</summary>
public sealed class IronBallParams
{
    public IronBallParams() { }

    public IronBallParams(float speed, float speedChase, float sleepTime, bool isLoop, int ironBallId, ChaseState chaseState, int index) =>
        (Speed, SpeedChase, SleepTime, IsLoop, IronBallId, ChaseState, CurrentIndex) =
        (speed, speedChase, sleepTime, isLoop, ironBallId, chaseState, index);

    public float Speed { get; set; }
    public float SpeedChase { get; set; }
    public float SleepTime { get; set; }
    public bool IsLoop { get; set; }
    public int IronBallId { get; set; }
    public ChaseState ChaseState { get; set; }

    /// <summary>The cell of the route that the ball is heading for.</summary>
    public int CurrentIndex { get; set; }

    public List<GridCell> Grids { get; set; } = [];

    public GridCell StartGrid => Grids.Count > 0 ? Grids[0] : default;

    /// <summary>A ball without a route is a sentry that turns on the spot.</summary>
    public bool IsRotate => Grids.Count < 2;

    public static BlueEntity GetIronBallBlueEntity(int ironBallId) =>
        MasterDatas.List<BlueEntity>().Find(blue => blue.IsIronBall && blue.IronBallId == ironBallId)
        ?? MasterDatas.GetDefaultIronBallBlueEntity();

    public GridCell GetNextGoal() => (uint)CurrentIndex < Grids.Count ? Grids[CurrentIndex] : StartGrid;

    public float GetNowSpeed() => ChaseState == ChaseState.Now ? SpeedChase : Speed;

    public void RefreshIndex() => CurrentIndex = CurrentIndex + 1 < Grids.Count ? CurrentIndex + 1 : 0;

    public void ResetSleepTime() => SleepTime = GetIronBallBlueEntity(IronBallId).GenerateRandomSleepTime();

    public void StartChase(PlayerChara chara)
    {
        if (ChaseState != ChaseState.Default)
            return;

        ChaseState = ChaseState.Now;
        chara.After(MasterDatas.GetParam("patrol_chase_time", 3.5f), () => ChaseState = ChaseState.Return);
    }

    /// <summary>Takes over the streamed values. The route travels apart from them.</summary>
    public void Refresh(StateStream stream)
    {
        Speed = stream.ReceiveNextNonNull<float>();
        SpeedChase = stream.ReceiveNextNonNull<float>();
        SleepTime = stream.ReceiveNextNonNull<float>();
        IsLoop = stream.ReceiveNextNonNull<int>() == 1;
        IronBallId = stream.ReceiveNextNonNull<int>();
        ChaseState = stream.ReceiveNextNonNull<ChaseState>();
        CurrentIndex = stream.ReceiveNextNonNull<int>();
    }
}
