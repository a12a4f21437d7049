namespace Torvane0.Database;

/// <summary>A group of items in the running game's shop.</summary>
public sealed class RunShopDetailGroupEntity : CommonMasterEntity
{
    /// <summary>Above 0: the group's items are shown with the rainbow background (main prizes).</summary>
    public int is_main { get; set; }
}
