/*
 * Starts the advert network, creates the adverts once it reports that it is ready, and gives the
 * game one place to show, hide and query them. Init connects the handlers and starts the network;
 * CreateAdverts then fills the fields. Before that the show and hide calls do nothing and no
 * rewarded video counts as ready. The class also silences and restores the game's sound around an
 * advert and passes paid impressions to analytics.
 */
namespace Torvane0.Database.Service;

/// <summary>Owns the five adverts. Each is absent until the network has started.</summary>
public static class AdService
{
    private const string PlatformName = "house";

    private static MaxBanner? _maxFooterBanner;
    private static MaxBanner? _maxHeaderBanner;

    public static MaxInterstitial? MaxInterstitial { get; private set; }
    public static MaxRectangle? MaxRectangleBanner { get; private set; }
    public static MaxRewarded? MaxRewarded { get; private set; }
    public static StateReadyToShowInterstitial StateReadyToShowInterstitial { get; set; }
    public static string AdIdSuffix => "";

    public static void Init()
    {
        // Leaving here means that CreateAdverts is never connected by this call, so callers must
        // cope with absent adverts.
        if (DebugService.Test.IsEditNow)
            return;

        var network = Device.Adverts;
        // Connected before Initialize, so that an event raised during that call is not missed.
        network.Initialized += CreateAdverts;
        network.SetUserId(PlayerDatas.PlayerEntity.NewPlayerId);
        network.RevenuePaid += impression => OnAdRevenuePaidEvent(impression.UnitId, impression);
        network.Initialize();
    }

    /// <summary>
    /// Does nothing when the banner is not ready; the false from ShowIfEnable is dropped, and no
    /// later showing is queued here.
    /// </summary>
    public static void ShowFooterBanner() => _maxFooterBanner?.ShowIfEnable();

    public static void ShowHeaderBanner() => _maxHeaderBanner?.ShowIfEnable();

    public static void HideFooterBanner() => _maxFooterBanner?.Hide();

    public static void HideHeaderBanner() => _maxHeaderBanner?.Hide();

    public static void HideRectangleBanner() => MaxRectangleBanner?.Hide();

    /// <summary>
    /// Comparing with true turns the null of an advert not yet created into false.
    /// </summary>
    public static bool IsExistsRewardedStock() => MaxRewarded?.IsReady() == true;

    /// <summary>An advert has the sound; whatever sets the volumes by itself must leave them alone.</summary>
    public static bool IsMuted { get; private set; }

    public static void Mute() => SetVolumes(0, 0, isMuted: true);

    /// <summary>Goes back to the stored settings, whatever the volumes were before.</summary>
    public static void UnMute() => SetVolumes(PlayerDatas.PlayerEntity.BgmVolume, PlayerDatas.PlayerEntity.SeVolume, isMuted: false);

    public static void ShowVideoErrorAlert() => GlobalEventDispatcher.Invoke(
        DispatchEventType.ShowDebugPop,
        GlobalWord.ServerErrorTitleDefault,
        MasterDatas.GetWord("video_ad_failed_popup_title", "動画視聴に失敗しました"));

    /// <summary>The device's advertising identifier; empty when it is refused.</summary>
    public static Task<string> FetchDeviceAdId(CancellationToken cancel = default) =>
        Device.Tracking.GetAdvertisingIdAsync().WaitAsync(cancel);

    /// <summary>
    /// The revenue is passed on as reported and labelled USD; no conversion takes place here.
    /// </summary>
    public static void OnAdRevenuePaidEvent(string adUnitId, AdImpression impression) => Device.Analytics.LogEvent(
        "ad_impression",
        ("ad_platform", PlatformName),
        ("ad_source", impression.NetworkName),
        ("ad_unit_name", adUnitId),
        ("ad_format", impression.Format.ToString()),
        ("value", impression.Revenue),
        ("currency", "USD"));

    private static void CreateAdverts()
    {
        // Each ??= keeps an advert that already exists, so a repeated Initialized event neither
        // builds a second one nor loses the callbacks set on the first.
        MaxRectangleBanner ??= new MaxRectangle(UnitId("unit_id_max_banner_rectangle", "house-rectangle"), AdPosition.Center);
        MaxRewarded ??= new MaxRewarded(UnitId("unit_id_max_rewarded", "house-rewarded"));
        MaxInterstitial ??= new MaxInterstitial(UnitId("unit_id_max_interstitial", "house-interstitial"));
        _maxFooterBanner ??= new MaxBanner(UnitId("unit_id_max_banner_footer", "house-footer"), AdPosition.BottomCenter);
        _maxHeaderBanner ??= new MaxBanner(UnitId("unit_id_max_banner_header", "house-header"), AdPosition.TopCenter);
    }

    private static string UnitId(string key, string defaultId) => MasterDatas.GetWordByPlatFormAndEnvironment(key, AdIdSuffix, defaultId);

    private static void SetVolumes(float bgm, float se, bool isMuted)
    {
        // The flag changes even when GAM.I is null and both volume calls are skipped.
        IsMuted = isMuted;
        GAM.I?.SetBGMVolume(bgm);
        GAM.I?.SetSeVolume(se);
    }
}
