namespace Torvane0.Database;

/// <summary>Where the collection backup and its bookkeeping are kept.</summary>
public static class DataRestoreData
{
    public const string AppId = "9";

    /// <summary>Each name is a key of the device's preferences.</summary>
    public enum PlayerPrefsKey
    {
        RestoreData = 0,
        RestoreFileName = 1,
        RestoreDataLastUpdateTime = 2,
    }

    public static string StoragePath => $"{ServerSettings.Current.ObjectStoreBucket}/pelvo/data_restore/{AppId}/prd";
}
