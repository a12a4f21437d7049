/*
 * Turns the state of the advert-skipping pass into a label and a button. AttackAdSkipService feeds
 * Data, and Refresh draws each value; polling sends the same value again. The button works only
 * without a pass, when a tap opens the explanation.
 */
namespace Torvane0.Outgame;

/// <summary>Whether the pass that skips adverts runs, and when it ends.</summary>
public readonly record struct ButtonAttackAdSkipData(bool CanAdSkip, long LimitAt);

/// <summary>The time left on the pass that skips adverts; without one, a tap tells how to get it.</summary>
public sealed class ButtonAttackAdSkip : HomePoller
{
    private Button _button = null!;
    private Label _textTitle = null!;
    private Image _arrow = null!;

    public ReactiveProperty<ButtonAttackAdSkipData> Data { get; } = new();

    protected override Node Layout() => _button = Tappable(Pill(
        Icon("Icons/Reward/AttackAdSkipPass", 40),
        _textTitle = Outlined(size: Theme.TextSmall).Growing(),
        _arrow = Icon("Right", 20)).Padded(12, 0).Wide(168));

    protected override void OnCreate()
    {
        _button.OnClickAsObservableWithSE().Subscribe(_ => Explain()).AddTo(this);
        AttackAdSkipService.I.Data.Subscribe(pass => Data.Value = new(pass.IsInEffectAdSkip, pass.AdSkipFinishedAt)).AddTo(this);
        Data.Subscribe(Refresh).AddTo(this);
    }

    /// <summary>
    /// The value stays the same while time runs on, so it has to be sent again for the countdown to
    /// move.
    /// </summary>
    protected override void Poll() => Data.ForceNotify();

    private static void Explain() => PopupCommon.Show(
        RewardSentenceUtil.Title(RewardType.AttackAdSkipPass),
        "持っている間は、動画を見なくても\nボーナスを受け取れます。\nミッションの報酬で手に入ります。",
        GlobalWord.OK,
        null);

    private void Refresh(ButtonAttackAdSkipData data)
    {
        _button.Interactable = !data.CanAdSkip;
        _arrow.SetActive(!data.CanAdSkip);
        // LimitAt is in seconds on the same clock as GetRunningNow.
        var left = TimeSpan.FromSeconds(data.LimitAt - MWUtil.Time.GetRunningNow());
        // With 90000 seconds left this reads one day and one hour; below a full day it switches to
        // the finer remaining-time format. Without a pass the time is ignored.
        _textTitle.Text = !data.CanAdSkip ? "広告" : left.Days > 0 ? $"{left.Days}日{left.Hours}時間" : left.ToRemainTimeString();
    }
}
