namespace Torvane0.Database;

/// <summary>A bingo card whose cells are missions.</summary>
public sealed class BingoEntity : CommonMasterEntity
{
    /// <summary>Image number of the card's logo.</summary>
    public int main_image_id { get; set; }

    /// <summary>Image number of the home-screen banner.</summary>
    public int home_image_id { get; set; }

    /// <summary>Reward type for completing the whole card.</summary>
    public int reward_type_complete_int { get; set; }

    public string reward_params_complete { get; set; } = "";

    /// <summary>Reward type for each completed line.</summary>
    public int reward_type_bingo_int { get; set; }

    public string reward_params_bingo { get; set; } = "";

    /// <summary>The mission group whose missions are the card's cells.</summary>
    public int challenge_id { get; set; }
}
