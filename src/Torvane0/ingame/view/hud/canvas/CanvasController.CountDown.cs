namespace Torvane0.Ingame;

partial class CanvasController
{
    /// <summary>Ends when "go" has shown. The practice match gets its introduction instead, and starts at once.</summary>
    public async Task ShowCountDown(CancellationToken cancellationToken = default)
    {
        if (!MWResourceCommon.DownloadCompleted)
        {
            // A download that has already broken off is showing its dialog, which the help must not cover.
            if (AssetBundleResources.IsDownloadingAssetBundle)
            {
                BasePopup.Open<PopupPractice>()?.Init(
                    MasterDatas.GetWord("pop_practice_title") ?? "", "", "", MasterDatas.GetWord("pop_practice_ok") ?? "", null, null);
            }

            return;
        }

        await Wait.Until(() => IsInited, cancellationToken);
        RestartRaceClock();
        if (CountDownPrefabUtil.GenerateCountDownObject(_front)?.GetComponent<StartCountDown>() is not { } countDown)
            return;

        var hasCompleted = false;
        countDown.Show(() => hasCompleted = true);
        ThisMatch.Field?.Init3D(Lifetime).Forget();
        if (!ThisMatch.IsBoss)
            countDown.ChooseHeadings();

        await Wait.Until(() => hasCompleted, cancellationToken);
        RestartRaceClock();
    }

    private static void RestartRaceClock()
    {
        if (ThisMatch.IsRace)
            RaceService.RaceStartTime = MWUtil.Time.GetUtcNowDateTime();
    }
}
