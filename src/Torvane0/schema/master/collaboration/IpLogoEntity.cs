namespace Torvane0.Database;

/// <summary>The logo button of a collaboration brand.</summary>
public sealed class IpLogoEntity : CommonMasterEntity
{
    /// <summary>Logo image number, loaded by address as "Textures/IpThumb/{0:000}" (three digits); below 1 hides the button.</summary>
    public int image_id { get; set; }

    /// <summary>Caption of the button.</summary>
    public string title { get; set; } = "";

    /// <summary>Page opened in the device browser when the button is tapped; empty means no action.</summary>
    public string url { get; set; } = "";
}
