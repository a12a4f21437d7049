namespace Torvane0.Outgame.Gather;

/// <summary>The pieces that the medal event's popups share.</summary>
internal static class GatherKit
{
    public const float BodyWidth = 504;

    public static string? Unit => RewardType.GatherToken.Unit();

    public static Node Medal(float size) => Node.Create(new GatherImage(GatherImageType.Token)).Sized(size);

    /// <summary>The event's picture with a button to its tutorial, over its term.</summary>
    public static Node Teaser(out Label term, out Button help) => Column(
        Node.Create(new GatherImage(GatherImageType.PortalLogo)).Sized(BodyWidth, 176).Holding(
            help = IconButton("Icons/Menu/Help", size: Theme.TouchSize).Named("Help").At(Anchor.TopLeft, -12, 12)),
        term = Caption()).Gap(4);

    public static void ShowHelp() => TutorialType.Gather.ShowPopupAsync(isAlwaysShowButton: true).Forget();
}
