namespace Torvane0.Database;

/// <summary>A tile-swap set of the running game; a running-map group names it, and the row with id 1 is used when no group is set.</summary>
public sealed class TileSwapEntity : CommonMasterEntity
{
    /// <summary>The <c>TileSwapDetailEntity</c> group; below 1 means no swapping.</summary>
    public int group_id { get; set; }
}
