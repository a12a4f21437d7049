/*
 * Turns a matching error into a code the player can quote: Tell sends it to analytics, then shows
 * an alert ending in that code.
 */
namespace Torvane0.Online;

/// <summary>How the lobby reports why it gave up.</summary>
public static class ErrorTypeMatchingExtension
{
    /// <summary>
    /// Value 3 gives "203" and 12 gives "212".
    /// </summary>
    public static string ErrorCode(this ErrorTypeMatching typeError) => $"2{(int)typeError:00}";

    public static void SendAnalyticsEvent(this ErrorTypeMatching typeError) => AnalyticsService.SendMatchingError(typeError);

    public static void Tell(this ErrorTypeMatching typeError)
    {
        typeError.SendAnalyticsEvent();
        PopupCommon.ShowAlertPop(GlobalWord.ServerErrorTitleDefault, $"{GlobalWord.FailNetworkConnectWord} -{typeError.ErrorCode()}");
    }
}
