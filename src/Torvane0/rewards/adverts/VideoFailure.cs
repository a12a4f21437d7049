namespace Torvane0.Rewards;

/// <summary>What the player is told when a rewarded video could not be watched.</summary>
public static class VideoFailure
{
    public const string Text = "広告の視聴に失敗しました";

    public static void Report() => GlobalEventDispatcher.Invoke(DispatchEventType.ShowMessagePopup, "", Text);

    /// <summary>The same message with a mark, by which support tells a second cause of failure from the first.</summary>
    public static void ReportMarked() => GlobalEventDispatcher.Invoke(DispatchEventType.ShowMessagePopup, "", "広告の視聴に失敗しました -1");
}
