namespace Torvane0.Content;

/// <summary>A master table as the game's row class reads it.</summary>
public sealed record TableSchema(string Name, IReadOnlyList<ColumnSchema> Columns);

/// <summary>A column as the game reads it.</summary>
/// <param name="Type">Int, Real or Text.</param>
/// <param name="Values">The only texts or numbers that it may hold, for an enumeration.</param>
public sealed record ColumnSchema(string Name, ColumnType Type, IReadOnlyCollection<string>? Values = null);
