/*
 * Staggers the rows of a grid as they appear and disappear. Setup fills the list, makes the rows
 * transparent and starts Show without waiting for it, while Hide returns a task that the caller
 * can await. Both go through _cells, in opposite orders.
 */
using Fenmoor.Shared.UI;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

/// <summary>A selectable grid whose rows come in, and go out, one after another.</summary>
public abstract class SampleAnimationController<TData, TCellView, TRawCellView>
    : SelectableScrollGridListView.Controller<TData, TCellView, TRawCellView>
    where TData : class
    where TCellView : SampleAnimationCellView<TData, TRawCellView>, new()
    where TRawCellView : SampleAnimationRowCellView<TData, TRawCellView>, new()
{
    private readonly float _delayAnimationSecond = 0.02f;
    protected bool _isPlay = true;

    public override void Setup()
    {
        base.Setup();
        // The reload above has to come first, because it is what adds rows to _cells.
        _cells.ForEach(row => row.SetAlpha(_isPlay ? 0 : 1));
        if (_isPlay)
            Show(Lifetime).Forget();
    }

    /// <summary>Ends when the first row, which goes last, starts to go.</summary>
    public async Task Hide()
    {
        foreach (var row in Enumerable.Reverse(_cells.ToArray()))
        {
            await Wait.Seconds(_delayAnimationSecond, Lifetime);
            row.Hide();
        }
    }

    private async Task Show(CancellationToken cancellationToken)
    {
        _scroller.Interactable = false;
        await Task.WhenAll(_cells.Select(async (row, i) =>
        {
            // Row 0 starts after 0.02 s and row 4 after 0.1 s, all counted from the same moment.
            await Wait.Seconds((i + 1) * _delayAnimationSecond, cancellationToken);
            row.Show();
        }));
        _scroller.Interactable = true;
    }
}
