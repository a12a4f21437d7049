/*
 * Turns the text of a stage into nodes. Read parses it with RunMapFile, lays scenery, tiles and
 * colliders, then places the goal, the human, the coins and the monsters. All positions are cells
 * relative to this node, which is itself lowered in the world.
 */
namespace Torvane0.Run.Ingame;

/// <summary>A stage, built from its text.</summary>
[Template(Folder + "*")]
public sealed class RunMapController : Component, IDataDriven
{
    private const string Folder = "Run/Map/";
    private const string GridName = "Grid";

    /// <summary>Low in the world, so that a fall ends the run soon after the runner has left the view.</summary>
    private const float BottomRowY = -18;

    public static string PathOf(int mapId) => $"{Folder}RunMap_{mapId:000}";

    public static BoxCollider Area(Rect area, bool isSolid = false) =>
        new() { Size = area.Size, Offset = area.Center, IsTrigger = !isSolid };

    public void Read(DataAsset data)
    {
        var map = new RunMapFile(data.Text);
        // Reaches from 7 below row 0 up to 15, the 22 units of the view.
        var view = new Rect(0, -RunMapFile.Depth, map.Grid.Width, 2 * RunGameController.HalfViewHeight);
        // Puts row 0 at -18 and the lower edge of the view at -25.
        Node.LocalPosition = new Vector3(0, BottomRowY, 0);
        Node.Add(
            RunParallax.Scenery(map.Scenery, view),
            new Node(GridName, RunTiles.Lay(map.Grid)),
            new Node("CameraArea").With(Area(view)).With(new RunCameraArea()),
            Tagged(RunTags.Ground, map.Solids, isSolid: true),
            Tagged(RunTags.Enemy, map.Spikes, isSolid: false));

        Place(Node.Create<RunGoal>(), map.Goal);
        Place(Node.Create(new RunCharaController(RunCharaType.Human, RunCharaController.HumanPace)), map.Start);
        foreach (var coin in map.Coins)
            Place(Node.Create<RunCoin>(), coin);
        foreach (var (slot, feet) in map.Monsters)
            Place(Monster(slot), feet);
    }

    /// <summary>
    /// The swapper is added only now, when Read has laid the tiles it has to replace.
    /// </summary>
    protected override void OnStart() => Node.Find(GridName)?.GetOrAddComponent<RunTileSwapper>();

    /// <summary>
    /// Slots run from 0 to 2 for the symbols 1 to 3, so MonsterPaces needs an entry for each of
    /// them.
    /// </summary>
    private static Node Monster(int slot) =>
        Node.Create(new RunCharaController(RunCharaType.Enemy, RunCharaController.MonsterPaces[slot])).Named($"Enemy{slot + 1}");

    /// <summary>
    /// Each area gets a node with the tag of its own, since collision handlers look at the tag of
    /// what they touch.
    /// </summary>
    private static Node Tagged(string tag, IEnumerable<Rect> areas, bool isSolid) =>
        new(tag, [.. areas.Select(area => new Node { Tag = tag }.With(Area(area, isSolid)))]);

    private void Place(Node thing, Vector2 position)
    {
        // The parent comes first, so that the position counts in cells of the stage and not from
        // the world's origin.
        thing.SetParent(Node);
        thing.LocalPosition = position.WithZ(0);
    }
}
