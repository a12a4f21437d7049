namespace Torvane0.Database;

/// <summary>A floor of the quiz tower.</summary>
public sealed class QuizFloorEntity : CommonMasterEntity
{
    public string title { get; set; } = "";
    public string sub_title { get; set; } = "";

    /// <summary>Correct answers needed to clear the floor.</summary>
    public int goal { get; set; }

    /// <summary>The question group asked on the floor.</summary>
    public int quiz_group_id { get; set; }

    /// <summary>Time limit of the floor.</summary>
    public int time_limit { get; set; }
}
