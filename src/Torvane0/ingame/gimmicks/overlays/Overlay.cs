namespace Torvane0.Ingame;

/// <summary>What the widgets over the field share.</summary>
public static class Overlay
{
    public static readonly Clip Show = new Clip("Show", 0.16f, Ease.OutQuad).Alpha("", 0, 1)
        .Scale("", (0f, 0.8f), (0.16f, 1f, Ease.OutBack));
    public static readonly Clip Hide = new Clip("Hide", 0.14f, Ease.InQuad).Alpha("", 1, 0).Scale("", 1, 0.92f);

    /// <summary>Lets touches through to the pad beneath.</summary>
    public static Node Untouchable(this Node node) => node.With(new CanvasGroup { BlocksRaycasts = false });
}
