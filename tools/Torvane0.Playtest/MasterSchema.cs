/*
 * Turns each master row class into a TableSchema, which Repository hands to the content check.
 * Tables describes the columns at once, while the functions in DerivedAssets run later, on one row
 * at a time, to name asset paths. Those for skins and pets build a game entity through Read and
 * let the game's own code form the paths.
 */
using Torvane0.Content;

namespace Torvane0.Playtest;

/// <summary>Tells the content check what the game's row classes read.</summary>
internal static class MasterSchema
{
    private const int PetLevels = 3;

    /// <summary>
    /// A row type that is missing here gets null in its TableSchema. Id 7 in the banner table gives
    /// iso/Banner0007.jpg.
    /// </summary>
    private static readonly Dictionary<Type, Func<MasterRow, IEnumerable<string>>> DerivedAssets = new()
    {
        [typeof(SkinEntity)] = row => PicturesOf(Read<SkinEntity>(row)),
        [typeof(BlueEntity)] = row => PicturesOf(new SkinEntity(Read<BlueEntity>(row))),
        [typeof(PetInfoEntity)] = row => PicturesOf(Read<PetInfoEntity>(row)),
        [typeof(MapEntity)] = row => [AssetBundleResources.MapResourcePath((int)row.Number("map_id"))],
        [typeof(TopBannerEntity)] = row => [$"iso/Banner{row.Id:0000}.jpg"],
        [typeof(RealPresentEntity)] = row => [$"Textures/RealPresent/{row.Id:000}"],
    };

    public static IReadOnlyList<TableSchema> Tables() => [.. MasterTables.All.Select(RowSchema.Of).Select(Describe)];

    private static TableSchema Describe(RowSchema table) =>
        new(table.TableName, [.. table.Columns.Select(Describe)], DerivedAssets.GetValueOrDefault(table.Type));

    private static string[] PicturesOf(SkinEntity skin) => [skin.SpriteSheetPath(), SkinService.ThumbnailPath(skin)];

    private static IEnumerable<string> PicturesOf(PetInfoEntity pet) =>
        Enumerable.Range(1, PetLevels).SelectMany(level => new[] { pet.SpriteSheetPath(level), pet.ThumbnailPath(level) });

    /// <summary>Only the whole-number columns, which are all that a picture's path is made of.</summary>
    private static T Read<T>(MasterRow row) where T : MWEntityMaster
    {
        var stored = new DataRow();
        foreach (var column in RowSchema.Of(typeof(T)).Columns.Where(column => column.Kind == EAttributeType.Integer))
        {
            // A cell that is blank or no int stays unset instead of becoming zero.
            if (int.TryParse(row[column.Name], out int number))
                stored[column.Name] = number;
        }
        return stored.Construct<T>();
    }

    /// <summary>
    /// The order matters: an enum stored by name has an enum type too, so the second case would
    /// list its numbers instead.
    /// </summary>
    private static ColumnSchema Describe(RowColumn column) => column switch
    {
        { IsEnumName: true } => new(column.Name, ColumnType.Text, [.. Enum.GetNames(column.MemberType), .. BlankIfAllowed(column)]),
        { MemberType.IsEnum: true } => new(column.Name, ColumnType.Int, NumbersOf(column.MemberType)),
        { Kind: EAttributeType.Real } => new(column.Name, ColumnType.Real),
        _ when column.Kind == EAttributeType.Integer || column.MemberType == typeof(bool) => new(column.Name, ColumnType.Int),
        _ => new(column.Name, ColumnType.Text),
    };

    private static string[] BlankIfAllowed(RowColumn column) =>
        Attribute.GetCustomAttribute(column.Member, typeof(ColumnAttribute)) is ColumnAttribute { ExactName: true } ? [] : [""];

    /// <summary>
    /// Flags combine into values that GetValues need not list, such as 1 and 2 into 3, so they get
    /// no list. A plain enum of 1 and 2 gives "", "0", "1" and "2".
    /// </summary>
    private static string[]? NumbersOf(Type type) => type.IsDefined(typeof(FlagsAttribute), inherit: false)
        ? null
        : ["", "0", .. Enum.GetValues(type).Cast<Enum>().Select(value => value.ToString("D"))];
}
