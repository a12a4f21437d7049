/*
 * Draws one entry of the bonus list and passes its taps on. Setting Data reaches Refresh through
 * the subscription made in OnCreate, and RefreshAsync waits for the picture before it fills in the
 * gauge, the bonus and the tint. The cell does not decide what a tap means: it hands its current
 * data to Delegate, and without one the tap has no effect.
 */
namespace Torvane0.Gather;

/// <summary>A bonus skin or, with an <paramref name="AttackBlueId"/>, a bonus unit.</summary>
public readonly record struct GatherBonusCellData(
    int SkinId, int AttackBlueId, string ThumbPath, bool IsDisabled, int BonusRateValue, SkinGaugeData SkinGaugeData);

public interface IGatherBonusCellDelegate
{
    void GatherBonusCellTapped(GatherBonusCellData data);

    void GatherBonusCellDebugPlusButtonTapped(GatherBonusCellData data);
}

public static class Colors
{
    /// <summary>
    /// A light grey at about half opacity, 128 / 255 being roughly 0.5. It tints the picture of an
    /// entry whose IsDisabled is set.
    /// </summary>
    public static readonly Color Disabled = new(200 / 255f, 200 / 255f, 200 / 255f, 128 / 255f);
}

/// <summary>A card of the bonus list: the picture, its bonus and the copies owned.</summary>
[Prefab(PrefabsType.GatherBonusCell)]
public sealed class GatherBonusCell : Component
{
    public static readonly Vector2 Size = new(156, 204);

    private ImageRefresher _image = null!;
    private Button _button = null!;
    private SkinGauge _skinGauge = null!;
    private GatherBonusAppeal _bonusAppeal = null!;
    private Button _buttonDebug = null!;

    public ReactiveProperty<GatherBonusCellData> Data { get; } = new();

    public IGatherBonusCellDelegate? Delegate { get; set; }

    public BonusEventType BonusEventType
    {
        set => _bonusAppeal.BonusEventType = value;
    }

    /// <summary>
    /// Nobody awaits the task, so Lifetime is handed along to end it with the cell.
    /// </summary>
    public void Refresh(GatherBonusCellData data) => RefreshAsync(data, Lifetime).Forget();

    protected override Node Layout() => Box(
        Size.X, Size.Y,
        _button = Tappable(FullScreen(
            Sliced("UI/Kit/Card").Filling(),
            _image = Node.Create<ImageRefresher>().Sized(120).At(Anchor.Top, 0, -8),
            _bonusAppeal = Node.Create<GatherBonusAppeal>().At(Anchor.Bottom, 0, 52),
            _skinGauge = Node.Create<SkinGauge>().Wide(132).At(Anchor.Bottom, 0, 12))),
        _buttonDebug = IconButton("Plus", Tone.Rose, 48).At(Anchor.TopRight).Hidden());

    protected override void OnCreate()
    {
        _button.OnClick.RefreshListenerWithSE(() => Delegate?.GatherBonusCellTapped(Data.Value));
        _buttonDebug.OnClick.RefreshListenerWithSE(() =>
        {
            Delegate?.GatherBonusCellDebugPlusButtonTapped(Data.Value);
            // Reads Data again after the delegate has run, so a value the delegate has put there
            // is the one drawn.
            Refresh(Data.Value);
        });
        Data.Subscribe(Refresh).AddTo(this);
    }

    private async Task RefreshAsync(GatherBonusCellData data, CancellationToken cancellation)
    {
        await _image.RefreshAddressablesAsync(Node, data.ThumbPath);
        // Loading takes time, and the cell's lifetime may have ended meanwhile. Throwing here
        // keeps the lines below from writing to a cell that is gone.
        cancellation.ThrowIfCancellationRequested();
        _skinGauge.Data.Value = data.SkinGaugeData;
        _bonusAppeal.BonusRateValue = data.BonusRateValue;
        _image.Image.Color = data.IsDisabled ? Colors.Disabled : Color.White;
        _buttonDebug.SetActive(!ApplicationExtension.IsPrd);
    }
}
