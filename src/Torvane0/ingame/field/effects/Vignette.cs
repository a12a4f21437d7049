namespace Torvane0.Ingame;

/// <summary>The night closing in on the edges of the view: over the field, under the HUD.</summary>
public sealed class Vignette : Renderer
{
    private const int AboveTheField = 25000;

    private readonly Sprite _shade = Art.Sprite("Tiles/Vignette");

    public Vignette() => SortingOrder = AboveTheField;

    public override DrawSpace Space => DrawSpace.Camera;

    public override void Draw(DrawList list)
    {
        list.Transform = Matrix4x4.Identity;
        list.Quad(_shade.Texture, Screen.SafeArea, _shade.SeamlessUv, Color.White);
    }
}
