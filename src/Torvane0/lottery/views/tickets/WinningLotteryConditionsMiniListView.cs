namespace Torvane0.Lottery;

/// <summary>A row of small winning numbers, filled from the left.</summary>
public sealed class WinningLotteryConditionsMiniListView : Component
{
    private const int Capacity = 4;

    private WinningLotteryConditionsView[] _views = [];

    public bool IsFull => _views.All(view => view.IsShow);

    /// <summary>Uncovers the first view that has not been shown; null when the row is full.</summary>
    public WinningLotteryConditionsView? Next()
    {
        var next = Array.Find(_views, view => !view.IsShow);
        if (next is null)
            LogHelper.LogError("表示できるViewがありません");
        next?.SetActive(true);
        return next;
    }

    protected override Node Layout()
    {
        _views = [.. Enumerable.Range(0, Capacity).Select(_ => Node.Create(new WinningLotteryConditionsView(128)).Hidden())];
        return Row([.. _views.Select(view => view.Node)]).Gap(6);
    }
}
