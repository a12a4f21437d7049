/*
 * Covers the screen with a test card whose button stays locked during a countdown of 10 seconds,
 * or 1 in the editor. OnCreate starts CountDownAsync, which unlocks the button at the end and
 * joins OnHide to the closing of the card.
 */
namespace Torvane0.Rewards;

/// <summary>A test advert: a countdown, and then a button that closes it.</summary>
public class DummyRewardAd : Component
{
    public Button OkButton { get; private set; } = null!;
    public Label Description { get; private set; } = null!;
    public Action? OnHide { get; set; }

    protected override Node Layout() => HouseAdvert.Overlay(
        Backdrop(),
        Column(Heading("テスト広告"), Description = GoldText(), OkButton = QuietButton()).At(Anchor.Center));

    protected override void OnCreate() => CountDownAsync().Forget();

    private async Task CountDownAsync()
    {
        OkButton.Interactable = false;
        for (var count = ApplicationExtension.IsEditor ? 1 : 10; count > 0; count--)
        {
            Description.Text = $"{count}";
            await Wait.UnscaledSeconds(1, Lifetime);
        }

        Description.SetActive(false);
        OkButton.Interactable = true;
        // OnHide is read only now, so it must be set before the count ends. It runs ahead of the
        // destroy, and a null one leaves just the destroy.
        OkButton.OnClick.RefreshListenerWithSE(OnHide + (() => Node.Destroy()));
    }
}
