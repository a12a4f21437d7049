/*
 * Turns the PageControlData published on Data into a row of dots, one PageControlCell for each
 * page.
 */
namespace Torvane0.UI;

/// <summary>The dots under a paged view.</summary>
public sealed class PageControl : Component
{
    public ReactiveProperty<PageControlData> Data { get; } = new();

    public void Refresh(PageControlData data)
    {
        SetActive(data.PageControlCellDatas is { Length: > 0 });
        if (data.PageControlCellDatas is not { Length: > 0 } pages)
            return;

        foreach (var (i, cell) in Node.FitCells<PageControlCell, PageControlCellData>(PrefabsType.PageControlCell, pages).Index())
        {
            // CurrentIndex alone decides which dot is on; the IsOn that the page came with is
            // overwritten.
            cell.Data.OnNext(pages[i] with { IsOn = i == data.CurrentIndex });
            if (Node.Size.Y > 0)
                cell.Sized(Node.Size.Y);
        }
    }

    protected override Node Layout() => Row().Gap(4).Tall(32);

    /// <summary>
    /// The subscription gets the current value at once; the default has a null array, so a row
    /// without data starts hidden.
    /// </summary>
    protected override void OnStart() => Data.Subscribe(Refresh).AddTo(this);
}

public readonly record struct PageControlData(int CurrentIndex, PageControlCellData[]? PageControlCellDatas);
