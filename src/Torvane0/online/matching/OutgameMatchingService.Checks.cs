/*
 * Decides whether the player may go on to a match. CanJoinMatchingRoom and CanGoOnline answer at
 * once from local state, while ShowLoadingPopupAndCheckMasterUpdateAsync asks over the network
 * behind the loading overlay and returns a result that CheckAndJoinAsync acts on.
 */
namespace Torvane0.Online;

// What must hold before any match starts.
partial class OutgameMatchingService
{
    private const int CheckSeconds = 35;

    /// <summary>Says why not, except during the main tutorial.</summary>
    public static bool CanJoinMatchingRoom(VorgelGameMode gameMode)
    {
        if (!CanGoOnline())
            return false;
        // The word doubles as the verdict: null means that no maintenance flag blocks this mode,
        // anything else is the key of the text to show.
        var word = gameMode == VorgelGameMode.DravikFive && MasterDatas.GetBoolParam("maintenance_v") ? "v_maintenance_desc"
            : gameMode.IsRace() && MasterDatas.GetBoolParam("maintenance_race") ? "race_maintenance_desc"
            : null;
        if (word is not null)
            PopupCommon.Show("メンテナンス中", MasterDatas.GetWord(word, "しばらく時間を置いてからアクセスをお願いします"), GlobalWord.OK);
        return word is null;
    }

    /// <summary>The part of <see cref="CanJoinMatchingRoom"/> that holds for every mode.</summary>
    public static bool CanGoOnline()
    {
        if (!MainTutorialPhase.CompletedMainTutorial.HasCompleted())
            return false;
        if (!MWGameManager.IsNetworkEnable)
            PopupCommon.Show("", "ネットワークに接続できませんでした。通信環境の良い場所で再度お試しください。", GlobalWord.Close);
        return MWGameManager.IsNetworkEnable;
    }

    /// <summary>Asks about maintenance and newer master data at once, then shows the advert. A check that does not answer passes.</summary>
    public static async Task<LoadingResultType> ShowLoadingPopupAndCheckMasterUpdateAsync(CancellationToken cancellationToken = default)
    {
        // Unknown and null stand for "not answered yet", which the wait below must tell apart from
        // a "no".
        var maintenance = MaintenanceState.Unknown;
        bool? hasNewerMaster = null;
        async Task CheckMaintenanceAsync() => maintenance = await NTPClient.IsMaintenanceNow();
        async Task CheckMasterAsync() => hasNewerMaster = await MasterDatas.CheckUpdateAsync(cancellationToken);
        PhotonManager.I.GiveUpConnecting();
        // Both checks start before either is awaited, so the player waits for the slower one and
        // not for their sum; each leaves its answer in a captured variable.
        CheckMaintenanceAsync().Forget();
        CheckMasterAsync().Forget();

        await CommonLoading.I.WhileAsync(() => UniTaskExtension.WaitUntil(
            () => cancellationToken.IsCancellationRequested || (maintenance != MaintenanceState.Unknown && hasNewerMaster is not null),
            WaitUntilType.ShowLoadingPopupAndCheckMasterUpdate,
            CheckSeconds));

        // The order ranks the answers: maintenance hides an error, and an error hides newer master
        // data. An answer still Unknown or null matches none of these tests and goes on to the
        // advert.
        if (maintenance == MaintenanceState.OnMaintenance)
        {
            await NTPClient.ShowMaintenancePop(cancellationToken);
            return LoadingResultType.InMaintenance;
        }

        if (maintenance == MaintenanceState.Error)
            return LoadingResultType.Error;
        if (hasNewerMaster == true)
            return LoadingResultType.CanUpdateMaster;
        await AdLoadingService.ShowLoadingPopupAsync(cancellationToken);
        return LoadingResultType.Success;
    }
}
