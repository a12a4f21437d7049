namespace Torvane0.Outgame.Popup;

/// <summary>A popup that can be awaited from opening to closing.</summary>
public abstract class BaseAsyncPopup<T> : BasePopup where T : BaseAsyncPopup<T>
{
    /// <summary>Never fails: cancelling closes the popup and ends the task.</summary>
    public static async Task ShowAsync(CancellationToken cancellationToken)
    {
        if (Open<T>() is { } popup && await popup.WaitForCloseAsync(cancellationToken).SuppressCancellation())
            popup.Hide();
    }
}
