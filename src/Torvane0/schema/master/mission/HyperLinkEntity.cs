namespace Torvane0.Database;

/// <summary>A web page that a mission asks the player to open.</summary>
public sealed class HyperLinkEntity : CommonMasterEntity
{
    /// <summary>Address opened in the device browser.</summary>
    public string url { get; set; } = "";
}
