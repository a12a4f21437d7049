/*
 * Sends bug reports to a fake chat server and checks the order of the posts, their content and how
 * failures are reported. The constructor sets the addresses and token. Send builds a report and
 * submits it through Chat, a handler that records each request in _posts and returns a chosen
 * answer. The form test instead drives the debug console and its own sender.
 */
using System.Net;

namespace Torvane0.Tests;

public class BugReportTests : DebugTest
{
    private readonly List<(string Path, string Body)> _posts = [];

    public BugReportTests() => (SlackAPISetting.SlackApiUrl, SlackAPISetting.AccessToken, SlackAPISetting.WebHookUrl) =
        ("https://chat.example/api", "token-1", "https://chat.example/hook");

    [Fact]
    public void TheTextFileGoesBeforeThePicture()
    {
        Assert.True(Send().WasSuccessful);
        Assert.Equal(["/api/files.upload", "/api/files.upload"], _posts.Select(post => post.Path));
        Assert.Contains("■System\n[OS, Linux]\n\nmaster -> prd", _posts[0].Body);
        // Send logs the same error twice; the report must hold it once, followed by the count 2.
        Assert.Contains("- Exception : Boom\n   at Here\n2\n", _posts[0].Body);
        Assert.Contains("ScreenShot (", _posts[1].Body);
    }

    /// <summary>
    /// In Plane mode one upload is followed by two webhook posts, for the system and for the log.
    /// The token belongs to the upload alone, so the later bodies are searched for it.
    /// </summary>
    [Fact]
    public void TheWebhookGetsTheSystemAndTheLogButNotTheToken()
    {
        PostModeSetting.PostMode = PostModes.Plane;
        Assert.True(Send().WasSuccessful);
        Assert.Equal(["/api/files.upload", "/hook", "/hook"], _posts.Select(post => post.Path));
        Assert.Contains("\"color\":\"#FF0000\"", _posts[2].Body);
        Assert.DoesNotContain(_posts[1..], post => post.Body.Contains("token-1"));
    }

    /// <summary>
    /// The chat can refuse with status 200, so the body's ok flag decides as well. A null status
    /// makes Chat throw as if the connection broke off, when nobody can tell whether the post
    /// arrived.
    /// </summary>
    [Theory]
    [InlineData(HttpStatusCode.OK, """{"ok":false,"error":"invalid_auth"}""", "invalid_auth")]
    [InlineData(HttpStatusCode.NotFound, "no_service", "404 no_service")]
    [InlineData(null, "", "Completion State Unknown")]
    public void TheFirstFailureEndsTheReport(HttpStatusCode? status, string body, string expected)
    {
        var sender = Send(status, body);
        Assert.Equal((true, false, expected), (sender.IsComplete, sender.WasSuccessful, sender.ErrorMessage));
        // The picture must not follow once the text has failed.
        Assert.Single(_posts);
        Assert.Equal([$"Bug Reporter Error: {expected}"], TakeErrors());
    }

    /// <summary>
    /// An empty address and one without https are both refused before any request, with one error
    /// logged.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("http://chat.example/api")]
    public void NothingIsSentWithoutASafeAddress(string url)
    {
        SlackAPISetting.SlackApiUrl = url;
        Assert.False(Send().WasSuccessful);
        Assert.Empty(_posts);
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void TheFormSaysWhenTheChatCannotBeReachedAndMaySendAgain()
    {
        SlackAPISetting.SlackApiUrl = "http://127.0.0.1:1";
        Node.Create<DebugConsole>();
        Tap(Scene.FindByPath("ConsoleButton")!);
        Tap("不具合報告");
        Choose("送信");
        Assert.Contains(Texts, text => text.StartsWith("送信できませんでした"));
        Tap("送信");
        Settle();
        // One error for each attempt shows that the second tap really sent again after the first
        // failure.
        Assert.Equal(2, TakeErrors().Length);
    }

    private MyBugReportApi Send(HttpStatusCode? status = HttpStatusCode.OK, string body = "ok")
    {
        var log = new ConsoleLog();
        log.Add(LogLevel.Error, "Boom\n   at Here");
        log.Add(LogLevel.Error, "Boom\n   at Here");
        var report = new BugReport("me@example.com", "止まる", [new("System", ("OS", "Linux"))], log.Entries, [1]);
        // Replacing Connect keeps the real sender's code in use while no request leaves the
        // process.
        var sender = new MyBugReportApi(report) { Connect = () => new Chat(_posts, status, body) };
        Run(sender.Submit());
        return sender;
    }

    private sealed class Chat(List<(string, string)> posts, HttpStatusCode? status, string body) : HttpMessageHandler
    {
        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            // The request is recorded before the answer is chosen, so a post that then fails still
            // counts in _posts.
            posts.Add((request.RequestUri!.AbsolutePath, await request.Content!.ReadAsStringAsync(cancellationToken)));
            return new(status ?? throw new HttpRequestException(HttpRequestError.ResponseEnded)) { Content = new StringContent(body) };
        }
    }
}
