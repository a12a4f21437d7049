namespace Torvane0.Database;

/// <summary>A group of stages with shared look and bonus.</summary>
public sealed class RunMapGroupEntity : CommonMasterEntity
{
    /// <summary>Background colour as an HTML colour code, parsed by the engine's HTML colour parser.</summary>
    public string bg_color_code { get; set; } = "";

    /// <summary>Completion bonus coins of the group's stages.</summary>
    public int complete_bonus { get; set; }

    /// <summary>Comma list of monster skin ids.</summary>
    public string enemy_skin_ids { get; set; } = "";

    /// <summary>1 shows falling snow over the stage; other values show nothing.</summary>
    public int weather_id { get; set; }

    /// <summary>Id of the tile-swap set applied to the stage's tile maps (1 when no group).</summary>
    public int swap_tile_id { get; set; }
}
