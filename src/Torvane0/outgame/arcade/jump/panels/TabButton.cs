/*
 * Draws one tab and reports taps to its Delegate together with the tab's current Data. The tab
 * never selects itself: the owner sets Data on all its tabs, and Refresh follows.
 */
namespace Torvane0.Jump;

public readonly record struct TabButtonData(int Index, bool IsSelected);

public interface ITabButtonDelegate
{
    void TabButtonClicked(TabButtonData data);
}

/// <summary>A tab that is underlined while it is selected.</summary>
public sealed class TabButton(string title) : Component
{
    private Button _button = null!;
    private Label _text = null!;
    private Image _imageLine = null!;

    public ITabButtonDelegate? Delegate { get; set; }

    public ReactiveProperty<TabButtonData> Data { get; } = new();

    protected override Node Layout() => _button = Tappable(Box(
        244, Theme.TouchSize,
        Sliced("UI/Kit/Well").Filling(),
        _text = Outlined(title).At(Anchor.Center, 0, 3),
        _imageLine = Block(Theme.Amber).Sized(196, 6).At(Anchor.Bottom, 0, 6)));

    protected override void OnCreate()
    {
        // Data is read at the moment of the tap, so the delegate gets the index the owner set
        // last.
        _button.OnClick.RefreshListenerWithSE(() => Delegate?.TabButtonClicked(Data.Value));
        Data.Subscribe(Refresh).AddTo(this);
    }

    private void Refresh(TabButtonData data)
    {
        // The selected tab takes no taps, so it is not reported again.
        _button.Interactable = !data.IsSelected;
        _text.Color = data.IsSelected ? Theme.Cream : Theme.Muted;
        _imageLine.SetActive(data.IsSelected);
    }
}
