/*
 * Stacks pictures from one folder over the whole screen and gives each layer that moves a looping
 * Animator. Layout lists them from the sky at the back to the wisps in front, so the order of the
 * list decides what covers what. Layer places its picture relative to the center.
 */
namespace Torvane0.UI;

/// <summary>The fairground at night behind a whole screen: stars twinkle, clouds and wisps drift, and the wheel turns.</summary>
public sealed class FairgroundBackdrop : Component
{
    private const string Folder = "Backgrounds/Layers/";

    private static readonly Clip Shimmer = new Clip("Shimmer", 3.4f, Ease.InOutSine).Alpha("", 1, 0.25f, 1).Looping();
    private static readonly Clip Drift = new Clip("Drift", 40, Ease.InOutSine).MoveX("", -60, 60, -60).Looping();
    /// <summary>
    /// A full turn ends at the angle where it began, so the loop shows no jump.
    /// </summary>
    private static readonly Clip Turn = new Clip("Turn", 90).Angle("", 0, -360).Looping();

    protected override Node Layout() => FullScreen(
        Backdrop(Folder + "Sky"),
        Layer("Stars", 640, 560, 0, 288, Shimmer),
        Layer("Clouds", 640, 280, 0, 198, Drift),
        Layer("Wheel", 400, 400, -200, 68, Turn),
        Backdrop(Folder + "Land"),
        Picture(Folder + "Garland", 640, 120).At(Anchor.Top, 0, -64),
        Layer("Wisp", 96, 96, -70, -64, Hover(3.1f)),
        Layer("Wisp", 140, 140, 246, -312, Hover(4.3f)));

    /// <summary>
    /// Each call makes its own clip; at 3.1 and 4.3 seconds the two wisps drift out of step.
    /// </summary>
    private static Clip Hover(float seconds) =>
        new Clip("Hover", seconds, Ease.InOutSine).MoveY("", 0, 20, 0).Alpha("", 0.6f, 1, 0.6f).Looping();

    private static Image Layer(string name, float width, float height, float x, float y, Clip motion) =>
        Picture(Folder + name, width, height).Named(name).At(Anchor.Center, x, y).With(new Animator(motion));
}
