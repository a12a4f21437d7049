/*
 * Creates the components that a map's placements ask for, then adds what every map needs. Build
 * works in two passes: Make creates and positions everything, and only then does Configure apply
 * the settings, because a setting may point at a component placed later in the map. Components
 * that paint cells are shared through _layers, and the others get one component per placement.
 * Rails are prepared after that, and the mist's corners and centre are derived from the extent of
 * the floor.
 */
namespace Torvane0.Ingame;

/// <summary>Makes a map's markers and laid gimmicks, and adds what follows from its shape.</summary>
internal sealed class MapObjects(MapFile map)
{
    /// <summary>Over whatever lies on the floor, under the first row of walls.</summary>
    private const int MistOrder = GridController.OrderPerRow - 1;

    private static readonly Vector2 HalfCell = new(0.5f);

    private readonly Node _root = new("Objects");
    /// <summary>
    /// A shared layer is listed once, under the placement that first created it, so its settings
    /// are applied once.
    /// </summary>
    private readonly Dictionary<MapPlacement, Component> _made = [];

    // The cells of a painted layer share one component for each set of settings.
    private readonly Dictionary<string, Component> _layers = [];

    public Node Build()
    {
        foreach (var placement in map.Placements.Where(placement => placement.Thing.Component is not null))
            Make(placement);
        foreach (var (placement, component) in _made)
            Configure(placement, component);

        // Has to follow the loop above, so that the rails have their settings when they are
        // prepared together.
        RailTile.Prepare([.. _made.Values.OfType<RailTile>()]);
        AddBarrier();
        Node.Create<TilemapBossCapture>(_root);
        return _root;
    }

    private void Make(MapPlacement placement)
    {
        var (thing, cell) = (placement.Thing, placement.Cell);
        // Name and settings together form the key. Of three snares with equal settings, the first
        // creates the component and the other two only paint onto it; a snare with a different
        // setting gets a component of its own.
        var key = string.Join(' ', thing.Settings.Select(setting => setting.Name + setting.Value.Text).Prepend(thing.Name.Text));
        if (!_layers.TryGetValue(key, out var component))
            _made[placement] = component = Node.Create((Component)Activator.CreateInstance(thing.Component!)!, _root);

        // Components that do not paint are not entered in _layers, so the lookup above misses for
        // them and each placement makes a new one.
        if (TryPaint(component, thing, cell))
        {
            _layers[key] = component;
            return;
        }

        PutOn(cell, component);
        if (thing.Name.Text == MapThing.Monster)
            component.Node.Name = "blue_start";
    }

    /// <summary>
    /// Paints the cell if the component is one of the painted layers, and tells by its result
    /// whether it was.
    /// </summary>
    private static bool TryPaint(Component component, MapThing thing, Vector2Int cell)
    {
        Action<Vector2Int>? paint = component switch
        {
            TilemapBelt belt => at => belt.Paint(at, thing.BeltDirection),
            TilemapCapture snares => snares.Paint,
            TilemapDeathInterval spikes => spikes.Paint,
            TilemapCrack cracks => cracks.Paint,
            TilemapRendaStatue statues => statues.Paint,
            _ => null,
        };
        paint?.Invoke(cell);
        return paint is not null;
    }

    private static void PutOn(Vector2Int cell, Component component)
    {
        // Tile prefabs sit at the middle of their cell and other components at its corner: for
        // cell (3, 4) that is (3.5, 4.5) or (3, 4).
        component.Node.LocalPosition = (cell + (component is TilePrefab ? HalfCell : default)).WithZ(0);
        (component as MapEventGrid)?.Position = cell;
    }

    private void Configure(MapPlacement placement, Component component)
    {
        foreach (var setting in placement.Thing.Settings)
        {
            // A pair of warps can share one symbol: neither leads to itself.
            var targets = map.Targets(setting).Where(target => component is not WarpGrid || target != placement);
            // Constants come first and targets after them, in one list for the setting.
            setting.Apply(component, [.. setting.Constants(placement.Ordinal), .. targets.Select(target => ValueOf(target, setting))]);
        }

        // Vector settings receive the way from this placement to the target: from (2, 3) to (5, 1)
        // is (3, -2). Others receive the target's component, so a target without an entry in _made
        // throws.
        object ValueOf(MapPlacement target, MapSetting setting) =>
            setting.ItemType == typeof(Vector2Int) ? target.Cell - placement.Cell
            : setting.ItemType == typeof(Vector2) ? (object)(target.Cell - placement.Cell).ToVector2()
            : _made[target];
    }

    // The corners also bound the monsters' search table and the spectator's camera, so every map has them.
    private void AddBarrier()
    {
        // A map without open floor falls back to its origin, so that Min and Max below have a cell
        // to work on.
        var floor = map.Cells().Where(cell => !map.Has(cell, Terrain.Solid)).DefaultIfEmpty(map.Origin).ToList();
        // The corners lie one cell outside the floor. For floor from (1, 1) to (8, 5) they are (0,
        // 0) and (9, 6).
        var min = new Vector2Int(floor.Min(cell => cell.X), floor.Min(cell => cell.Y)) - Vector2Int.One;
        var max = new Vector2Int(floor.Max(cell => cell.X), floor.Max(cell => cell.Y)) + Vector2Int.One;

        Node.Create<BarrierTileController>(_root).Node.AddComponent(new TilemapRenderer { SortingOrder = MistOrder });
        PutOn(min, Node.Create(new BarrierVertGrid { VertDir = VertDir.BottomLeft }, _root));
        PutOn(max, Node.Create(new BarrierVertGrid { VertDir = VertDir.TopRight }, _root));
        // Unless the map sets its own centre, the floor cell nearest the middle is taken. Both
        // sides are doubled so that nothing is halved: with the corners (0, 0) and (9, 6), the
        // cell (4, 3) is compared as (8, 6) against (9, 6).
        if (!map.All(nameof(BarrierCenterGrid)).Any())
            PutOn(floor.MinBy(cell => Vector2.DistanceSquared(cell * 2, min + max)), Node.Create<BarrierCenterGrid>(_root));
    }
}
