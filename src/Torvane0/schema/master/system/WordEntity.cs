namespace Torvane0.Database;

/// <summary>A text shown to the player, found by its keyword.</summary>
[Table("word")]
public sealed class WordEntity : CommonMasterEntity
{
    /// <summary>Key by which callers ask for the text.</summary>
    [Column("keyword")] public string Keyword { get; init; } = "";

    [Column("text")] public string Text_ { get; init; } = "";
}
