/*
 * Chooses by platform how to ask for a review: the device's own request on Android, nothing on
 * iOS, and otherwise the game's dialog. Each path passes onComplete on or runs it.
 */
namespace Torvane0.Database.Service;

/// <summary>Asks the player for a store review.</summary>
public static class RatingService
{
    public static void Show(Action? onComplete)
    {
        if (ApplicationExtension.IsAndroid && !ApplicationExtension.IsEditor)
            RequestAsync(onComplete).Forget();
        else if (ApplicationExtension.Is_iOS)
            onComplete?.Invoke();
        else
            ShowReview(onComplete);
    }

    public static void ShowReview(Action? onComplete = null) => PopupCommon.ShowReview(onComplete);

    private static async Task RequestAsync(Action? onComplete)
    {
        try
        {
            await Device.Review.RequestAsync();
        }
        finally
        {
            // Runs even when the request throws, so a caller that goes on from onComplete is not
            // held up.
            onComplete?.Invoke();
        }
    }
}
