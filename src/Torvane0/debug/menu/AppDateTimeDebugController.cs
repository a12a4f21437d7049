namespace Torvane0.Debugging;

/// <summary>The page that moves the game clock: its rows edit a candidate moment, and one button applies it.</summary>
public sealed class AppDateTimeDebugController : IntervalUpdateMonoBehaviour
{
    private const float ApplyFontSize = 52;

    private static readonly (string Title, Func<DateTime, int, DateTime> Move, Func<DateTime, object> Read)[] Units =
    [
        ("年", (time, by) => time.AddYears(by), time => time.Year),
        ("月", (time, by) => time.AddMonths(by), time => time.Month),
        ("日", (time, by) => time.AddDays(by), time => time.Day),
        ("時", (time, by) => time.AddHours(by), time => time.Hour),
        ("分", (time, by) => time.AddMinutes(by), time => time.Minute),
        ("秒", (time, by) => time.AddSeconds(by), time => time.Second),
        ("曜日", (time, by) => time.AddDays(by), time => time.DayOfWeek),
    ];

    private DateTime _manualDateTime;
    private Label[] _valueTexts = [];
    private Label _toManualDateTimeText = null!;
    private Label _headerSubText = null!;

    private static DateTime _nowDateTime => MWUtil.Time.GetNowDateTime();

    private string _toManualDateTimeButtonString => $"{MWUtil.Time.GetDateTimeString(_manualDateTime)}<color=yellow> に変更</color>";

    public void Init(MWDebugMenuList menu)
    {
        _headerSubText = menu.HeaderSubTitleText;
        _headerSubText.SetActive(true);
        menu.AddItem("サーバー時刻と同期", () => ReturnToServerTimeAsync().Forget());
        _valueTexts = [.. Units.Select(unit => menu.AddEditableItem(unit.Title, "", (_, isPlus) => Step(unit.Move, isPlus)).ValueText)];
        _toManualDateTimeText = menu.AddItem("", Apply).TitleText.Tall(Theme.ButtonHeight).Aligned(Anchor.Center);
        (_toManualDateTimeText.FontSize, _toManualDateTimeText.Wraps) = (ApplyFontSize, false);
        menu.AddSwitch("強制メンテイン", () => DebugService.Network.IsForceMaintenanceNow);
        UpdateHeaderSubText();
        UpdateManualTime(_nowDateTime);
        _onTimerFrameEvent = UpdateHeaderSubText;
    }

    public void UpdateHeaderSubText() => _headerSubText.IfAlive()?.Text = MWUtil.Time.GetDebugMenuHeaderDateTimeString();

    public void UpdateDateTimeItems()
    {
        if (!_headerSubText.IsAlive)
            return;
        _toManualDateTimeText.Text = _toManualDateTimeButtonString;
        foreach (var (label, unit) in _valueTexts.Zip(Units))
            label.Text = $"{unit.Read(_manualDateTime)}";
    }

    public void UpdateManualTime(DateTime now)
    {
        _manualDateTime = now;
        UpdateDateTimeItems();
    }

    private void Step(Func<DateTime, int, DateTime> move, bool isPlus)
    {
        try
        {
            UpdateManualTime(move(_manualDateTime, isPlus ? 1 : -1));
        }
        catch (ArgumentOutOfRangeException)
        {
            // The calendar ends at the years 1 and 9999.
        }
    }

    private void Apply()
    {
        MWUtil.Time.UpdateManualTime(_manualDateTime);
        UpdateHeaderSubText();
    }

    private async Task ReturnToServerTimeAsync()
    {
        MWUtil.Time.IsManualDateTime = false;
        await NTPClient.CheckMaintenanceWithLoading(Lifetime).SuppressCancellation();
        UpdateHeaderSubText();
        UpdateManualTime(_nowDateTime);
    }
}
