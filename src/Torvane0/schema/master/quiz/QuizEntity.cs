namespace Torvane0.Database;

/// <summary>A quiz tower.</summary>
public sealed class QuizEntity : CommonMasterEntity
{
    /// <summary>The tower (<c>TowerEntity</c>) whose play mode and visuals the quiz floors use.</summary>
    public int tower_id { get; set; }

    /// <summary>The mission group shown with the quiz (its badge).</summary>
    public int challenge_id { get; set; }

    /// <summary>Comma list of the <c>QuizFloorEntity</c> ids of the tower.</summary>
    public string quiz_floor_ids { get; set; } = "";

    /// <summary>Header image number, loaded as "Textures/Quiz/QuizHeader/" followed by the number as three digits.</summary>
    public int image_id { get; set; }
}
