/*
 * Names and builds the four pieces of a tower's column for each visual type. Variants pairs a path
 * with a function that builds the piece, and TowerScreen loads by the same Path, so both sides
 * agree on the names.
 */
namespace Torvane0.Outgame;

/// <summary>The templates that a tower's column is stacked from: one set for each visual type.</summary>
internal static class TowerPieces
{
    private const string DefaultVisualType = "Tower";

    private static readonly string[] VisualTypes = [DefaultVisualType, "Ruin", "Fortress", "Cave", "Temple", "Hell"];

    /// <summary>
    /// A null or empty type falls back to the default: a null type with "Cell" ends in "TowerCell",
    /// and "Ruin" with "Cell" ends in "RuinCell".
    /// </summary>
    public static string Path(string? visualType, string piece) =>
        Prefabs.PathOutgameTower + (string.IsNullOrEmpty(visualType) ? DefaultVisualType : visualType) + piece;

    private static IEnumerable<Template> Variants() => VisualTypes.SelectMany(type => new Template[]
    {
        new(Path(type, "Bg"), () => Piece(type, "Bg", Screen.Height)),
        new(Path(type, "Highest"), () => Piece(type, "Highest", 440)),
        new(Path(type, "Cell"), () => Piece(type, "Cell", 192).Holding(Node.Create<TowerCell>().At(Anchor.Center, 0, -8))),
        new(Path(type, "Lowest"), () => Piece(type, "Lowest", 200)),
    });

    private static Node Piece(string type, string piece, float height) =>
        Sliced(ResourcesData.OutgameTowerPath + type + piece).Named(piece).Sized(Screen.Width, height);
}
