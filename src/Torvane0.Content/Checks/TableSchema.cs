namespace Torvane0.Content;

/// <summary>A master table as the game's row class reads it.</summary>
/// <param name="AssetsOf">The paths that the game derives from a row, such as a skin's sheet.</param>
public sealed record TableSchema(string Name, IReadOnlyList<ColumnSchema> Columns, Func<MasterRow, IEnumerable<string>>? AssetsOf = null);

/// <summary>A column as the game reads it.</summary>
/// <param name="Type">Int, Real or Text.</param>
/// <param name="Values">The only texts or numbers that it may hold, for an enumeration.</param>
public sealed record ColumnSchema(string Name, ColumnType Type, IReadOnlyCollection<string>? Values = null);
