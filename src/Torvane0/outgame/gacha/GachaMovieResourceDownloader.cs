namespace Torvane0.Outgame;

/// <summary>Keeps the movies of the gacha reveal as files in the profile, and fetches those that are missing.</summary>
public sealed class GachaMovieResourceDownloader
{
    private const string Extension = ".mp4";

    private readonly ResourceFile[] _resourceFileList = Enum.GetValues<ResourceFile>();

    /// <summary>Each is named like its file.</summary>
    public enum ResourceFile
    {
        GachaWait,
        GachaOpen,
        GachaStar1,
        GachaStar2,
        GachaStar3,
    }

    public IReadOnlyList<ResourceFile> ResourceFileList => _resourceFileList;

    public bool NeedDownload => ResourceFileList.Any(resource => !File.Exists(GetResourceFilePath(resource)));

    public static string GetResourceFilePath(ResourceFile resource) => GetResourceFilePath($"{resource}");

    public static string GetResourceFilePath(string fileName) =>
        Path.Combine(ApplicationExtension.PersistentDataPath, fileName + Extension);

    /// <summary>True when the file is there afterwards. It is stored whole or not at all, as it is never fetched again.</summary>
    public static async Task<bool> DownloadResourceIfNeeded(ResourceFile resource, CancellationToken cancellationToken = default)
    {
        var path = GetResourceFilePath(resource);
        if (File.Exists(path))
            return true;

        try
        {
            var url = $"{MasterDatas.RemotePath}/iso/{resource}{Extension}";
            var movie = await NetworkClient.Get<byte[]>(url, cancellationToken, MWUtil.Time.TimeOutSeconds);
            if (!IsMp4(movie))
                return false;
            AtomicFile.WriteAllBytes(path, movie);
            return true;
        }
        catch (Exception error) when (error is HttpRequestException or IOException or OperationCanceledException)
        {
            return false;
        }
    }

    /// <summary>True when every file is there afterwards. A failed file does not stop the others.</summary>
    public async Task<bool> DownloadAsync(CancellationToken cancellationToken = default)
    {
        var hasAll = true;
        foreach (var resource in ResourceFileList)
        {
            hasAll &= await DownloadResourceIfNeeded(resource, cancellationToken);
            cancellationToken.ThrowIfCancellationRequested();
        }

        return hasAll;
    }

    private static bool IsMp4(byte[] file) => file.Length >= 8 && file.AsSpan(4).StartsWith("ftyp"u8);
}
