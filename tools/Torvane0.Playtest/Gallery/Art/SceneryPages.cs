/*
 * Shows background art at full size on gallery pages, each built as one call that lists the
 * backdrop first and then the pieces over it.
 */
namespace Torvane0.Playtest;

/// <summary>The backgrounds at full size, with the pieces that stand in front of them.</summary>
internal static class SceneryPages
{
    [Gallery("scenery/FairgroundBackdrop", Frames = 300)]
    public static void Fairground() => UiPages.Show(
        Node.Create<FairgroundBackdrop>(),
        Picture("Textures/Title/Logo", 600, 280).At(Anchor.Center, 0, -240));

    [Gallery("scenery/banner")]
    public static void Banner() => UiPages.Show(
        Backdrop("Backgrounds/Menu"),
        Box(576, 160,
            Sliced("Backgrounds/Banner/Plate").Tinted(Theme.Rose).Filling(),
            Heading("100人サバイバル").At(Anchor.Left, 40),
            Icon("Icons/Mode/Vs100", 120).At(Anchor.Right, -40),
            Sliced("Backgrounds/Banner/Frame").Filling()).At(Anchor.Top, 0, -160),
        Picture("Backgrounds/Layers/Stage", 360, 120).At(Anchor.Center));
}
