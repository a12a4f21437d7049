namespace Torvane0.Ingame.Gimmick;

/// <summary>A map's description of one iron ball, handed to the character that becomes it.</summary>
public sealed class IronBallInit : Component
{
    /// <summary>In route order. When empty, the start and the goal are the route.</summary>
    public List<IronRoad> Roads { get; set; } = [];

    public IronRoad? StartIronBall { get; set; }
    public IronRoad? GoalIronBall { get; set; }
    public float Speed { get; set; }
    public float SpeedChase { get; set; } = 4;
    public bool IsLoop { get; set; }

    /// <summary>It may leave its route to chase a human.</summary>
    public bool IsPatrol { get; set; }

    public int IronBallId { get; set; }

    private IEnumerable<IronRoad> Ends => new[] { StartIronBall, GoalIronBall }.OfType<IronRoad>();

    public void Init(PlayerChara? ironBall)
    {
        if (!ironBall.IsAlive)
            return;

        ironBall.IronBallParams = new IronBallParams
        {
            Speed = Speed,
            SpeedChase = SpeedChase,
            IsLoop = IsLoop,
            IronBallId = IronBallId,
            ChaseState = IsPatrol ? ChaseState.Default : ChaseState.Never,
            Grids = [.. (Roads.Count > 0 ? Roads : Ends).Select(road => road.CurGrid)],
        };
        if (DebugService.Photon.IsNamingIronBalls)
        {
            ironBall.PlayerId = StringUtil.GenerateUuiDv4();
            ironBall.CharaName = "iron_" + ironBall.PlayerId[..4];
        }
    }

    public void DestroyAll()
    {
        foreach (var road in Roads.Concat(Ends))
            road.Node.Destroy();
        Remove();
    }
}
