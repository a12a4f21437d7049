namespace Torvane0.Gather.Bonus;

/// <summary>Makes a button open an event's bonus list, and shows it only during a limited all-out war.</summary>
public sealed class ButtonGatherBonus(BonusEventType bonusEventType) : Component
{
    private const int PeriodFrames = 60;

    private readonly BonusEventType _bonusEventType = bonusEventType;

    protected override void OnStart()
    {
        GetComponent<Button>()!.OnClick.RefreshListenerWithSE(() => PopupGatherBonus.Show(_bonusEventType));
        Observable.TimerFrame(0, PeriodFrames).Subscribe(_ => SetActive(BonusEventType.AllOutWar.CurrentGroupId() is not null)).AddTo(this);
    }
}
