namespace Torvane0.Utils.UiUtil;

/// <summary>A button's taps as a stream that ignores double taps.</summary>
public static class UnityUIComponentExtensions
{
    /// <summary>Plays the tap sound for a button's node; set at launch.</summary>
    public static Action<Node>? OnPlaySE { get; set; }

    /// <summary>Replaces the button's earlier wiring. Every tap sounds; only the first in <paramref name="throttle"/> ms passes.</summary>
    public static Observable<Unit> OnClickAsObservableWithSE(this Button button, int throttle = 500)
    {
        button.OnClick.RemoveAllListeners();
        button.OnClick.AddListener(() => OnPlaySE?.Invoke(button.Node));
        return button.OnClick.AsObservable().TakeUntil(button.Lifetime).ThrottleFirst(TimeSpan.FromMilliseconds(throttle), Time.Unscaled);
    }
}
