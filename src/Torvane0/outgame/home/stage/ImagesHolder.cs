namespace Torvane0.Outgame;

/// <summary>A figure that marks time on the spot: standing, one step, standing, the other step.</summary>
public sealed class ImagesHolder(float width, float height, float stepSeconds) : Component
{
    private static readonly int[] Cycle = [0, 1, 0, 2];

    private Image _image = null!;
    private Sprite[] _frames = [];

    /// <summary>A sheet with no usable frames leaves the figure as it was.</summary>
    public void Refresh(Sprite[] sprites)
    {
        if (sprites.Length > 0)
            _frames = sprites;
        OnUpdate();
    }

    protected override Node Layout() => _image = Picture(null, width, height);

    protected override void OnUpdate()
    {
        if (_frames.Length > 0)
            _image.Sprite = _frames[Cycle[(int)(Time.Now / stepSeconds) % Cycle.Length] % _frames.Length];
    }
}
