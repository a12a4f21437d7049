namespace Torvane0.Debugging;

/// <summary>The console's tab with the problem-report form.</summary>
public sealed class MyBugReportTabController(ConsoleLog log, CanvasGroup console) : Component
{
    private InputField _email = null!;
    private InputField _description = null!;
    private Button _send = null!;
    private Slider _progress = null!;
    private Label _status = null!;
    private MyBugReportApi? _sender;

    protected override Node Layout() => Column(
            Section("メールアドレス"),
            _email = TextField("返信先(任意)", limit: 64).Named("Email"),
            Section("内容"),
            _description = TextField("起きたことと、その手順", limit: 500).Named("Problem"),
            Paragraph("画面の画像、端末情報、ログを添えて送ります", Theme.TextSmall).Tinted(Theme.Muted),
            _send = PrimaryButton("送信"),
            _progress = Gauge().Hidden(),
            _status = Paragraph())
        .Aligned(Anchor.Top);

    protected override void OnCreate()
    {
        Array.ForEach([_email, _description], DebugKit.ClipLongText);
        _description.SelectsAllOnFocus = false;
        _send.OnClick.RefreshListenerWithSE(() => SendAsync().Forget());
        _send.Interactable = SlackAPISetting.IsConfigured;
        _status.Text = SlackAPISetting.IsConfigured ? "" : "送信先が設定されていません\n(docs/debug.md)";
    }

    protected override void OnUpdate() => _progress.Value = _sender?.Progress ?? 0;

    private async Task SendAsync()
    {
        (_send.Interactable, _status.Text, _sender) = (false, "", null);
        var report = new BugReport(_email.Text, _description.Text, SystemInformation.Collect(), log.Entries, await TakeScreenshotAsync());
        _sender = new MyBugReportApi(report);
        _progress.SetActive(true);
        await _sender.Submit();
        _progress.SetActive(false);
        (_send.Interactable, _status.Text) = (true, _sender.WasSuccessful ? "送信しました" : $"送信できませんでした\n{_sender.ErrorMessage}");
    }

    private async Task<byte[]> TakeScreenshotAsync()
    {
        console.Alpha = 0;
        await Wait.NextFrame(Lifetime);
        var picture = ScreenCapture.Take();
        console.Alpha = 1;
        return picture.EncodePng();
    }
}
