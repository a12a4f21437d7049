/*
 * A row of tabs of which one index is selected. A tap on a cell writes the new index into Data,
 * the subscription made in OnCreate pushes fresh data to the cells, and the Delegate is told last.
 */
namespace Torvane0.UI;

public enum ToggleButtonCellManagerType
{
    PayType = 0,
    GuaranteeType = 1,
}

public readonly record struct ToggleButtonCellManagerData(
    ToggleButtonCellManagerType Type, string[]? Titles = null, int SelectedIndex = 0, bool CanShow = false);

public interface IToggleButtonCellManagerDelegate
{
    void ToggleButtonCellManagerValueChanged(ToggleButtonCellManagerData managerData, ToggleButtonCellData cellData);
}

/// <summary>A bar of tabs, one for each label. A title in its data takes the place of a label.</summary>
public sealed class ToggleButtonCellManager(ToggleButtonCellManagerType type, string[] labels) : Component, IToggleButtonCellDelegate
{
    private ToggleButtonCell[] _cells = [];

    public ReactiveProperty<ToggleButtonCellManagerData> Data { get; } = new(new(type));

    public IToggleButtonCellManagerDelegate? Delegate { get; set; }

    public void Refresh(ToggleButtonCellManagerData data)
    {
        // The selected index gets IsOn false, so with SelectedIndex 1 of three tabs only 0 and 2
        // can be tapped. If Titles is null or too short, the cells beyond it get null and show
        // their labels.
        foreach (var (i, cell) in _cells.Index())
            cell.Data.Value = new(i, data.Titles?.ElementAtOrDefault(i), IsOn: i != data.SelectedIndex);
        SetActive(data.CanShow);
    }

    public void ToggleButtonCellTapped(ToggleButtonCellData data)
    {
        // Stored before the delegate is called, so the manager data that it receives already holds
        // the new index.
        Data.Value = Data.Value with { SelectedIndex = data.Index };
        Delegate?.ToggleButtonCellManagerValueChanged(Data.Value, data);
    }

    protected override Node Layout() =>
        Row([.. _cells = Array.ConvertAll(labels, label => Node.Create(new ToggleButtonCell(label) { Delegate = this }))]).Gap(8);

    protected override void OnCreate() => Data.Subscribe(Refresh).AddTo(this);
}
