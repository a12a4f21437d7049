namespace Torvane0.Database;

/// <summary>A tile-swap set of the running game. Row 1 serves a stage without a group.</summary>
public sealed class TileSwapEntity : CommonMasterEntity
{
    /// <summary>The <c>TileSwapDetailEntity</c> group; below 1 means no swapping.</summary>
    public int group_id { get; set; }
}
