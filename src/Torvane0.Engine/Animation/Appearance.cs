namespace Torvane0.Engine;

/// <summary>A component whose colour clips and tweens can change.</summary>
public interface ITinted
{
    Color Color { get; set; }
}

/// <summary>A component whose picture clips can change.</summary>
public interface ISpriteHolder
{
    Sprite? Sprite { get; set; }
}

/// <summary>Fading, the same for world sprites and for UI.</summary>
internal static class Appearance
{
    public static Component FaderOf(Node node) => (Component?)node.GetComponent<SpriteRenderer>() ?? node.GetOrAddComponent<CanvasGroup>();

    public static void SetAlpha(Component fader, float alpha)
    {
        if (fader is ITinted tinted)
            tinted.Color = tinted.Color.WithAlpha(Maths.Clamp01(alpha));
        else
            ((CanvasGroup)fader).Alpha = Maths.Clamp01(alpha);
    }
}
