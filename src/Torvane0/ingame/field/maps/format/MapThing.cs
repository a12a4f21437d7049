namespace Torvane0.Ingame;

/// <summary>One of the things that a legend's symbol stands for: a terrain, or a component with its settings.</summary>
/// <param name="Variant">The word after the name: a landmark's number, a belt's direction.</param>
public sealed record MapThing(MapWord Name, Terrain Terrain, Type? Component, MapWord? Variant, IReadOnlyList<MapSetting> Settings)
{
    public const string Human = "Human";
    public const string Monster = "Monster";

    private static readonly ILookup<string, Type> Components = typeof(MapThing).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(Component)) && type is { IsAbstract: false, IsNested: false })
        .Where(type => type.GetConstructor([]) is not null)
        .ToLookup(type => type.Name);

    public int LandmarkNumber => Variant?.ToInt() ?? 0;
    public Direction BeltDirection =>
        (Variant ?? throw Name.Error("a belt needs a direction, as in \"TilemapBelt Up\"")).ToEnum<Direction>();

    /// <param name="words">The name, perhaps a variant, then each "Setting=value".</param>
    public static MapThing Parse(IReadOnlyList<MapWord> words)
    {
        var name = words[0];
        var isTerrain = Enum.GetNames<Terrain>().Contains(name.Text);
        var component = isTerrain ? null : ComponentNamed(name);
        var takesVariant = name.Text is nameof(Terrain.Landmark) or nameof(TilemapBelt);
        MapWord? variant = takesVariant && words is [_, var second, ..] && !second.Text.Contains('=') ? second : null;
        var settings = words.Skip(variant is null ? 1 : 2)
            .Select(word => MapSetting.Parse(component ?? throw word.Error($"{name.Text} has no settings"), word));

        var thing = new MapThing(name, isTerrain ? name.ToEnum<Terrain>() : default, component, variant, [.. settings]);
        _ = component == typeof(TilemapBelt) ? (int)thing.BeltDirection : thing.LandmarkNumber;
        return thing;
    }

    private static Type ComponentNamed(MapWord name) => name.Text is Human or Monster
        ? typeof(StartGrid)
        : Components[name.Text].FirstOrDefault() ?? throw name.Error($"\"{name.Text}\" is neither a terrain nor a component");
}

/// <summary>A thing on a cell.</summary>
/// <param name="Ordinal">How many cells with the same symbol come before it.</param>
public sealed record MapPlacement(MapThing Thing, Vector2Int Cell, char Symbol, int Ordinal);
