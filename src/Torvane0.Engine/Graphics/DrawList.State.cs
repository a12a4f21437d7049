namespace Torvane0.Engine;

partial class DrawList
{
    // Depth is flattened, so that nothing on a canvas is cut off by its z.
    private static readonly Matrix4x4 ScreenProjection =
        Matrix4x4.CreateScale(2f / Screen.Width, 2f / Screen.Height, 0) * Matrix4x4.CreateTranslation(-1, -1, 0);

    private readonly Stack<Rect> _clips = new();
    private readonly Stack<DrawMask?> _masks = new();

    /// <summary>The look of the quads given from now on; none for the standard one.</summary>
    public Material? Material
    {
        get => _state.Material;
        set
        {
            _stateChanged |= value != _state.Material;
            _state.Material = value;
        }
    }

    /// <summary>The part of the screen that can still be drawn on, in screen units.</summary>
    public Rect Clip => _state.Clip;

    /// <summary>The view of the world that is being drawn; none in screen space.</summary>
    public CameraView? View { get; private set; }

    /// <summary>Keeps drawing inside the box that the rectangle covers on screen, and inside every clip pushed before.</summary>
    public void PushClip(Rect rect)
    {
        var toClip = Transform * _state.ViewProjection;
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        for (var corner = 0; corner < 4; corner++)
        {
            var point = Vector4.Transform(new Vector2(rect.X + corner % 2 * rect.Width, rect.Y + corner / 2 * rect.Height), toClip);
            var onScreen = (new Vector2(point.X, point.Y) / point.W + Vector2.One) / 2 * Screen.Size;
            (min, max) = (Vector2.Min(min, onScreen), Vector2.Max(max, onScreen));
        }
        _clips.Push(_state.Clip);
        _state.Clip = _state.Clip.Intersect(Rect.FromCorners(min, max));
        _stateChanged = true;
    }

    public void PopClip()
    {
        _state.Clip = _clips.Pop();
        _stateChanged = true;
    }

    /// <summary>
    /// Shows what follows only through the sprite's alpha or, inverted, only outside it. The innermost mask alone applies.
    /// </summary>
    public void PushMask(Sprite sprite, Rect rect, bool invert = false)
    {
        var fromUnit = Matrix4x4.CreateScale(rect.Width, rect.Height, 1) * Matrix4x4.CreateTranslation(rect.X, rect.Y, 0) * Transform;

        // A flat object's z scale may be anything, even 0; a mask that has no area contains no point.
        (fromUnit.M31, fromUnit.M32, fromUnit.M33) = (0, 0, 1);
        if (!Matrix4x4.Invert(fromUnit, out var toUnit))
            toUnit = Matrix4x4.CreateScale(0) * Matrix4x4.CreateTranslation(-1, -1, 0);
        _masks.Push(_state.Mask);
        _state.Mask = new DrawMask(sprite, toUnit, invert);
        _stateChanged = true;
    }

    public void PopMask()
    {
        _state.Mask = _masks.Pop();
        _stateChanged = true;
    }

    /// <summary>Draws through a camera from now on, or in screen units when there is none.</summary>
    internal void SetView(CameraView? view, DepthMode depth = DepthMode.Off)
    {
        if (view == View && depth == _state.Depth)
            return;
        View = view;
        _state.ViewProjection = view?.ViewProjection ?? ScreenProjection;
        _state.Depth = depth;
        _stateChanged = true;
    }
}
