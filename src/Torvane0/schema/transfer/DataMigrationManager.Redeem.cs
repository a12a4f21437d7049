namespace Torvane0.Database;

partial class DataMigrationManager
{
    /// <summary>Takes over the account behind a code. Unless the result is a success, this device keeps the save that it had.</summary>
    public async Task<MigrationResult> Migrate(string userId, string migId)
    {
        await MainThread.Switch();
        var result = await CheckCodeAsync(userId, migId);
        if (result.IsSuccess())
        {
            result = await DownloadAndMigrateData(migId);
        }

        return result.IsSuccess() ? await AdoptOrRevertAsync(userId, migId) : result;
    }

    /// <summary>Puts the code's database in place of this device's, which is kept aside until the redeem ends.</summary>
    public async Task<MigrationResult> DownloadAndMigrateData(string migId, CancellationToken cancellationToken = default)
    {
        var name = UploadDBUtil.ObjectName(migId);
        var bytes = await AwsAPIClient.GetObject(DataMigrationData.S3BucketName, name, UploadDBUtil.TimeOutSeconds);
        if (bytes.Length == 0)
        {
            return MigrationResult.ErrorAPI;
        }

        cancellationToken.ThrowIfCancellationRequested();

        // Going back reloads the old file, so it must hold what is still only in memory.
        await PlayerDatas.SaveAllDataAsync(cancellationToken);
        return SaveFileSwap.TryInstall(bytes) ? MigrationResult.Success : MigrationResult.ErrorPrepareSql;
    }

    /// <summary>Reloads the player tables from the replaced file and closes the readiness gate until the next launch.</summary>
    public async Task ResetPlayerData()
    {
        await ReloadAsync();
        DBDataLoader.IsDataMigrate = true;
        MasterDatas.IsInited = false;
    }

    private async Task<MigrationResult> CheckCodeAsync(string userId, string migId)
    {
        var result = AwsAPIClient.IsPlainName(migId) ? await RequestValidateMigrationId(userId, migId) : MigrationResult.ErrorInvalidId;
        if (result.IsSuccess())
        {
            result = await RequestValidateMigrationData(userId, migId);
        }

        if (result.IsSuccess())
        {
            (result, _) = await RequestGetExpirationTime(migId);
        }

        return result;
    }

    /// <summary>The code is spent only once the new save has loaded, and the old save is dropped only once the code is spent.</summary>
    private async Task<MigrationResult> AdoptOrRevertAsync(string userId, string migId)
    {
        var flags = (MasterDatas.IsInited, DBDataLoader.IsDataMigrate);
        var result = MigrationResult.ErrorPrepareSql;
        try
        {
            await ResetPlayerData();
            if (PlayerDatas.HasInit)
            {
                result = await RequestUpdateMigrationCount(userId, migId);
            }
        }
        catch (Exception error)
        {
            Log.Exception(error);
        }

        if (result.IsSuccess())
        {
            SaveFileSwap.Keep();
            return result;
        }

        SaveFileSwap.Revert();
        await ReloadAsync();
        (MasterDatas.IsInited, DBDataLoader.IsDataMigrate) = flags;
        return result;
    }

    private static async Task ReloadAsync()
    {
        await PlayerDatas.Init();
        if (PlayerDatas.HasInit && !DebugService.Test.IsEditNow)
        {
            PlayerDatas.WriteHashTag(PlayerDatas.HashEntity.Hash);
        }
    }
}
