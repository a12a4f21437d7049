namespace Torvane0.Database;

/// <summary>
/// Maps a field or property to a column. A class that uses it nowhere maps each public field and auto-property under its own name.
/// In a player row the declaration order is the storage format: add columns at the end only.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class ColumnAttribute(string? name = null) : Attribute
{
    public string? Name { get; } = name;

    /// <summary>The default in a player table's definition, as SQL.</summary>
    public string Default { get; set; } = "0";

    /// <summary>Keeps its place in a player table and is written, but never read.</summary>
    public bool Reserved { get; set; }

    /// <summary>Only the whole part of the number is stored.</summary>
    public bool Whole { get; set; }

    /// <summary>The enum is stored as its name, in any case; an unknown name reads as 0.</summary>
    public bool ByName { get; set; }

    /// <summary>The enum is stored as its exact name; any other text fails the load.</summary>
    public bool ExactName { get; set; }
}

/// <summary>Keeps a public member out of a class that maps its members by name.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class NotColumnAttribute : Attribute;

/// <summary>Marks a whole-number column as part of a player row's <see cref="CommonPlayerEntity.UniqueId"/>.</summary>
/// <param name="order">Its place in the key, where that differs from the declaration order.</param>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class KeyAttribute(int order = 0) : Attribute
{
    public int Order { get; } = order;
}
