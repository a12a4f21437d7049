namespace Torvane0.Database;

/// <summary>A stage of the running game.</summary>
public sealed class RunMapEntity : CommonMasterEntity
{
    public int group_id { get; set; }

    /// <summary>The map played; also the target of the mission progress <c>RunWin</c> and of the analytics event of a clear.</summary>
    public int map_id { get; set; }

    /// <summary>Clear rate in percent shown on the stage cell (a slider from 0 to 100 and the number followed by "%").</summary>
    public int clear_rate { get; set; }

    /// <summary>Background colour of the stage; empty uses the group's colour.</summary>
    public string bg_color_code { get; set; } = "";

    /// <summary>Completion bonus coins of the stage; 0 or less uses the group's value.</summary>
    public int complete_bonus { get; set; }
}
