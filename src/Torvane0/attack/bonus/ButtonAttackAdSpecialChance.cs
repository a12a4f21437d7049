/*
 * Shows itself only while GetSpecialChanceState says CountDown, with the time left as its caption.
 * A tap opens the offer again through PopupAttackAdSpecialChance.ShowAsyncIfCan.
 */
namespace Torvane0.Outgame;

/// <summary>Reopens a special chance that was declined, for as long as it stands.</summary>
public sealed class ButtonAttackAdSpecialChance(float size) : HomePoller
{
    private Button _button = null!;
    private Label _textRemainTime = null!;

    protected override Node Layout() => _button = TileButton("Icons/Reward/AttackCoin", "", size).Holding(Badge());

    protected override void OnCreate()
    {
        // The tile is made with an empty caption, and its label carries the countdown.
        _textRemainTime = _button.Label!;
        _button.OnClickAsObservableWithSE().Subscribe(_ => PopupAttackAdSpecialChance.ShowAsyncIfCan(Lifetime).Forget()).AddTo(this);
    }

    protected override void OnStart()
    {
        base.OnStart();
        // Hides the button as soon as the offer is taken, without waiting for a poll.
        AttackDataService.I.PlayerAttack.Subscribe(_ => RefreshActive()).AddTo(this);
    }

    protected override void Poll()
    {
        // The window also closes by time alone, which no data change announces.
        RefreshActive();
        var shownAt = AttackDataService.I.PlayerAttack.Value?.LastSpecialChanceShownAt ?? 0;
        _textRemainTime.Text = MWUtil.Time.GetRemainTime(PopupAttackAdSpecialChance.WindowSeconds, shownAt).ToRemainTimeStringMinSecOnly();
    }

    private void RefreshActive() => SetActive(PopupAttackAdSpecialChance.GetSpecialChanceState() == AttackSpecialChanceState.CountDown);
}
