namespace Torvane0.Outgame;

public readonly record struct HomeQuizBannerImageData(Texture? Texture);

/// <summary>The picture on the home screen's quiz button; nothing shows until it has one.</summary>
public sealed class HomeQuizBannerImage : Component
{
    private Image _image = null!;

    public ReactiveProperty<HomeQuizBannerImageData> Data { get; } = new();

    protected override Node Layout() => _image = Sliced(null);

    protected override void OnStart() => Data.Subscribe(data =>
    {
        _image.Enabled = data.Texture is not null;
        _image.SetTexture(data.Texture);
    }).AddTo(this);
}
