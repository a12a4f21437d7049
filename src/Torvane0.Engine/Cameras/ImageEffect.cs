namespace Torvane0.Engine;

/// <summary>Redraws the picture of the camera on its node through a material. Overlays are drawn afterwards, untouched.</summary>
public abstract class ImageEffect : Component
{
    /// <summary>
    /// Called for every drawn frame; the material finds the camera's picture in <c>_MainTex</c>. <see cref="DrawList.Grab"/> keeps a
    /// copy of that picture for later frames.
    /// </summary>
    protected internal abstract Material Prepare(DrawList list);
}
