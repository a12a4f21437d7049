/*
 * Lays out a cracked egg over a light and a blocker, and attaches the clip that plays the
 * hatching. The clip finds its targets by the names "Egg" and "Light", so these must match the
 * names given in Layout.
 */
namespace Torvane0.Outgame;

/// <summary>The hatching: the egg shakes over a darkened screen and bursts.</summary>
public sealed class HomeEggAnimator : BaseAnimator
{
    private const int OverHeaderAndFooter = 20;
    /// <summary>
    /// The swelling, the fade and the sound all hang on this moment: the egg fades from 1.3 to 1.6
    /// seconds, while the light grows on until 1.9.
    /// </summary>
    private const float BurstTime = 1.3f;

    private static readonly Clip Hatch = new Clip(nameof(AnimationName.Egganimation), 1.9f)
        .Angle("Egg", 0, 10, -10, 0, 16, -16, 16, -16, 0, 0, 0, 0)
        .Scale("Egg", (0, 0.4f), (0.2f, 1), (BurstTime, 1.15f), (1.6f, 1.7f))
        .Alpha("Egg", (0, 1), (BurstTime, 1), (1.6f, 0))
        .Scale("Light", (0, 0.3f), (BurstTime, 0.8f), (1.9f, 2.6f))
        .Event(BurstTime, () => GAM.I?.PlaySeAsync("se_egg_open").Forget());

    protected override Node Layout() => FullScreen(
            Blocker(),
            Layers(Rays(420), Glow(Theme.Cream, 360)).Named("Light").At(Anchor.Center),
            Picture("Textures/Egg/NormalCracked", 252, 270).Named("Egg").At(Anchor.Center))
        .With(new Canvas { RenderMode = DrawSpace.Camera, SortingLayer = SortingLayer.UI, SortingOrder = OverHeaderAndFooter })
        .With(new Animator(Hatch));
}
