namespace Torvane0.Database;

/// <summary>A local notification, scheduled whenever the game is left.</summary>
[Table("push")]
public sealed class PushEntity : CommonMasterEntity
{
    /// <summary>Seconds from scheduling until the notification fires.</summary>
    [Column("time")] public int Time { get; init; }

    [Column("title")] public string Title { get; init; } = "";
    [Column("desc")] public string Desc { get; init; } = "";
}
