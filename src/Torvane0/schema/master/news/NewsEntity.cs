namespace Torvane0.Database;

/// <summary>An image announced on the home screen during its term.</summary>
[Table("news")]
public sealed class NewsEntity : CommonUnlockEntity
{
    /// <summary>Image of the news popup.</summary>
    [Column("image_name")] public string ImageName { get; init; } = "";
}
