namespace Torvane0.Database;

/// <summary>One item of the information news list.</summary>
[Table("info_news")]
public sealed class InfoNewsEntity : CommonUnlockEntity
{
    [Column("title")] public string Title { get; init; } = "";
    [Column("desc_text")] public string Text { get; init; } = "";

    /// <summary>Image file in the information image folder (the textures folder followed by "Information/").</summary>
    [Column("file_name")] public string FileName { get; init; } = "";

    /// <summary>Link opened from the item.</summary>
    [Column("link")] public string Link { get; init; } = "";

    /// <summary>The item opens by itself on the home screen once, until read.</summary>
    [Column("is_force")] public bool IsForce { get; set; }

    /// <summary>After this time the forced opening stops: the home screen clears <c>IsForce</c> in memory.</summary>
    [Column("force_end_date")] public string ForceEndDate { get; init; } = "";
}
