/*
 * Draws one stage as a button and reports a tap with the stage it shows. Refresh stores the data
 * and switches every layer of the button from it, so a cell can be reused for another stage
 * without being rebuilt.
 */
namespace Torvane0.Run.Outgame;

/// <summary>The button of one stage. A locked one takes no tap.</summary>
public sealed class RunStageButtonCell : Component
{
    private Button _button = null!;
    private Image _imageNormal = null!, _imageHard = null!, _imageNoti = null!, _imageCompleted = null!;
    private Node _imageShadow = null!;
    private Label _text = null!;
    private RunMapData _data;

    public Action<RunMapData>? OnClickCB { get; set; }

    public void Refresh(RunMapData data)
    {
        _data = data;
        // Only the button is hidden for data that is not valid; the box around it stays in the
        // row.
        _button.SetActive(data.IsValid);
        _button.Interactable = !data.HasLocked;
        _imageNormal.SetActive(data.Mode == RunSelectMode.Normal);
        _imageHard.SetActive(data.Mode == RunSelectMode.Hard);
        _text.Text = $"{data.Index:00}";
        _imageShadow.Active = data.HasLocked;
        _imageNoti.SetActive(data.HasBadged);
        _imageCompleted.SetActive(data.HasCompleted);
    }

    protected override Node Layout() => Box(88, 87, _button = Tappable(Box(
        84, 76,
        _imageNormal = Sliced($"UI/Button/{Tone.Teal}").Filling(),
        _imageHard = Sliced($"UI/Button/{Tone.Rose}").Filling(),
        _text = Outlined(size: Theme.TextTitle).At(Anchor.Center),
        _imageShadow = Cover().Holding(Icon("Lock", 32).At(Anchor.BottomRight, 2, -2)),
        _imageNoti = Badge().At(Anchor.TopRight, 4, 4),
        _imageCompleted = Icon("Icons/Menu/Crown", 36).At(Anchor.TopLeft, -6, 8))).At(Anchor.Bottom));

    /// <summary>
    /// The handler reads _data and OnClickCB at the moment of the tap, so it is set once and still
    /// reports the latest stage.
    /// </summary>
    protected override void OnCreate() => _button.OnClick.RefreshListenerWithSE(() => OnClickCB?.Invoke(_data));
}
