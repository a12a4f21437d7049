namespace Torvane0.Net;

/// <summary>Uploads a copy of the encrypted local database, for an account transfer or a support request.</summary>
public static class UploadDBUtil
{
    private const int ContactIdLength = 8;

    /// <summary>The limit of each store operation on a save or a backup.</summary>
    public static int TimeOutSeconds => (int)MasterDatas.GetParam("timeout_upload_migration_db", 60);

    public static string ObjectName(string filePathPrefix) => $"{filePathPrefix}.db";

    /// <summary>The id, which the support mail quotes, is given even when the upload failed.</summary>
    public static async Task<(MigrationResult Result, string Id)> UploadContactUsDataAsync(CancellationToken cancellation = default)
    {
        var id = StringUtil.GenerateDeprecatedUniqueID(ContactIdLength);
        return (await UploadContactUsDataToS3Async(id, cancellation), id);
    }

    public static Task<MigrationResult> UploadContactUsDataToS3Async(string filePathPrefix, CancellationToken cancellation = default) =>
        UploadMigrationDataToS3Async(DataMigrationData.S3CSBucketName, filePathPrefix, cancellation);

    public static async Task<MigrationResult> UploadMigrationDataToS3Async(
        string bucketName, string filePathPrefix, CancellationToken cancellation = default)
    {
        await MainThread.Switch(cancellation);

        // Read on the main thread, where no save can be half written. The copy stays in memory, so no file bears a transfer code.
        var copy = File.ReadAllBytes(AbstractDAODefine.DatabasePath);
        var result = await AwsAPIClient.PutObject(bucketName, copy, ObjectName(filePathPrefix), TimeOutSeconds);
        return result == AwsAPIClient.AwsResult.Success ? MigrationResult.Success : MigrationResult.ErrorAPI;
    }
}
