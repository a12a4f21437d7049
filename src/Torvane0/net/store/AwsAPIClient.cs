namespace Torvane0.Net;

/// <summary>
/// The client of the object store. A location is a bucket's name and a folder in it. Each operation is bounded by
/// <c>waitSeconds</c>, and logs a failure and reports it in its result instead of throwing.
/// </summary>
public static class AwsAPIClient
{
    private static Lazy<StoreConnection> _connection = new(() => new StoreConnection(ServerSettings.Current));

    public enum AwsResult
    {
        Success = 0,
        Failed = 1,
    }

    /// <summary>Takes the store's address and credentials from the settings. Nothing is loaded or sent yet.</summary>
    public static void Init()
    {
        var settings = ServerSettings.Current;
        _connection = new(() => new StoreConnection(settings));
    }

    /// <summary>Whether a text from outside can serve as the name of an object or a file without reaching into another folder.</summary>
    public static bool IsPlainName(string name) => name.Length > 0 && !name.AsSpan().ContainsAny(@"/\:") && !name.Contains("..");

    /// <summary>The object's bytes; none after any failure.</summary>
    public static async Task<byte[]> GetObject(string s3BucketName, string fileName, int waitSeconds)
    {
        var target = new StoreObject(s3BucketName, fileName);
        Debug.Log(target.Masked($"AwsAPIClient#GetObject {target}"));
        try
        {
            var (bytes, title, contentType) = await RequestAsync(waitSeconds, (store, limit) => store.GetAsync(target, limit));
            Debug.Log(target.Masked($"Object metadata, Title: {title}"));
            Debug.Log($"Content type: {contentType}");
            return bytes;
        }
        catch (Exception error)
        {
            Debug.LogWarning(target.Masked($"{target} {error.Message}"));
            return [];
        }
    }

    /// <summary>Uploads a local file as a private object. A file that cannot be opened is an error of the task.</summary>
    public static async Task<AwsResult> PutObject(string s3BucketName, string localFilePath, string fileName, int waitSeconds)
    {
        using var file = File.OpenRead(localFilePath);
        return await PutAsync(new StoreObject(s3BucketName, fileName), file, $"LocalFilePath={localFilePath} ", waitSeconds);
    }

    /// <summary>Uploads bytes as a private object.</summary>
    public static Task<AwsResult> PutObject(string s3BucketName, byte[] content, string fileName, int waitSeconds) =>
        PutAsync(new StoreObject(s3BucketName, fileName), new MemoryStream(content), "", waitSeconds);

    /// <summary>Calls back once with the object's time of last change and its size in bytes.</summary>
    public static async Task ValidateS3Data(string s3BucketName, string fileName, int waitSeconds, Action<AwsResult, DateTime, long>? cb)
    {
        var info = await ReadObjectInfo(s3BucketName, fileName, waitSeconds);
        cb?.Invoke(info is null ? AwsResult.Failed : AwsResult.Success, info?.LastModified ?? default, info?.Size ?? 0);
    }

    /// <summary>The object's time of last change and its size in bytes; null after any failure.</summary>
    public static async Task<(DateTime LastModified, long Size)?> ReadObjectInfo(string s3BucketName, string fileName, int waitSeconds)
    {
        var target = new StoreObject(s3BucketName, fileName);
        Debug.Log(target.Masked($"AwsAPIClient#ValidateS3Data {target}"));
        try
        {
            return await RequestAsync(waitSeconds, (store, limit) => store.HeadAsync(target, limit));
        }
        catch (Exception error)
        {
            Debug.LogError(target.Masked($"{target} {error.Message}"));
            return null;
        }
    }

    private static async Task<AwsResult> PutAsync(StoreObject target, Stream content, string source, int waitSeconds)
    {
        Debug.Log(target.Masked($"AwsAPIClient#PutObject {source}{target}"));
        try
        {
            return await RequestAsync(waitSeconds, (store, limit) => store.PutAsync(target, content, limit));
        }
        catch (Exception error)
        {
            Debug.LogError(target.Masked($"{source}{target} {error.Message}"));
            return AwsResult.Failed;
        }
    }

    private static async Task<T> RequestAsync<T>(int waitSeconds, Func<StoreConnection, CancellationToken, Task<T>> request)
    {
        var connection = _connection;
        using var limit = new CancellationTokenSource();
        RegisterCancel(waitSeconds, limit);
        return await Background.Run(() => request(connection.Value, limit.Token));
    }

    // Real seconds: a virtual frame clock stands still while a request is pending.
    private static void RegisterCancel(int waitSeconds, CancellationTokenSource source) =>
        source.CancelAfter(TimeSpan.FromSeconds(waitSeconds));
}
