using Torvane0.Content;

namespace Torvane0.Playtest;

/// <summary>Tells the content check what the game's row classes read.</summary>
internal static class MasterSchema
{
    public static IReadOnlyList<TableSchema> Tables() =>
        [.. MasterTables.All.Select(RowSchema.Of).Select(table => new TableSchema(table.TableName, [.. table.Columns.Select(Describe)]))];

    private static ColumnSchema Describe(RowColumn column) => column switch
    {
        { IsEnumName: true } => new(column.Name, ColumnType.Text, [.. Enum.GetNames(column.MemberType), .. BlankIfAllowed(column)]),
        { MemberType.IsEnum: true } => new(column.Name, ColumnType.Int, NumbersOf(column.MemberType)),
        { Kind: EAttributeType.Real } => new(column.Name, ColumnType.Real),
        _ => new(column.Name, column.Kind == EAttributeType.Integer || column.MemberType == typeof(bool) ? ColumnType.Int : ColumnType.Text),
    };

    private static string[] BlankIfAllowed(RowColumn column) =>
        Attribute.GetCustomAttribute(column.Member, typeof(ColumnAttribute)) is ColumnAttribute { ExactName: true } ? [] : [""];

    private static string[]? NumbersOf(Type type) => type.IsDefined(typeof(FlagsAttribute), inherit: false)
        ? null
        : ["", "0", .. Enum.GetValues(type).Cast<Enum>().Select(value => value.ToString("D"))];
}
