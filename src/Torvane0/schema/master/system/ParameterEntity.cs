namespace Torvane0.Database;

/// <summary>A numeric tunable, found by its keyword.</summary>
[Table("parameter")]
public sealed class ParameterEntity : CommonMasterEntity
{
    /// <summary>Key of the tunable.</summary>
    [Column("keyword")] public string Keyword { get; init; } = "";

    /// <summary>The value of the tunable.</summary>
    [Column("number")] public float Number { get; init; }
}
