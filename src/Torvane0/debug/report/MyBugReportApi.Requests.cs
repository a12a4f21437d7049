/*
 * Builds the requests that carry one bug report to the chat service. The text file and the
 * screenshot go through Upload as multipart forms, while system information and console entries
 * can go to the web hook as JSON with coloured attachments. Both routes share LinesOf, TitleOf and
 * TraceOf, so a change there alters both. The builders read _logId, so Submit must set it before
 * they run.
 */
using System.Text;
using System.Text.Json;

namespace Torvane0.Debugging;

partial class MyBugReportApi
{
    private const string SystemInfoColor = "#000000";
    private const string ErrorLogColor = "#FF0000";
    private const string WarningLogColor = "#FFD700";
    private const string NormalLogColor = "#708090";

    private static string LinesOf(InfoCategory category) =>
        string.Concat(category.Entries.Select(entry => $"[{entry.Key}, {entry.Value}]\n"));

    private static string TitleOf(ConsoleEntry entry) => $"{entry.Type} : {entry.Message}";

    /// <summary>
    /// The repeat count follows the stack trace with no separator of its own, so it stands on its
    /// own line only if the trace ends with a line break.
    /// </summary>
    private static string TraceOf(ConsoleEntry entry) => $"{entry.StackTrace}{entry.Count}\n";

    private static string ColorOf(ConsoleEntry entry) => entry.Type switch
    {
        ConsoleLogType.Error or ConsoleLogType.Exception => ErrorLogColor,
        ConsoleLogType.Warning => WarningLogColor,
        _ => NormalLogColor,
    };

    private static HttpRequestMessage Upload(string title, string extension, string mediaType, byte[] bytes, params (string, string)[] more)
    {
        var form = new MultipartFormDataContent();
        (string, string)[] fields =
            [("token", SlackAPISetting.AccessToken), ("channels", SlackAPISetting.Channels), ("title", title), .. more];
        foreach (var (name, value) in fields)
            form.Add(new StringContent(value), name);
        var file = new ByteArrayContent(bytes);
        // Added without validation because the text report passes "text", which has no subtype and
        // would be rejected by the typed ContentType header.
        file.Headers.TryAddWithoutValidation("Content-Type", mediaType);
        form.Add(file, "file", title + extension);
        // The request owns the form and its parts, so disposing the request after sending releases
        // them too.
        return new HttpRequestMessage(HttpMethod.Post, SlackAPISetting.SlackApiUrl + UploadEndPoint) { Content = form };
    }

    private HttpRequestMessage BuildAllReportTextRequest() => Upload($"BugReport ({_logId})", ".txt", "text", Encoding.UTF8.GetBytes(
        $"BugReport<{_logId}>\n\n"
        + $"Email : {_bugReport.Email}\n\n\n"
        + $"--------------Description-------------------\n{_bugReport.Description}\n\n\n"
        + "--------------SystemInfo-------------------\n"
        + string.Concat(_bugReport.SystemInformation.Select(category => $"■{category.Name}\n{LinesOf(category)}\n"))
        + "master -> prd\n\n\n"
        + "--------------Console-------------------\n"
        + string.Concat(_bugReport.ConsoleLog.Select(entry => $"- {TitleOf(entry)}\n{TraceOf(entry)}"))
        + "\n\n"));

    private HttpRequestMessage BuildScrrenShotUploadRequest() => Upload(
        $"ScreenShot ({_logId})", ".png", "image/png", _bugReport.Png,
        ("username", SlackAPISetting.UserName), ("initial_comment", _bugReport.Description));

    private HttpRequestMessage BuildJsonRequest(ReportType type)
    {
        // Both branches must create anonymous objects with the same property names, types and
        // order. Only then do they share one type, which the conditional expression needs in order
        // to compile.
        var attachments = type == ReportType.SystemInfo
            ? _bugReport.SystemInformation.Select(info => new { title = info.Name, text = LinesOf(info), color = SystemInfoColor })
            : _bugReport.ConsoleLog.Select(entry => new { title = TitleOf(entry), text = TraceOf(entry), color = ColorOf(entry) });
        // The property names become the JSON keys exactly as written, so renaming one changes the
        // message that is sent. With log id 42, the system information message is headed
        // "SystemInfo (42)".
        var json = JsonSerializer.Serialize(new { username = SlackAPISetting.UserName, text = $"{type} ({_logId})", attachments });
        return new HttpRequestMessage(HttpMethod.Post, SlackAPISetting.WebHookUrl)
        {
            Content = new StringContent(json, Encoding.UTF8, "application/json"),
            Headers = { { "Accept", "application/json" }, { "Method", "POST" } },
        };
    }
}
