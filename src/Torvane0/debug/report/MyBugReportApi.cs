using System.Net;
using System.Text.Json;

namespace Torvane0.Debugging;

/// <summary>Posts one problem report to the team chat, a request at a time, and stops at the first that fails.</summary>
public sealed partial class MyBugReportApi(BugReport report)
{
    public const string UploadEndPoint = "/files.upload";

    private readonly BugReport _bugReport = report;
    private uint _logId;
    private bool _isBusy;

    /// <summary>The posts of <see cref="PostModes.Plane"/>, in order.</summary>
    private enum ReportType { ScreenShot, SystemInfo, Console }

    public bool IsComplete { get; private set; }
    public bool WasSuccessful { get; private set; }
    public string ErrorMessage { get; private set; } = "";

    /// <summary>The share of the requests that have been answered.</summary>
    public float Progress { get; private set; }

    /// <summary>Not the game's own client, which trusts only the backend. A redirect could carry the token elsewhere.</summary>
    internal Func<HttpMessageHandler> Connect { get; init; } = () => new SocketsHttpHandler { AllowAutoRedirect = false };

    private Func<HttpRequestMessage>[] textFileUploadMethods => [BuildAllReportTextRequest, BuildScrrenShotUploadRequest];

    public async Task Submit()
    {
        if (_isBusy)
            throw new InvalidOperationException("BugReportApi is already sending a bug report");
        (_isBusy, IsComplete, WasSuccessful, ErrorMessage, Progress) = (true, false, false, "", 0);
        _logId = BitConverter.ToUInt32(Guid.NewGuid().ToByteArray());

        var error = !SlackAPISetting.IsConfigured ? "No team chat is configured"
            : PostModeSetting.PostMode == PostModes.Plane ? await SubmitPlane()
            : await SubmitTextFile();

        (_isBusy, IsComplete, WasSuccessful, ErrorMessage) = (false, true, error is null, error ?? "");
        if (error is not null)
            Log.Error($"Bug Reporter Error: {error}");
    }

    /// <summary>The service answers some refusals, such as a wrong token, with status 200 and an error in the body.</summary>
    private static string? ErrorIn(string body)
    {
        try
        {
            using var json = JsonDocument.Parse(body);
            return json.RootElement is { ValueKind: JsonValueKind.Object } reply && reply.TryGetProperty("error", out var error)
                ? error.ToString()
                : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    private Task<string?> SubmitTextFile() => SendInTurnAsync(textFileUploadMethods);

    private Task<string?> SubmitPlane() => SendInTurnAsync([.. Enum.GetValues<ReportType>().Select<ReportType, Func<HttpRequestMessage>>(
        type => type == ReportType.ScreenShot ? BuildScrrenShotUploadRequest : () => BuildJsonRequest(type))]);

    private async Task<string?> SendInTurnAsync(Func<HttpRequestMessage>[] builders)
    {
        foreach (var build in builders)
        {
            using var request = build();
            if (await Background.Run(() => SendAsync(request)) is { } error)
                return error;
            Progress += 1f / builders.Length;
        }
        return null;
    }

    /// <summary>Why the request failed, or null.</summary>
    private async Task<string?> SendAsync(HttpRequestMessage request)
    {
        try
        {
            using var client = new HttpClient(Connect()) { Timeout = TimeSpan.FromSeconds(NetworkClient.DefaultTimeOut) };
            using var response = await client.SendAsync(request);
            var body = await response.Content.ReadAsStringAsync();
            return ErrorIn(body) ?? (response.StatusCode == HttpStatusCode.OK ? null : $"{(int)response.StatusCode} {body}".Trim());
        }
        catch (HttpRequestException error)
            when (error.HttpRequestError is HttpRequestError.InvalidResponse or HttpRequestError.ResponseEnded)
        {
            return "Completion State Unknown";
        }
        catch (Exception error) when (error is HttpRequestException or OperationCanceledException)
        {
            return error.Message;
        }
    }
}
