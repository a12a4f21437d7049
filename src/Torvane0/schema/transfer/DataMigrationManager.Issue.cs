/*
 * Issues a transfer code in a fixed order: get the code, get its expiry, upload the save under it,
 * then check the stored size. Code and expiry reach the transfer row only when all four steps
 * succeed, so the row does not offer a code whose save was not confirmed.
 */
namespace Torvane0.Database;

partial class DataMigrationManager
{
    /// <summary>Issues a new code on this device and uploads the save under it.</summary>
    public async Task<MigrationResult> GenerateMigrationIDAsync()
    {
        var (result, code) = await RequestGenerateMigrationId();
        if (!result.IsSuccess())
        {
            return result;
        }

        (result, var expiry) = await RequestGetExpirationTime(code);
        if (!result.IsSuccess())
        {
            return result;
        }

        result = await UploadMigrationDataAsync(code);
        if (result.IsSuccess())
        {
            result = await ValidateUploadedDataSize(code);
        }

        if (result.IsSuccess())
        {
            Row.MigrationId = code;
            Row.ExpirationTime = expiry;
        }
        else
        {
            // Drops the user id along with the code, so the next attempt registers under a newly
            // generated id.
            ClearLocalMigrationId();
        }

        SaveRow();
        return result;
    }

    public async Task<MigrationResult> UploadMigrationDataAsync(string filePathPrefix, CancellationToken cancellationToken = default)
    {
        // The file is what moves, so whatever is still only in memory has to be in it.
        await PlayerDatas.SaveAllDataAsync(cancellationToken);
        return await UploadDBUtil.UploadMigrationDataToS3Async(DataMigrationData.S3BucketName, filePathPrefix, cancellationToken);
    }

    public async Task<MigrationResult> ValidateUploadedDataSize(string code)
    {
        // Must be built as the upload built it: code "ab12" is stored as "ab12.db".
        var name = UploadDBUtil.ObjectName(code);
        if (await AwsAPIClient.ReadObjectInfo(DataMigrationData.S3BucketName, name, UploadDBUtil.TimeOutSeconds) is not { } info)
        {
            return MigrationResult.ErrorOnUpload;
        }

        var threshold = (long)MasterDatas.GetParam("data_migration_s3_data_size_threshold", 0);
        // A size equal to the threshold passes: with 1000, an object of 999 bytes fails and one of
        // 1000 succeeds.
        return info.Size < threshold ? MigrationResult.ErrorOnValidateSize : MigrationResult.Success;
    }
}
