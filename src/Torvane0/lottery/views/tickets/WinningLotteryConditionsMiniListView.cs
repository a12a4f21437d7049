namespace Fenmoor.SharedOutGame.Lottery.Scripts.View;

/// <summary>A row of small winning numbers, filled from the left.</summary>
public sealed class WinningLotteryConditionsMiniListView : Component
{
    private const int Capacity = 4;

    private WinningLotteryConditionsView[] _winningLotteryConditionsViews = [];

    public bool IsFull => _winningLotteryConditionsViews.All(view => view.IsShow);

    /// <summary>Uncovers the first view that has not been shown; null when the row is full.</summary>
    public WinningLotteryConditionsView? Next()
    {
        var next = Array.Find(_winningLotteryConditionsViews, view => !view.IsShow);
        if (next is null)
            LogHelper.LogError("表示できるViewがありません");
        next?.SetActive(true);
        return next;
    }

    protected override Node Layout()
    {
        _winningLotteryConditionsViews =
            [.. Enumerable.Range(0, Capacity).Select(_ => Node.Create(new WinningLotteryConditionsView(128)).Hidden())];
        return Row([.. _winningLotteryConditionsViews.Select(view => view.Node)]).Gap(6);
    }
}
