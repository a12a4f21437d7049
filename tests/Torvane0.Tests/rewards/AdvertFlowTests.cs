/*
 * Plays rewarded videos and interstitials through the house advert and checks what each ending
 * does to the reward, the sound and the loading cover. Most tests call StartAdverts first, since a
 * video can be shown only once one is in stock. Time is stepped by the test, so the time-out that
 * ends a video nobody reports on can be reached without real waiting.
 */
namespace Torvane0.Tests;

public sealed class AdvertFlowTests : RewardFlowTest
{
    private const string BonusButton = "報酬獲得2倍!";

    private static bool IsMuted => GAM.I!.SeVolume == 0;

    [Fact]
    public void TheBonusIsPaidOnlyForAVideoWatchedToItsEnd()
    {
        StartAdverts();
        var coins = Player.Coin;
        var thumbnail = Node.Create<RewardThumbnail>(Canvas.Create("Test"));
        thumbnail.InitWithModeAndParam(RewardType.Coin, 100, RewardThumbMode.GetRewardWithVideoBonusMultiply, 2);
        thumbnail.RefreshState(StateRewardThumb.ReadyToReceive);
        Tap(thumbnail);

        TapAndSettle(BonusButton);
        CloseTheVideo();
        // Closing early pays the plain 100 coins without the bonus, and must also bring back the
        // sound and lift the loading cover.
        Assert.Equal((coins + 100, false, false), (Player.Coin, IsMuted, CommonLoading.I.IsShown));

        // The first video's time-out falls within the second, which must stay muted.
        Run(Wait.Seconds(42));
        Tap(BonusButton);
        Run(Wait.Seconds(4));
        Assert.True(IsMuted && Scene.Find<HouseAdvert>() is not null);
        Run(Wait.Seconds(50));
        // The message names the whole 200, that is 100 times 2, yet the balance ends 200 above the
        // start and not 300: the 100 paid after the first video is part of it.
        Assert.Contains("青銭を 200枚 獲得しました", Texts);
        Assert.False(IsMuted || CommonLoading.I.IsShown);
        Reload();
        Assert.Equal(coins + 200, Player.Coin);
    }

    [Fact]
    public void AFlowThatWaitsOnAVideoGoesOnWhenItIsClosedEarly()
    {
        StartAdverts();
        var watching = AnaLogType.EVW_LackCost.ShowRewardVideoAdAsync();
        CloseTheVideo();
        Assert.False(Run(watching, seconds: 1));

        var ends = 0;
        PopupSpecialChanceWolf.Create(() => ends++);
        TapAndSettle("動画視聴");
        CloseTheVideo();
        Assert.Equal(1, ends);
        // Fifty seconds take the closed video past its time-out, which must not run the callback
        // again.
        Run(Wait.Seconds(50));
        Assert.Equal(1, ends);
    }

    [Fact]
    public void AVideoKeptOpenLongEnoughPaysAtTheTimeOutWithoutAReport()
    {
        // This video's task never completes, so the time-out alone can finish the request, and it
        // has to do so within 46 seconds.
        Device.Adverts = new InstantAdverts(_ => new TaskCompletionSource<bool>().Task);
        StartAdverts();
        Assert.True(Run(AnaLogType.EVW_LackCost.ShowRewardVideoAdAsync(), seconds: 46));
        Assert.False(IsMuted || CommonLoading.I.IsShown);
    }

    [Fact]
    public void WithoutAVideoAnInterstitialEarnsTheRewardAndWithNeitherItFails()
    {
        Assert.False(Run(AnaLogType.EVW_LackCost.ShowRewardVideoAdAsync()));
        Assert.False(IsMuted);

        StartAdverts();
        // Showing the stocked video directly uses it up, so the request below has to fall back to
        // an interstitial.
        AdService.MaxRewarded!.Show();
        Assert.True(Run(AnaLogType.EVW_LackCost.ShowRewardVideoAdAsync(), seconds: 1));
        Assert.Equal(StateReadyToShowInterstitial.Normal, AdService.StateReadyToShowInterstitial);
    }

    [Fact]
    public void AnInterstitialThatTheSkipPassHoldsBackIsNoLongerDue()
    {
        StartAdverts();
        Run(AttackAdSkipService.I.InitAsync());
        PlayerDatas.ApplyReward((int)RewardType.AttackAdSkipPass, 10);
        AttackFlagService.I.Data.Value = new() { IsNow = true };

        Assert.Equal(ResultTypeInterstitial.SuccessSkipAdSkipPass, ShowDue());
        Assert.Equal(StateReadyToShowInterstitial.Normal, AdService.StateReadyToShowInterstitial);
        Run(Wait.Seconds(12));
        Assert.Equal(ResultTypeInterstitial.Success, ShowDue());
        // Called without ShowDue, so nothing has made an interstitial due again since the last one
        // was shown.
        Assert.Equal(ResultTypeInterstitial.ErrorShouldShowInterstitial, Run(DummyInterstitialAd.ShowInterstitialIfEnableAsync()));

        static ResultTypeInterstitial ShowDue()
        {
            // Both a shown and a skipped interstitial clear this state, so it is set anew before
            // each attempt.
            AdService.StateReadyToShowInterstitial = StateReadyToShowInterstitial.Ready;
            return Run(DummyInterstitialAd.ShowInterstitialIfEnableAsync());
        }
    }

    [Fact]
    public void TheLoadingPopupWaitsForItsButton()
    {
        var waiting = AdLoadingService.ShowLoadingPopupAsync();
        Run(Wait.Seconds(5));
        Assert.False(waiting.IsCompleted);
        Tap("OK");
        Run(waiting, seconds: 1);
    }

    private static void CloseTheVideo()
    {
        Settle();
        Tap(Scene.Find<HouseAdvert>()!.GetComponentInChildren<Button>()!);
        Settle();
    }
}
