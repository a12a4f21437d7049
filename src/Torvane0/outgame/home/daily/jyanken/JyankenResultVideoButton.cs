/*
 * Offers a rewarded video and calls OnAdShown only when the video call returns true. The owner
 * sets NowRetryCount, which decides both the label and whether the button can be pressed.
 */
namespace Torvane0.Outgame;

/// <summary>Undoes a loss for a video, while retries are left.</summary>
public sealed class JyankenResultVideoButton : Component
{
    private Button _button = null!;

    public Action? OnAdShown { get; set; }

    public int NowRetryCount
    {
        set
        {
            // With a maximum of 3, a count of 2 offers one more retry and a count of 3 disables
            // the button.
            _button.Interactable = value < JyankenService.MaxRetryCount;
            _button.Label!.Text = "リトライする" + $"残り{JyankenService.MaxRetryCount - value}回".Yellow();
        }
    }

    protected override Node Layout() => _button = VideoButton("リトライする");

    protected override void OnCreate() => _button.OnClick.RefreshListenerWithSE(() => RetryAsync().Forget());

    private async Task RetryAsync()
    {
        _button.Interactable = false;
        if (await CommonLoading.I.WhileAsync(() => AnaLogType.EVW_Jyanken_Rertry.ShowRewardVideoAdAsync(Lifetime)))
            OnAdShown?.Invoke();
    }
}
