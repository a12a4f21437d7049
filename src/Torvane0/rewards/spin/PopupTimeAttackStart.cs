/*
 * Shows how many escapes of the current chain are done, the time left for the next one, and the
 * wheel as a preview. Layout fills _missions with one bright star per step, and OnCreate then
 * switches them by the player's count.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The progress of a time attack, and the wheel that it leads to.</summary>
public sealed class PopupTimeAttackStart : BasePopup
{
    private const int StreakLength = 5;

    private readonly List<Node> _missions = [];
    private Label _textRemainTime = null!;

    public static string Path() => "Prefabs/Outgame/Spin/PopupTimeAttackStart";

    protected override Node Layout() => Dialog(
        title: _Title = Heading("タイムアタック中！"),
        body: Column(
            _Description = Paragraph("時間内に5回脱出してルーレットをまわそう"),
            Row([.. Enumerable.Range(0, StreakLength).Select(_ => Mission())]),
            Pill(Icon("Icons/Menu/Clock", 32), _textRemainTime = Line()),
            Space(0),
            Node.Create<SpinWheel>()),
        buttons: [_OkButton = PrimaryButton()]);

    protected override void OnCreate()
    {
        base.OnCreate();
        var player = PlayerDatas.PlayerEntity;
        // The limit is a point in time in seconds, so the current time is taken off. This happens
        // once, and the text does not count down while the popup is open.
        var remain = TimeSpan.FromSeconds(player.NextDravikFiveTimeLimitAt - MWUtil.Time.GetRunningNow());
        _textRemainTime.Text = $"{player.ContinuousDravikFiveCount + 1}回目達成まで残り {remain.ToRemainTimeString().Red()}";
        // With a count of 2, stars 0 and 1 light up and the text above names the third escape.
        foreach (var (index, mark) in _missions.Index())
            mark.Active = index < player.ContinuousDravikFiveCount;
    }

    private Node Mission()
    {
        _missions.Add(Icon("Star", 64).At(Anchor.Center));
        return Icon("StarOff", 64).Holding(_missions[^1]);
    }
}
