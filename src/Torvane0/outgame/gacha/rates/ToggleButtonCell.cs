/*
 * A tab button that shows whatever is put in its Data and passes a tap, along with that same data,
 * to its Delegate, leaving it to the owner to decide which tab is selected.
 */
namespace Torvane0.UI;

/// <param name="IsOn">It can be tapped, which the selected tab cannot.</param>
public readonly record struct ToggleButtonCellData(int Index, string? Title, bool IsOn);

public interface IToggleButtonCellDelegate
{
    void ToggleButtonCellTapped(ToggleButtonCellData data);
}

/// <summary>One tab of a <see cref="ToggleButtonCellManager"/>.</summary>
public sealed class ToggleButtonCell(string label) : Component
{
    private Button _button = null!;

    public ReactiveProperty<ToggleButtonCellData> Data { get; } = new();

    public IToggleButtonCellDelegate? Delegate { get; set; }

    public void Refresh(ToggleButtonCellData data)
    {
        _button.Interactable = data.IsOn;
        // A null or empty title falls back to the label given at construction.
        _button.Label!.Text = string.IsNullOrEmpty(data.Title) ? label : data.Title;
    }

    protected override Node Layout() => _button = SmallButton(label, Tone.Violet).Wide(0).Growing();

    protected override void OnStart()
    {
        _button.OnClick.RefreshListenerWithSE(() => Delegate?.ToggleButtonCellTapped(Data.Value));
        Data.Subscribe(Refresh).AddTo(this);
    }
}
