/*
 * Collects the advert tools: switches that skip, fake or fail adverts, two playback tests and a
 * read-out of the advert slots. The switches write to DebugService.Ad. The tests first close the
 * menu, which is why SetCategoryAd is an instance method while the read-out can be static.
 */
namespace Torvane0.Debugging;

partial class BaseDebugController
{
    /// <summary>Opens a read-out of the advert network and its slots.</summary>
    protected static void AddMediationDebugger(MWDebugMenuList menu) => menu.AddItem("Max Mediation Debugger", () =>
    {
        // The states are read once, as the page opens; to see a later state, go back and open it
        // again.
        var page = menu.OpenPage("広告の状態");
        page.AddItem("広告ネットワーク", Device.Adverts.GetType().Name);
        page.AddItem("インステ", SlotState(AdService.MaxInterstitial));
        page.AddItem("インステの表示予定", $"{AdService.StateReadyToShowInterstitial}");
        page.AddItem("レクタングル", SlotState(AdService.MaxRectangleBanner));
        page.AddItem("動画リワード", SlotState(AdService.MaxRewarded));
        page.AddItem("動画リワードの在庫", AdService.IsExistsRewardedStock() ? "あり" : "なし");

        // Tells whether the slot object exists, not whether an advert is loaded in it.
        static string SlotState(object? slot) => slot is null ? "未初期化" : "初期化済";
    });

    protected void SetCategoryAd(MWDebugMenuList menu)
    {
        var ad = DebugService.Ad;
        menu.AddSwitch("動画再生スキップ成功", () => ad.IsSkipVideoAd);
        menu.AddSwitch("ホーム動画見放題", () => ad.IsInfiniteHomeVideo);
        menu.AddSwitch("動画報酬３倍", () => ad.IsMovieBonusRateX3);
        AddMediationDebugger(menu);
        menu.AddSwitch("インステ表示時に強制的にダミーインステにする", () => ad.CanShowDummyInterstitialAdForce);
        menu.AddSwitch("インステ再生を強制失敗する", () => ad.IsForceFailedInterstitial);
        menu.AddSwitch("動画リワード再生を強制失敗する", () => ad.IsForceFailedVideo);
        menu.AddSwitch("インステ再生失敗時にダミーインステを出す", () => ad.CanShowDummyInterstitialAdSpare);
        menu.AddItem("インステ表示テスト", () =>
        {
            CloseMenu();
            // Set before the call, so that the test starts from Ready whatever state came before.
            // Lifetime is passed along to tie the display to this controller.
            AdService.StateReadyToShowInterstitial = StateReadyToShowInterstitial.Ready;
            DummyInterstitialAd.ShowInterstitialIfEnableAsync(Lifetime).Forget();
        });
        menu.AddItem("動画リワード再生テスト", () =>
        {
            CloseMenu();
            // The outcome goes to the log alone: no reward is granted by these callbacks.
            AnaLogType.EVW_Debug.ShowRewardVideoAd(() => Debug.Log("Success"), () => Debug.LogError("Failed"));
        });
        menu.AddCategoryItem("Halvern動画イベント無視", page =>
        {
            // The three callbacks have separate flags, so one can be ignored while the others
            // still arrive.
            page.AddSwitch("Success", () => ad.IsSkipVideoAdSuccessCallback);
            page.AddSwitch("Failed", () => ad.IsSkipVideoAdFailedCallback);
            page.AddSwitch("Closed", () => ad.IsSkipVideoAdCloseCallback);
        });
    }
}
