namespace Torvane0.Utils.UiUtil;

/// <summary>Keeps a double tap from acting twice.</summary>
public static class UnityUIComponentExtensions
{
    private const float SecondTapSeconds = 0.5f;

    /// <summary>Plays the tap sound for a button's node; set at launch.</summary>
    public static Action<Node>? OnPlaySE { get; set; }

    /// <summary>Replaces the button's earlier wiring. Every tap sounds; only the first in <paramref name="throttle"/> ms passes.</summary>
    public static Observable<Unit> OnClickAsObservableWithSE(this Button button, int throttle = 500)
    {
        button.OnClick.RemoveAllListeners();
        button.OnClick.AddListener(() => OnPlaySE?.Invoke(button.Node));
        return button.OnClick.AsObservable().TakeUntil(button.Lifetime).ThrottleFirst(TimeSpan.FromMilliseconds(throttle), Time.Unscaled);
    }

    /// <summary>For a view whose buttons come up where others were: a quick second tap was meant for those.</summary>
    public static void IgnoreSecondTap(this Component view) => CoverAsync(view).Forget();

    private static async Task CoverAsync(Component view)
    {
        var cover = Blocker(Color.Clear).Node;
        view.Node.Add(cover);
        await Wait.Seconds(SecondTapSeconds, view.Lifetime);
        cover.Destroy();
    }
}
