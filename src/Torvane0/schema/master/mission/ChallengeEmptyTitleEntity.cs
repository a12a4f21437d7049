namespace Torvane0.Database;

/// <summary>The fallback title of a task. Rows are read by position: row n serves task n.</summary>
public sealed class ChallengeEmptyTitleEntity : CommonMasterEntity
{
    /// <summary>The task number the row is meant for.</summary>
    public int task_id { get; set; }

    public string title { get; set; } = "";
}
