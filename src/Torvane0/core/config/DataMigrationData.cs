namespace Torvane0.Core;

/// <summary>Locations and paths of the account-transfer and support backend.</summary>
public static class DataMigrationData
{
    public const string AppId = "9";
    public const string PlatformId = "2";

    public const string GetId = "/api/v2/appData/id/";
    public const string GetValidate = "/api/v2/appData/validate/";
    public const string GetExpireTime = "/api/v2/appData/en/expireTime/";
    public const string PostRequestId = "/api/v2/appData";
    public const string PostMigrate = "/api/v2/appData/migrate";

    /// <summary>Bucket and folder of the database copies made for a transfer.</summary>
    public static string S3BucketName => $"{ServerSettings.Current.ObjectStoreBucket}/pelvo/data_migration/{AppId}";

    /// <summary>Bucket and folder of the database copies sent with a support request.</summary>
    public static string S3CSBucketName => $"{ServerSettings.Current.ObjectStoreBucket}/pelvo/cs/{AppId}";

    /// <summary>The identity that all clients of a deployment share at the object store.</summary>
    public static string IdentityPoolId => ServerSettings.Current.ObjectStoreAccessKey;

    public static string CognitoIdentityRegion => S3Region;
    public static string S3Region => ServerSettings.Current.ObjectStoreRegion;

    public static string ApiUrlPrd => ServerSettings.Current.TransferRoot;
    public static string ApiUrlDev => ServerSettings.Current.TransferRoot;
    public static string ApiUrl { get => field ?? ApiUrlPrd; set; }
}
