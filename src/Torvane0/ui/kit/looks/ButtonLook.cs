/*
 * Polls the button late in each frame, repaints only when the tone changes, and eases the shine
 * and the sinking towards their targets.
 */
namespace Torvane0.UI;

/// <summary>A raised button: it sinks when pressed, lightens under the pointer and turns grey when switched off.</summary>
public sealed class ButtonLook(Button button, Image lip, Image face, Image shine) : Component
{
    /// <summary>How far the face stands above the lip.</summary>
    public const float Depth = 8;

    private const float Travel = 6;
    private const float HoverLight = 0.16f;

    /// <summary>
    /// Needs an entry for every Tone, or Paint throws on the lookup.
    /// </summary>
    private static readonly Dictionary<Tone, Color> Lips = new()
    {
        [Tone.Amber] = Color.Hex(0xc96a10),
        [Tone.Teal] = Color.Hex(0x137d72),
        [Tone.Violet] = Color.Hex(0x353077),
        [Tone.Rose] = Color.Hex(0xa82846),
        [Tone.Flame] = Color.Hex(0x225cb0),
        [Tone.Grey] = Color.Hex(0x3b394f),
    };

    /// <summary>
    /// Null until the first paint, so that one always sets the sprite and lip colour.
    /// </summary>
    private Tone? _painted;
    private float _sunk;

    public Tone Tone { get; set; }

    /// <summary>Turns grey although it still answers taps.</summary>
    public bool IsOff { get; set; }

    protected override void OnEnable() => Paint();

    protected override void OnLateUpdate()
    {
        Paint();
        var light = button is { IsHovered: true, IsPressed: false, Interactable: true } ? HoverLight : 0;
        shine.Color = Color.White.WithAlpha(Motion.Approach(shine.Color.A, light));
        Sink(Motion.Approach(_sunk, button.IsPressed ? Travel : 0, 0.6f));
    }

    private void Paint()
    {
        var tone = button.Interactable && !IsOff ? Tone : Tone.Grey;
        if (tone != _painted)
            (_painted, face.Sprite, lip.Color) = (tone, Art.Sprite($"UI/Button/{tone}"), Lips[tone]);
    }

    private void Sink(float sunk)
    {
        // Approach lands exactly on its target, so a button at rest stops here and its layout is
        // left alone. At first _sunk is 0, so the resting offsets and padding are not set here
        // before a press.
        if (sunk == _sunk)
            return;

        _sunk = sunk;
        face.Node.SetOffsets(new Vector2(0, Depth - sunk), new Vector2(0, -sunk));
        lip.Fill = ImageFill.FromBottom;
        lip.FillAmount = 1 - sunk / Node.Size.Y;
        var row = GetComponent<RowLayout>()!;
        // Top and bottom always add up to Depth, so the content moves down with the face while the
        // button keeps its height: sunk by 6, they are 6 and 2.
        row.Padding = row.Padding with { Top = sunk, Bottom = Depth - sunk };
    }
}
