/*
 * Fetches and stores the bundles on the download list. StartConnectProcess runs several
 * RunUnitProcess loops that draw from one list through a shared index, and each checks that its
 * bytes open as a bundle before storing them. A failure sets _occuredError, after which no loop
 * takes another file. Only when all loops have ended without one are the manifest and hash map
 * stored and OnDownloadFinished raised.
 */
using System.Text.Json;

namespace Torvane0.AssetBundle.Runtime;

partial class VersionBasedAssetBundleDownloader
{
    private const int MaxConnections = 5;

    private int _downloadedCount;
    /// <summary>
    /// Counts files handed out, not finished, and so is also the index of the next one. Neither
    /// counter is reset, so an instance serves a single download.
    /// </summary>
    private int _processStartedCount;

    /// <summary>The hash map goes last: until it is stored, the next download still fetches every changed file.</summary>
    public bool CloseDownloadProcess() => AssetBundleUtil.SaveLocalManifest(_downloadedManifest)
        ? Store(AssetBundleDefine.MD5ManifestFileName, JsonSerializer.SerializeToUtf8Bytes(_remoteMD5Manifest))
        : FailToSave(AssetBundleDefine.ManifestFileName);

    private async Task StartConnectProcess(List<string> downloadList)
    {
        // With an empty list the loops end at once, and the manifest and hash map are still
        // recorded and the finish reported.
        await Task.WhenAll(Enumerable.Range(0, MaxConnections).Select(_ => RunUnitProcess(downloadList)));
        if (!_occuredError && CloseDownloadProcess())
            OnDownloadFinished?.Invoke();
    }

    /// <summary>One connection, which takes the next file of the list until none is left.</summary>
    private async Task RunUnitProcess(List<string> downloadList)
    {
        while (!_occuredError && _processStartedCount < downloadList.Count)
        {
            var name = downloadList[_processStartedCount++];
            var (bytes, error) = await DownloadBytes(name);

            // A stored bundle is never fetched again, so a proxy's error page must not pass for one.
            if (bytes is null || AssetBundleUtil.ExtractDecryptedAssetBundle(bytes) is null)
                UnitAssetBundleDownloadFailed(name, error);
            else if (!_occuredError && Store(name, bytes))
                OnWholeDownloadProceeded?.Invoke(++_downloadedCount, downloadList.Count);
        }
    }

    /// <summary>
    /// On failure the bytes are null and the error holds the reason. Once the lifetime has ended,
    /// the throw in the finally block replaces either result, so callers never reach their own
    /// failure handling.
    /// </summary>
    private async Task<(byte[]? Bytes, string Error)> DownloadBytes(string name)
    {
        try
        {
            return (await Background.Run(() => SharedHttp.DownloadAsync(_remoteUrl + name)), "");
        }
        catch (Exception error) when (error is HttpRequestException or IOException or OperationCanceledException)
        {
            return (null, error.Message);
        }
        finally
        {
            // Leaving the scene ends the download, without a word.
            Lifetime.ThrowIfCancellationRequested();
        }
    }

    private bool Store(string name, byte[] bytes)
    {
        // The name is a key of the server's hash map; one that leads out of the bundle folder has
        // no path and ends the download as a failed save.
        if (AssetBundleDefine.StoragePathOf(name) is not { } path)
            return FailToSave(name);

        try
        {
            AssetBundleUtil.CreateDirectoryFromFilePath(path);
            File.WriteAllBytes(path, bytes);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return FailToSave(name);
        }
    }

    private bool FailToSave(string name) =>
        Fail(AssetBundleErrorType.FailedToSaveAnyAsset, GlobalWord.ServerErrorTitleDefault, $"ファイルの保存に失敗しました: {name}");

    private void UnitAssetBundleDownloadFailed(string name, string error) => Fail(
        AssetBundleErrorType.FailedToDownloadAnyAsset,
        GlobalWord.ServerErrorTitleDefault,
        $"ダウンロードに失敗しました: {name} {(ApplicationExtension.IsPrd ? "" : error)}");
}
