/*
 * Turns a block's text into floors, enemies and decorations, and later fits them to their place in
 * the course. Read creates each piece as a child at its local position and gives swaying ones an
 * animation that doesn't start by itself. Once JumpBlockManager writes Data, Refresh moves the
 * block, starts the animations and hands the player to floors and enemies.
 */
namespace Torvane0.Jump;

/// <summary>A block's place in the course: the height of its bottom edge.</summary>
public readonly record struct JumpBlockData(float PositionY, Template? Prefab, JumpPlayer? JumpPlayer);

/// <summary>One storey of the course, with its floors and enemies.</summary>
[Template(Folder + "*")]
public sealed class JumpBlock : Component, IDataDriven
{
    private const string Folder = "Prefabs/Jump/";
    private const float SwaySeconds = 1.6f;

    private static readonly (string Symbol, string Picture)[] Decorations =
        [("c", "Outgame/Jump/Cloud"), ("g", "Outgame/Jump/Garland"), ("F", "Outgame/Jump/Summit")];

    public ReactiveProperty<JumpBlockData> Data { get; } = new();

    public static string PathOf(int id) => $"{Folder}JumpBlock_{id}";

    public void Read(DataAsset data)
    {
        var file = new JumpBlockFile(data.Text);
        // Ground is one unit wider than its cells: a stretch over all 10 columns becomes 11 wide
        // and reaches half a unit past each edge.
        foreach (var ground in file.Grounds)
            Place(Node.Create(new JumpFloor("Outgame/Jump/Ground", ground.Width + 1)), ground);
        foreach (var floor in file.Floors)
            Place(Node.Create(new JumpFloor(PictureOf(floor), floor.Width, floor.Breaks)), floor);
        foreach (var enemy in file.Enemies)
            Place(Node.Create<JumpEnemy>(), enemy);
        foreach (var (symbol, picture) in Decorations)
        {
            foreach (var piece in file.Stretches(symbol))
                Place(SideView.Piece(picture, SideViewOrder.Decoration), piece);
        }
    }

    /// <summary>
    /// Skips the property's initial empty value, so Refresh waits for a real position and player.
    /// </summary>
    protected override void OnCreate() => Data.Skip(1).Subscribe(Refresh).AddTo(this);

    private static string PictureOf(JumpPiece floor) =>
        floor.Breaks ? "Outgame/Jump/FloorBreaking" : floor.Sway > 0 ? "Outgame/Jump/FloorMoving" : JumpFloor.Plain;

    private void Place(Node node, JumpPiece piece)
    {
        var (x, y) = (piece.Position.X, piece.Position.Y);
        node.SetParent(Node);
        // Starts at the left end of the sway, where the tween begins: with x 2 and a sway of 1, it
        // runs from 1 to 3 and back.
        node.LocalPosition = new Vector3(x - piece.Sway, y, 0);
        if (piece.Sway > 0)
            node.AddComponent(new TweenAnimation(SwaySeconds, Sway) { AutoPlay = false });

        Tween Sway(Node target, float seconds) => Tween
            .To(x - piece.Sway, x + piece.Sway, seconds, now => target.LocalPosition = new Vector3(now, y, 0))
            .WithEase(Ease.InOutSine)
            .Looping(yoyo: true);
    }

    private void Refresh(JumpBlockData data)
    {
        // The block must move first, because SuitHeight picks each plain floor's picture from its
        // world height.
        Node.Position = new Vector3(0, data.PositionY, 0);
        GetComponentsInChildren<TweenAnimation>(includeInactive: true).ForEach(animation => animation.Play());
        foreach (var floor in GetComponentsInChildren<JumpFloor>(includeInactive: true))
        {
            floor.SuitHeight();
            floor.InjectPlayer(data.JumpPlayer);
        }
        GetComponentsInChildren<JumpEnemy>(includeInactive: true).ForEach(enemy => enemy.InjectPlayer(data.JumpPlayer));
    }
}
