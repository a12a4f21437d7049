namespace Torvane0.Database;

/// <summary>A question of the quiz tower.</summary>
public sealed class QuizDetailEntity : CommonMasterEntity
{
    public int quiz_group_id { get; set; }
    public string question { get; set; } = "";
    public string answer0 { get; set; } = "";
    public string answer1 { get; set; } = "";
    public string answer2 { get; set; } = "";
    public string answer3 { get; set; } = "";

    /// <summary>Index 0 to 3 of the correct answer.</summary>
    public int correct_index { get; set; }

    /// <summary>0: no image; 1: the thumbnail of the skin <c>image_value</c>; 2: the thumbnail of the monster <c>image_value</c>.</summary>
    public int image_type { get; set; }

    /// <summary>Skin or monster id of the image.</summary>
    public int image_value { get; set; }
}
