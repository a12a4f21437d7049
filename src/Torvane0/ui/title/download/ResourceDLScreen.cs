/*
 * Starts a downloader component and turns its callbacks into bar movements, texts and the way out.
 * Success passes through DownloadFinishedAsync to a popup that loads the out-game, and failure
 * through ErrorOccured to a dialog that returns to the loading scene. Both ends, and the
 * destruction of the panel, clear the downloading flag that StartDownload raised.
 */
namespace Torvane0.Outgame;

/// <summary>The panel that runs the bundle download during the practice match, and leads on when it ends.</summary>
public sealed partial class ResourceDLScreen : Component
{
    private const float FillSeconds = 0.2f;

    /// <summary>
    /// The target of the last fill that was started, not what the bar shows at the moment. It
    /// returns to 0 when a full bar empties.
    /// </summary>
    private float _preProgress;
    private Tween? _progressTween;

    public static void ErrorOccured(AssetBundleErrorType error)
    {
        // Every request that was running reports the failure, and one dialog is enough.
        if (AssetBundleResources.IsDownloadingAssetBundle)
        {
            // Production shows the error's number, other builds its name.
            var code = ApplicationExtension.IsPrd ? $"{(int)error}" : $"{error}";
            var (title, advice) = error == AssetBundleErrorType.FailedToSaveAnyAsset
                ? (PlayerDatas.SaveErrorTitle, "空き容量を確認してください。\n")
                : (GlobalWord.ServerErrorTitleDefault, "");
            PopupCommon.Show(title, $"{advice}タイトルに戻ります -{code}", "", GlobalWord.OK, BackToTitle);
        }

        // Cleared after the check above, which is what keeps the next report from opening a second
        // dialog. Each report is still logged.
        SetDownloading(false);
        AnaLogType.RDL_Error_.LogEvent($"{error}");
    }

    public static async Task DownloadFinishedAsync(string downloadResVer, CancellationToken cancellationToken)
    {
        MWResourceCommon.OnFinishedTopDownload(downloadResVer);
        SetDownloading(false);
        // The popup waits for these movies, so the out-game can't be entered from it before they
        // are done.
        await FetchGachaMoviesAsync(cancellationToken);
        BasePopup.Open<PopupComplete>()?.Init(
            MasterDatas.GetWord("resource_download_complete_title"),
            MasterDatas.GetWord("resource_download_complete_content"),
            "",
            MasterDatas.GetWord("resource_download_complete_btn"),
            () => SceneType.Outgame.Load(),
            null);
    }

    /// <summary>Ends when the player has agreed to the size; the download then goes on by itself.</summary>
    public async Task StartDownload(CancellationToken cancellationToken)
    {
        if (!MWResourceCommon.ShouldDownloadOnTop())
            AssetBundleUtil.DeleteLocalCache();

        var version = MWResourceCommon.GetDownloadableResourceVersionWithDebug();
        var hasStarted = false;
        var downloader = Node.AddComponent(new VersionBasedAssetBundleDownloader
        {
            OnWholeDownloadProceeded = OnWholeDownloadProceeded,
            OnUnitFileDownloadProceeded = OnUnitFileDownloadProceeded,
            OnDownloadFinished = () => DownloadFinishedAsync(version, cancellationToken).Forget(),
            OnErrorOccured = ErrorOccured,
            OnDLStarted = DownloadStarted + new Action(() => hasStarted = true),
        });

        // Raised before the downloader starts, since ErrorOccured shows no dialog while the flag
        // is down.
        SetDownloading(true);
        downloader.Initialize(version, MasterDatas.AssetBundleUrl);
        downloader.StartDownloadProcess();
        // hasStarted is set by the second action in OnDLStarted, after DownloadStarted has written
        // the size.
        await Wait.Until(() => hasStarted, cancellationToken);
    }

    public void DownloadStarted() => TextStorage.Text = $"{AssetBundleUtil.DownloadSize:f0}MB";

    /// <summary>
    /// With 1 of 3 files done the texts read 1/3 and 34%, as the percentage is rounded up. The cast
    /// to float keeps the division from giving 0.
    /// </summary>
    public void OnWholeDownloadProceeded(int current, int max)
    {
        ProgressFileCountText.Text = $"{current}/{max}";
        ProgressPercentageText.Text = $"{MathF.Ceiling((float)current / max * 100)}%";
        _wholeBar.Value = (float)current / max;
        StartProgressTween(1);
        _preProgress = 1;
    }

    /// <summary>
    /// Only a rise counts: after a fill to 0.4, a report of 0.4 or less does nothing and 0.6 starts
    /// a new fill.
    /// </summary>
    public void OnUnitFileDownloadProceeded(float currentProgress)
    {
        if (currentProgress > _preProgress)
            StartProgressTween(currentProgress);
    }

    /// <summary>The bar stands for one file: once full it drops back to empty.</summary>
    public void StartProgressTween(float endValue)
    {
        // A running fill is not cut short. The report is dropped, and _preProgress stays as it
        // was, so the next higher one can still start a fill.
        if (_progressTween is { IsPlaying: true })
            return;

        _preProgress = endValue;
        var fill = Tween.To(ProgressBar.Value, endValue, FillSeconds, value => ProgressBar.Value = value);
        _progressTween = fill.BoundTo(this).OnComplete(() =>
        {
            if (endValue >= 1)
                ProgressBar.Value = _preProgress = 0;
        });
    }

    // The download ends with its scene, as when the player refuses the size.
    protected override void OnDestroy() => SetDownloading(false);

    /// <summary>
    /// Sets both together, so the screen is kept awake just as long as the download flag is up.
    /// </summary>
    private static void SetDownloading(bool isDownloading) =>
        AssetBundleResources.IsDownloadingAssetBundle = Device.KeepScreenAwake = isDownloading;

    private static void BackToTitle()
    {
        AssetBundleResources.UnloadAllLoadedCache();
        SceneType.Loading.Load();
    }

    private static async Task FetchGachaMoviesAsync(CancellationToken cancellationToken)
    {
        var movies = new GachaMovieResourceDownloader();
        if (movies.NeedDownload)
            await CommonLoading.I.WhileAsync(() => movies.DownloadAsync(cancellationToken));
    }
}
