/*
 * Passes the sprite set on Data to its icon through a subscription made in OnStart, so
 * LoginBonusBg need not reach the image itself.
 */
namespace Torvane0.Outgame;

public readonly record struct LoginBonusBgImageData(Sprite? Texture);

/// <summary>One figure of a <see cref="LoginBonusBg"/>.</summary>
public sealed class LoginBonusBgImage : Component
{
    private Image _image = null!;

    public ReactiveProperty<LoginBonusBgImageData> Data { get; } = new();

    protected override Node Layout() => _image = Icon();

    protected override void OnStart() => Data.Subscribe(data => _image.Sprite = data.Texture).AddTo(this);
}
