namespace Torvane0.Database;

partial class DataMigrationManager
{
    /// <summary>Takes over the account behind a code. Unless the result is a success, this device keeps the save that it had.</summary>
    public async Task<MigrationResult> Migrate(string userId, string migId)
    {
        await MainThread.Switch();
        var result = await CheckCodeAsync(userId, migId);
        var hasSpentIt = result == MigrationResult.ErrorCountOver && SaveFileSwap.HasUnsettled(migId);
        if (hasSpentIt)
        {
            result = await InstallAsync(SaveFileSwap.ReadUnsettled(migId));
        }
        else if (result.IsSuccess())
        {
            result = await DownloadAndMigrateData(migId);
        }

        return result.IsSuccess() ? await AdoptOrRevertAsync(userId, migId, hasSpentIt) : result;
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
        return await InstallAsync(bytes, cancellationToken);
    }

    /// <summary>Reloads the player tables from the replaced file and closes the readiness gate until the next launch.</summary>
    public async Task ResetPlayerData()
    {
        await ReloadAsync();
        DBDataLoader.IsDataMigrate = true;
        MasterDatas.IsInited = false;
    }

    private static async Task<MigrationResult> InstallAsync(byte[] save, CancellationToken cancellationToken = default)
    {
        // Going back reloads the old file, so it must hold what is still only in memory.
        await PlayerDatas.SaveAllDataAsync(cancellationToken);
        return SaveFileSwap.TryInstall(save) ? MigrationResult.Success : MigrationResult.ErrorPrepareSql;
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
    private async Task<MigrationResult> AdoptOrRevertAsync(string userId, string migId, bool isSpent)
    {
        var flags = (MasterDatas.IsInited, DBDataLoader.IsDataMigrate);
        MigrationResult? result = MigrationResult.ErrorPrepareSql;
        try
        {
            await ResetPlayerData();
            if (PlayerDatas.HasInit)
            {
                result = isSpent ? MigrationResult.Success : await SpendAsync(userId, migId);
            }
        }
        catch (Exception error)
        {
            Log.Exception(error);
        }

        if (result == MigrationResult.Success)
        {
            SaveFileSwap.Keep();
            return MigrationResult.Success;
        }

        SaveFileSwap.Revert(result is null ? migId : null);
        await ReloadAsync();
        (MasterDatas.IsInited, DBDataLoader.IsDataMigrate) = flags;
        GlobalEventDispatcher.Invoke(DispatchEventType.ReloadPlayerAttackDatas);
        return result ?? MigrationResult.ErrorAPI;
    }

    /// <summary>Spends the code. When the reply is lost, the validity check tells whether the request arrived; null when it cannot.</summary>
    private async Task<MigrationResult?> SpendAsync(string userId, string migId)
    {
        var result = await RequestUpdateMigrationCount(userId, migId);
        if (result != MigrationResult.ErrorAPI)
        {
            return result;
        }

        return await RequestValidateMigrationData(userId, migId) switch
        {
            MigrationResult.ErrorCountOver => MigrationResult.Success,
            MigrationResult.Success => MigrationResult.ErrorAPI,
            _ => null,
        };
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
