namespace Torvane0.Lottery;

public static class Const
{
    public static readonly Vector2Int DefaultUIResolution = new(Screen.Width, Screen.Height);
}

/// <summary>A blurred photograph of the screen, as a backdrop for what opens over it.</summary>
/// <param name="strength">How often the picture is halved, and doubled again, beyond the first time.</param>
public sealed class DualBlurScreenCapture(int strength = 2, bool isAutoStart = true) : Component
{
    private Image _blurRawImage = null!;

    public static Texture ApplyBlur(Texture src, int strength)
    {
        var size = Const.DefaultUIResolution;
        var picture = src.Softened(size.X / 2, size.Y / 2);
        for (var i = 0; i < strength; i++)
            picture = picture.Softened(picture.Width / 2, picture.Height / 2);
        for (var i = 0; i < strength; i++)
            picture = picture.Softened(picture.Width * 2, picture.Height * 2);

        // The last doubling is left to the drawing, which stretches the picture over the screen.
        return picture;
    }

    public async Task Show()
    {
        await Wait.EndOfFrame(Lifetime);
        using var screenshot = ScreenCapture.Take();
        var blurred = await Background.Run(() => ApplyBlur(screenshot, strength));
        Lifetime.ThrowIfCancellationRequested();
        _blurRawImage.Sprite = Sprite.Whole(blurred.AddTo(this));
    }

    protected override Node Layout() => _blurRawImage = Sliced(null).Filling();

    protected override void OnStart()
    {
        if (isAutoStart)
            Show().Forget();
    }
}
