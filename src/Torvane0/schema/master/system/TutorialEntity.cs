namespace Torvane0.Database;

/// <summary>The title of a tutorial.</summary>
[Table("tutorial")]
public sealed class TutorialEntity : CommonMasterEntity
{
    [Column("type_key")] public string TypeKey { get; init; } = "";

    /// <summary>Title shown for that tutorial.</summary>
    [Column("title")] public string Title { get; init; } = "";
}
