namespace Torvane0.Database;

partial class DBDataLoader
{
    /// <summary>Set when an account transfer has replaced the player's data in this process.</summary>
    public static bool IsDataMigrate { get; set; }

    /// <summary>Whether a game file must be fetched now.</summary>
    public static bool CanUpdate(DownloadMasterTypeFlag masterTypeFlag) =>
        !MasterDatas.IsReady(masterTypeFlag)
        && (MasterDatas.VersionEntity is { EveryTimeUpdate: 1 }
            || MasterDatas.IsLocalVersionOld(masterTypeFlag)
            || PlayerDatas.IsAppVersionUp());

    /// <summary>Copies the key file out of the package. An installation that ships none keeps the copy it was given.</summary>
    public static async Task CopyDataFile()
    {
        // The start-up sequence registers its failure handlers while this frame passes.
        await Wait.NextFrame();
        var source = EasySaveUtility.PackagedKeyFilePath;
        if (File.Exists(source) && File.ReadAllBytes(source) is { Length: > 0 } keys)
            AtomicFile.WriteAllBytes(EasySaveUtility.CopiedKeyFilePath, keys);
    }

    /// <summary>The last block of start-up: loads the master store, starts what depends on it and opens the readiness gate.</summary>
    public static async Task OnLaunchProcessCompleted(CancellationToken cancellationToken = default)
    {
        if (MasterDatas.IsInited)
            return;

        PlayerDatas.RefreshAppVersion();
        await MasterDatas.InitAsync(cancellationToken);
        RestoreService.ApplyRestores();
        RenewTransferUuidIfNeed();
        GAM.I?.SetSeVolume(PlayerDatas.PlayerEntity.SeVolume);
        GAM.I?.SetBGMVolume(PlayerDatas.PlayerEntity.BgmVolume);
        AwsAPIClient.Init();
        LocalPushNotification.Init();
        BlueBallService.InitGachaTermIfNeed();
        IngameResultService.Init();
        AnalyticsService.SendLogPlayerIdOnce();
        AdService.Init();
        MasterDatas.IsInited = true;
    }

    public static string EncryptData(string decryptData) => ServerCipher.Encrypt(decryptData);

    public static string DecryptData(string encryptData) => ServerCipher.Decrypt(encryptData);

    private static void RenewTransferUuidIfNeed()
    {
        if (!IsDataMigrate)
            return;
        PlayerDatas.DataMigrationEntity.Uuid = StringUtil.GenerateUuiDv4();
        PlayerDatas.SaveAsync<PlayerDataMigrationEntity>().Forget();
        IsDataMigrate = false;
    }
}
