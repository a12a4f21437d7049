/*
 * Draws one card of the high-low game from its data. The face lies beneath a back of the same
 * size, and Refresh sets the face and switches the back on or off.
 */
namespace Torvane0.Outgame;

/// <summary>A card from 1 to 10, or 0 for one that was never dealt.</summary>
public readonly record struct HighLowCardData(int CardNumber, bool IsOpen);

/// <summary>A card of the high-low game.</summary>
public sealed class HighLowCard : Component
{
    private const string FacePrefix = "Textures/Outgame/Gacha/highlow/HighLowCard/HLcard_";
    private const float Width = 240;
    private const float Height = 336;

    private Image _image = null!;
    private Node _maskObject = null!;

    public ReactiveProperty<HighLowCardData> Data { get; } = new();

    public static Image Back() => Picture("Textures/Outgame/Gacha/highlow/Back", Width, Height);

    protected override Node Layout() => _image = Picture(null, Width, Height).Holding(_maskObject = Back().At(Anchor.Center));

    protected override void OnStart() => Data.Subscribe(Refresh).AddTo(this);

    private void Refresh(HighLowCardData data)
    {
        // The number has two digits in the path, so card 7 loads HLcard_07. The face is set for a
        // closed card too, as the back covers it.
        _image.SetTextureByPath($"{FacePrefix}{data.CardNumber:00}");
        _maskObject.Active = !data.IsOpen;
    }
}
