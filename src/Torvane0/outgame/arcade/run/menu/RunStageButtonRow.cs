/*
 * Builds its stage cells once and refills them whenever Show receives another row.
 */
namespace Torvane0.Run.Outgame;

/// <summary>A row of the run menu's stages.</summary>
public sealed class RunStageButtonRow : ListCell
{
    private const int Places = 5;

    private RunStageButtonCell[] _cells = [];

    public void Show(RunMapRowData row, Action<RunMapData> onTap)
    {
        foreach (var (place, cell) in _cells.Index())
        {
            cell.OnClickCB = onTap;
            // A row of three stages gives the last two places default data, which overwrites
            // whatever those cells showed before.
            cell.Refresh(row.Datas.ElementAtOrDefault(place));
        }
    }

    protected override Node Layout()
    {
        _cells = [.. Enumerable.Range(0, Places).Select(_ => Node.Create<RunStageButtonCell>())];
        return Row([.. _cells]).Gap(12);
    }
}
