/*
 * Publishes whether one steering half of the screen is held. Pointer events and JumpHud's key
 * handling both go through OnButtonDown and OnButtonUp, so JumpPlayer, which subscribes to Data,
 * needn't know the source.
 */
namespace Torvane0.Jump;

public enum ButtonLongTapType
{
    Left,
    Right,
}

public readonly record struct ButtonLongTapData(ButtonLongTapType ButtonType, bool isOn);

/// <summary>One half of the screen, which steers its way for as long as it is held.</summary>
public sealed class ButtonLongTap(ButtonLongTapType type) : Component
{
    private const float RestingAlpha = 0.55f;

    private PointerTrigger _surface = null!;
    private Image _arrow = null!;

    public ReactiveProperty<ButtonLongTapData> Data { get; } = new(new(type, false));

    public void OnButtonDown() => Data.Value = Data.Value with { isOn = true };

    public void OnButtonUp() => Data.Value = Data.Value with { isOn = false };

    /// <summary>
    /// The touch surface is a clear blocker over half the width and the full height; the arrow is
    /// only its visible hint.
    /// </summary>
    protected override Node Layout() => Blocker(Color.Clear).Named($"Steer{type}")
        .At(type == ButtonLongTapType.Left ? Anchor.Left : Anchor.Right).Sized(Screen.Width / 2, Screen.Height)
        .With(_surface = new PointerTrigger())
        .Holding(_arrow = Picture($"Outgame/Jump/Steer{type}", 144, 144).At(Anchor.Bottom, 0, 40));

    protected override void OnCreate()
    {
        _surface.Down.AddListener(_ => OnButtonDown());
        _surface.Up.AddListener(_ => OnButtonUp());
        // The arrow turns opaque while held, whether by finger or key.
        Data.Subscribe(data => _arrow.Color = Color.White.WithAlpha(data.isOn ? 1 : RestingAlpha)).AddTo(this);
    }
}
