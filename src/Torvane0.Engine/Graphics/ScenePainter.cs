/*
 * Paints a frame by running one pass for each camera, with its image effects straight after, and
 * the overlays last. A pass sorts the active renderers into three queues, then flushes the solid
 * ones before the others. The queues and the list are kept between frames, so a painted list must
 * be used before the next call.
 */
namespace Torvane0.Engine;

/// <summary>Turns the scene into a <see cref="DrawList"/>: each camera by depth, then the overlays.</summary>
public sealed class ScenePainter(int texturesPerBatch = DrawBatch.MaxTextures)
{
    private readonly DrawList _list = new() { TexturesPerBatch = texturesPerBatch };
    private readonly RenderQueue _solids = new();
    private readonly RenderQueue _sorted = new();
    private readonly RenderQueue _overlays = new();
    private readonly Texture _effectSource = Texture.RenderTarget("Camera picture");

    /// <summary>The list is reused by the next call.</summary>
    public DrawList Paint()
    {
        _list.Clear();
        var cameras = Camera.ByDepth();
        // With no camera, world renderers are skipped, but those in screen units still draw, on
        // the black that Clear has set.
        if (cameras.IsEmpty)
            PaintPass(null, isTopmost: true);
        else
            _list.Background = cameras[0].Background;

        bool isDepthUsed = false;
        foreach (var camera in cameras)
        {
            // Solids of an earlier camera must not hide what this one sees. Nothing is cleared
            // when the previous pass drew none.
            if (isDepthUsed)
                _list.ClearDepth();
            isDepthUsed = PaintPass(camera, camera == cameras[^1]);
            ApplyEffects(camera);
        }
        _overlays.Flush(_list, null, DepthMode.Off);
        return _list;
    }

    /// <returns>Whether anything solid was drawn.</returns>
    private bool PaintPass(Camera? camera, bool isTopmost)
    {
        var view = camera?.View;
        foreach (var renderer in Renderer.All)
        {
            var space = renderer.Space;
            if (space != DrawSpace.World)
            {
                // Added in one pass only, or they would be drawn again for every camera. The
                // overlays wait in their queue until all effects are done.
                if (isTopmost)
                    (space == DrawSpace.Overlay ? _overlays : _sorted).Add(renderer, renderer.Node.Position.Z, isInWorld: false);
            }
            else if (view is not null && camera!.Draws(renderer) && renderer.IsSeenFrom(view))
            {
                (renderer.IsSolid ? _solids : _sorted).Add(renderer, view.DistanceTo(renderer.Foot), isInWorld: true);
            }
        }

        // Read before the flush, which empties the queue. Without solids there is no depth to test
        // against.
        bool hasSolids = !_solids.IsEmpty;
        _solids.Flush(_list, view, DepthMode.Write);
        _sorted.Flush(_list, view, hasSolids ? DepthMode.Test : DepthMode.Off);
        return hasSolids;
    }

    private void ApplyEffects(Camera camera)
    {
        var components = camera.Node.Components;
        for (int i = 0; i < components.Count; i++)
        {
            if (components[i] is not ImageEffect { IsActiveAndEnabled: true } effect)
                continue;
            _list.SetView(null);
            _list.Transform = Matrix4x4.Identity;
            // Each effect redraws a fresh copy of the picture so far, so it builds on the effects
            // before it and on the cameras below.
            _list.Grab(_effectSource);
            _list.Material = effect.Prepare(_list);
            _list.Quad(_effectSource, Screen.SafeArea, UvRect.Whole, Color.White);
        }
    }
}
