namespace Torvane0.Database;

/// <summary>One tile replacement.</summary>
public sealed class TileSwapDetailEntity : CommonMasterEntity
{
    public int group_id { get; set; }

    /// <summary>Sheet of the tile to replace.</summary>
    public string base_sheet_id { get; set; } = "";

    /// <summary>Index of the tile to replace; the tile's name is the format "MapTips_{0}_{1}" of the sheet and the index.</summary>
    public int base_tile_id { get; set; }

    /// <summary>Sheet of the replacement tile.</summary>
    public string swap_sheet_id { get; set; } = "";

    public int swap_tile_id { get; set; }
}
