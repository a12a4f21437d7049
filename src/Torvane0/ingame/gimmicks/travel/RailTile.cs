namespace Torvane0.Ingame.Gimmick;

/// <summary>One piece of a trolley line. It stays in the map, and a trolley waits at each end.</summary>
public sealed class RailTile : TilePrefab
{
    private const int MaxLineLength = 500;

    private static readonly Direction[] LinkOrder = [Direction.Up, Direction.Down, Direction.Left, Direction.Right];

    private SpriteRenderer _picture = null!;

    public RailTile? Up { get; set; }
    public RailTile? Down { get; set; }
    public RailTile? Left { get; set; }
    public RailTile? Right { get; set; }

    /// <summary>No trolley waits at this end until a rider has arrived there.</summary>
    public bool IsForceEndStation { get; set; }

    public bool IsEndPoint { get; private set; }

    /// <summary>A trolley waits here when the match starts.</summary>
    public bool IsFirstStation { get; private set; }

    public Direction DirectionToTravel { get; private set; }
    public Trolley? StationTrolley { get; set; }

    public static bool IsWall(RailTile? item) => item.IsAlive && item.IsExistsTrolley();

    /// <summary>Links a map's pieces to their neighbours and works out their looks, ends and first stations.</summary>
    public static void Prepare(IReadOnlyCollection<RailTile> rails)
    {
        var byCell = rails.ToDictionary(rail => rail.CurGrid.Position);
        var looks = new GroundTiles().Rail;
        foreach (var (cell, rail) in byCell)
        {
            rail.Up ??= byCell.GetValueOrDefault(cell + Vector2Int.Up);
            rail.Down ??= byCell.GetValueOrDefault(cell + Vector2Int.Down);
            rail.Left ??= byCell.GetValueOrDefault(cell + Vector2Int.Left);
            rail.Right ??= byCell.GetValueOrDefault(cell + Vector2Int.Right);
            rail.RefreshSprite(looks);
        }

        foreach (var rail in rails)
            rail.IsFirstStation = rail.IsEndPoint && !rail.IsForceEndStation;
    }

    public bool IsExistsTrolley() => StationTrolley is { IsAlive: true, Node.Active: true };

    /// <summary>The first link that does not lead back when travelling that way; none means the way it was entered.</summary>
    public Direction CalcDirection(Direction dot)
    {
        var back = (dot == Direction.None ? DirectionToTravel : dot).GetReverseDir();
        return Array.Find(LinkOrder, direction => direction != back && Link(direction) is not null);
    }

    public RailTile? GetNext(Direction dot)
    {
        var direction = CalcDirection(dot);
        var next = Link(direction);
        next?.DirectionToTravel = direction;
        return next;
    }

    /// <summary>This piece and those that follow it, to the end of the line.</summary>
    public Queue<RailTile> GetRailQueue()
    {
        // The last ride arrived here, and its direction would bar the only way out.
        DirectionToTravel = Direction.None;
        DirectionToTravel = CalcDirection(Direction.None);
        var line = new Queue<RailTile>();
        for (var rail = this; rail is not null && line.Count < MaxLineLength; rail = rail.GetNext(Direction.None))
            line.Enqueue(rail);
        return line;
    }

    protected override Node Layout()
    {
        _picture = GimmickArt.Piece(null);
        _picture.SortingOrder = GimmickArt.FloorOrder;
        return new Node("", _picture);
    }

    private void RefreshSprite(JoinedTiles looks)
    {
        _picture.Sprite = looks.Piece(Up is not null, Down is not null, Left is not null, Right is not null).Sprite;
        IsEndPoint = LinkOrder.Count(direction => Link(direction) is not null) == 1;
    }

    private RailTile? Link(Direction direction) => direction switch
    {
        Direction.Up => Up,
        Direction.Down => Down,
        Direction.Left => Left,
        Direction.Right => Right,
        _ => null,
    };
}
