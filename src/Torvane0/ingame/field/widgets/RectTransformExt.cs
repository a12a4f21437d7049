namespace Torvane0.Ingame;

/// <summary>Laying a piece of the HUD over its parent.</summary>
public static class RectTransformExt
{
    public static void FillParentFluid(this Node rect)
    {
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (Vector2.Zero, Vector2.One, new Vector2(0.5f));
        rect.SetOffsets(Vector2.Zero, Vector2.Zero);
        (rect.LocalRotation, rect.LocalScale) = (Vector3.Zero, Vector3.One);
    }
}
