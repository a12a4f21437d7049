/*
 * Shows a skin's thumbnail as two bobbing figures and switches the video canvas off meanwhile. The
 * screen sets Data, the subscription made in OnStart calls Refresh, and the loaded sprite reaches
 * the figures through the Data of each LoginBonusBgImage.
 */
namespace Torvane0.Outgame;

public readonly record struct LoginBonusBgData(SkinEntity? Skin);

/// <summary>The bonus's skin on both sides of the stage, in place of a video.</summary>
public sealed class LoginBonusBg(Node videoCanvas) : Component
{
    private const float Apart = 196;

    public ReactiveProperty<LoginBonusBgData> Data { get; } = new();

    protected override Node Layout() => FullScreen(Figure(-Apart), Figure(Apart));

    protected override void OnStart() => Data.Subscribe(data => Refresh(data.Skin)).AddTo(this);

    private static Node Figure(float x)
    {
        var figure = Box(168, 168, Node.Create<LoginBonusBgImage>().Filling()).At(Anchor.Bottom, x, 40);
        // Mirrors the figure on the right: x = 196 gives a scale of -1, and x = -196 gives 1.
        figure.LocalScale = new Vector3(-Math.Sign(x), 1, 1);
        return figure.With(new Animator(Motion.Bob));
    }

    private void Refresh(SkinEntity? skin)
    {
        videoCanvas.Active = skin is null;
        SetActive(skin is not null);
        if (skin is not null)
            LoadImagesAsync(skin).Forget();
    }

    private async Task LoadImagesAsync(SkinEntity skin)
    {
        var picture = await Node.LoadAsync<Sprite>(SkinService.ThumbnailPath(skin));
        // Stops when Lifetime has ended during the load, before the images are touched.
        Lifetime.ThrowIfCancellationRequested();
        GetComponentsInChildren<LoginBonusBgImage>(includeInactive: true).ForEach(image => image.Data.Value = new(picture));
    }
}
