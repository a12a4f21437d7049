/*
 * Each late update sizes and places the thumb from the view's lengths and progress, then fades it
 * toward its resting alpha unless the offset has changed since the last update.
 */
namespace Torvane0.UI;

/// <summary>The thin mark that shows how far a list has scrolled; bright while it moves.</summary>
public sealed class ScrollLook(ScrollView view, Image thumb) : Component
{
    private const float ShortestThumb = 48;
    private const float RestingAlpha = 0.3f;

    private float _offset;

    protected override void OnLateUpdate()
    {
        thumb.Enabled = view.MaxOffset > 1;
        if (!thumb.Enabled)
            return;

        // A view 600 long with 600 left to scroll gets 600 * 600 / 1200 = 300; longer lists stop
        // shrinking it at 48.
        var length = Math.Max(view.ViewLength * view.ViewLength / (view.ViewLength + view.MaxOffset), ShortestThumb);
        thumb.Node.SizeDelta = thumb.Node.SizeDelta with { Y = length };
        thumb.Node.AnchoredPosition = thumb.Node.AnchoredPosition with { Y = (length - view.ViewLength) * view.Progress };
        thumb.Color = Theme.Muted.WithAlpha(view.Offset == _offset ? Motion.Approach(thumb.Color.A, RestingAlpha, 0.08f) : 0.9f);
        _offset = view.Offset;
    }
}
