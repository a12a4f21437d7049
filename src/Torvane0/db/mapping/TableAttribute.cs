namespace Torvane0.Database;

/// <summary>Names the table of a row class. Without it the table is named like the class.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class TableAttribute(string name) : Attribute
{
    public string Name { get; } = name;

    /// <summary>Whether the id column of a player table is declared AUTOINCREMENT.</summary>
    public bool AutoIncrement { get; set; } = true;
}
