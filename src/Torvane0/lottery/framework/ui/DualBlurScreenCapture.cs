namespace Fenmoor.SharedOutGame.Common.Scripts;

public static class Const
{
    public static readonly Vector2Int DefaultUIResolution = new(Screen.Width, Screen.Height);
}

/// <summary>A blurred photograph of the screen, as a backdrop for what opens over it.</summary>
/// <param name="strength">How often the picture is halved, and doubled again, beyond the first time.</param>
public sealed class DualBlurScreenCapture(int strength = 2, bool isAutoStart = true) : Component
{
    private static readonly int _renderTextureWidth = Const.DefaultUIResolution.X;
    private static readonly int _renderTextureHeight = Const.DefaultUIResolution.Y;

    private readonly bool _isAutoStart = isAutoStart;
    private Image _blurRawImage = null!;
    private Texture? _blurRenderTexture;

    public static Texture ApplyBlur(Texture src, int strength)
    {
        // The first and the last pass have most of the pixels and add little of the blur.
        var picture = src.Softened(_renderTextureWidth / 2, _renderTextureHeight / 2, isQuick: true);
        for (var i = 0; i < strength; i++)
            picture = picture.Softened(picture.Width / 2, picture.Height / 2);
        for (var i = 0; i < strength; i++)
            picture = picture.Softened(picture.Width * 2, picture.Height * 2, isQuick: i == strength - 1);

        // The last doubling is left to the drawing, which stretches the picture over the screen.
        return picture;
    }

    public async Task Show()
    {
        await Wait.EndOfFrame(Lifetime);
        using var screenshot = ScreenCapture.Take();
        var blurred = await Background.Run(() => ApplyBlur(screenshot, strength));
        Lifetime.ThrowIfCancellationRequested();
        _blurRenderTexture?.Dispose();
        _blurRawImage.Sprite = Sprite.Whole(_blurRenderTexture = blurred);
    }

    protected override Node Layout() => _blurRawImage = Sliced(null).Filling();

    protected override void OnStart()
    {
        if (_isAutoStart)
            Show().Forget();
    }

    protected override void OnDestroy() => _blurRenderTexture?.Dispose();
}
