namespace Torvane0.Database;

/// <summary>Fallback mission titles by task.</summary>
public sealed class ChallengeEmptyTitleEntity : CommonMasterEntity
{
    /// <summary>The task number the row is meant for.</summary>
    public int task_id { get; set; }

    public string title { get; set; } = "";
}
