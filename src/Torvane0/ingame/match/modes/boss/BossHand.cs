namespace Torvane0.Ingame;

/// <summary>A hand of the giant boss. It patrols an edge of the view, pauses in line with a human, and strikes across.</summary>
public sealed partial class BossHand(BossHand.HandType hand, BossHand.TravelType travel, float waitTimeReadyToAttack) : Component
{
    // The boss's body fills the view above this height.
    private const float HoverLine = 0.7f;

    private int direction = hand == HandType.Left ? 1 : -1;
    private float waitTime;

    public enum State { Normal, ReadyToAttack, Attack, Return }

    public enum TravelType { Vertical, Horizontal }

    public enum HandType { Left, Right }

    public HandType CurHand => hand;

    public State CurState { get; private set; }

    public BossStageEntity NormalAI { get; set; } = new();

    public BossStageEntity SpurtAI { get; set; } = new();

    public bool IsLastSpurt { get; set; }

    public BossStageEntity CurAI => IsLastSpurt ? SpurtAI : NormalAI;

    private bool IsVertical => travel == TravelType.Vertical;

    public Vector2 StrikeDirection => IsVertical ? -Vector2.UnitY : hand == HandType.Right ? Vector2.UnitX : -Vector2.UnitX;

    private Vector3 InView => CommonService.CameraMain?.WorldToViewport(Node.Position) ?? default;

    private bool HasStruckThrough => IsVertical ? InView.Y < 0 : hand == HandType.Right ? InView.X > 1 : InView.X < 0;

    private bool IsBack => IsVertical ? InView.Y > HoverLine : hand == HandType.Right ? InView.X < 0 : InView.X > 1;

    protected override void OnUpdate()
    {
        if (ThisMatch.Field is not { } field || !IngameService.HasCompletedCountDown)
            return;

        // A state entered by one step is served by the next in the same frame.
        IsLastSpurt = field.IsInBossLastSpurt();
        if (CurState == State.Normal)
            Patrol(field);

        if (CurState == State.ReadyToAttack)
            Hesitate();

        if (CurState == State.Attack)
            Strike();

        if (CurState == State.Return)
            Withdraw();
    }

    private void Patrol(GridController field)
    {
        direction = CalcDirection();
        Move(IsVertical ? new Vector2(direction, CurAI.IsForward ? -1 : -0.2f) : new Vector2(0, direction), CurAI.MoveSpeed);
        if (HasVictim(field))
            CurState = State.ReadyToAttack;
        else if (HasStruckThrough)
            CurState = State.Return;
    }

    private void Hesitate()
    {
        waitTime = waitTime <= 0 ? waitTimeReadyToAttack : waitTime - Time.Delta;
        if (waitTime <= 0)
            CurState = State.Attack;
    }

    private void Strike()
    {
        Move(StrikeDirection, IsVertical ? CurAI.AttackSpeed : CurAI.MoveSpeed);
        if (HasStruckThrough)
            CurState = State.Return;
    }

    private void Withdraw()
    {
        Move(-StrikeDirection, CurAI.MoveSpeed);
        if (IsBack)
            CurState = State.Normal;
    }

    private bool HasVictim(GridController field)
    {
        // Rounded down like the cell that it kills on: a course lies at negative coordinates, where truncating would aim one cell off.
        var cell = new Vector2Int(Maths.FloorToInt(Node.LocalPosition.X), Maths.FloorToInt(Node.LocalPosition.Y));
        foreach (var human in field.Humans)
        {
            if (IsVertical ? human.CurGrid.X == cell.X : human.CurGrid.Y == cell.Y)
                return true;
        }

        return false;
    }

    /// <summary>Turns at the ends of the hand's beat: its side of the view, the whole width, or its own half.</summary>
    private int CalcDirection()
    {
        (float at, float low, float high) = (IsVertical, CurAI.IsCross, hand) switch
        {
            (false, _, _) => (InView.Y, 0f, HoverLine),
            (_, true, _) => (InView.X, 0f, 1f),
            (_, _, HandType.Left) => (InView.X, 0.5f, 1f),
            _ => (InView.X, 0f, 0.5f),
        };
        return at > high ? -1 : at < low ? 1 : direction;
    }

    private void Move(Vector2 step, float speed)
    {
        var from = Node.LocalPosition.XY;
        var to = Maths.MoveTowards(from, from + step, speed * Time.Delta);
        Node.LocalPosition = new Vector3(MathF.Round(to.X, 3), MathF.Round(to.Y, 3), 0);
    }
}
