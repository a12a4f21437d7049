/*
 * Builds the resource path of a medal event's image from a folder chosen by image type and the
 * running event's image number. The event is looked up anew on each call, so the path follows
 * whichever event is unlocked.
 */
namespace Torvane0.Database;

/// <summary>Where the running medal event's images are.</summary>
public static class GatherImageTypeExtension
{
    private const string BaseFolder = "Textures/Outgame/Gather/";

    public static bool IsAddressable(this GatherImageType type) =>
        type is GatherImageType.Token or GatherImageType.MainLogo or GatherImageType.PortalLogo or GatherImageType.ButtonBonus;

    /// <summary>
    /// The fallback applies before the format: image 7 of type Token gives
    /// "Textures/Gather/Token/007", and with no event the number is "000".
    /// </summary>
    public static string Path(this GatherImageType type) => $"{Folder(type)}{GatherEntityExtension.Current?.main_image_id ?? 0:000}";

    private static string Folder(GatherImageType type) => type switch
    {
        GatherImageType.Token => "Textures/Gather/Token/",
        GatherImageType.MainLogo => BaseFolder + "Logo/",
        GatherImageType.PortalLogo => BaseFolder + "Teaser/",
        GatherImageType.BonusAppeal_ => BaseFolder + "HomeGatherIcon/",
        GatherImageType.ButtonBonus => BaseFolder + "GachatopGatherIcon/",
        _ => "",
    };
}
