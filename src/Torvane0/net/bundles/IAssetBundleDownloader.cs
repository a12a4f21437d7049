namespace Torvane0.AssetBundle.Runtime;

/// <summary>Why a download stopped. Production builds show the player its number.</summary>
public enum AssetBundleErrorType
{
    None,
    FailedToDownloadRemoteManifest,
    FailedToDownloadRemoteMD5_Manifest,
    FailedToDownloadAnyAsset,
    FailedToSaveAnyAsset,
}

/// <summary>Brings the bundle folder to one resource version, once.</summary>
public interface IAssetBundleDownloader
{
    /// <summary>Files stored, and files in all.</summary>
    Action<int, int>? OnWholeDownloadProceeded { get; set; }

    /// <summary>The share of one file, for a downloader that can tell.</summary>
    Action<float>? OnUnitFileDownloadProceeded { get; set; }

    Action? OnDownloadFinished { get; set; }

    Action<AssetBundleErrorType>? OnErrorOccured { get; set; }

    void Initialize(string resourceVersion, string baseUrl);

    void StartDownloadProcess();

    /// <summary>Records the version's manifest and hash map as installed; false when they cannot be stored.</summary>
    bool CloseDownloadProcess();
}
