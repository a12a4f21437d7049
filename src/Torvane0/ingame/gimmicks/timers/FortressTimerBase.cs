namespace Torvane0.Ingame;

/// <summary>The time left on a tower floor, and how many of its gimmicks are done.</summary>
public abstract class FortressTimerBase : IntervalUpdateMonoBehaviour
{
    protected Label? _textValveCount;
    protected Label? _textValveMaxCount;

    private Slider _sliderRemainTime = null!;
    private Label _textRemainSeconds = null!;

    /// <summary>Called on every refresh once the time is up.</summary>
    public Action? OnTimeup { get; set; }

    protected static TowerGameModeType? Mode => TowerService.SelectedTower?.GameModeType;

    public virtual void Refresh()
    {
        if (!GridController.Instance.IsAlive)
            return;

        var limit = IngameService.CurMapEntity.TimeLimit;
        var remaining = Math.Max(0, limit - IngameService.PastTime);
        _textRemainSeconds.Text = $"{remaining:000}";
        _sliderRemainTime.Value = limit > 0 ? (float)(IngameService.PastTime / limit) : 1;

        var gimmicks = Mode?.CompleteCountables().ToList() ?? [];
        _textValveCount?.Text = $"{gimmicks.Count(gimmick => gimmick.IsCompleted)}";
        _textValveMaxCount?.Text = $"/{gimmicks.Count}";
        if (remaining <= 0)
            OnTimeup?.Invoke();
    }

    protected override void OnCreate() => _onTimerFrameEvent = Refresh;

    /// <summary>The clock, with what the floor asks for beside it.</summary>
    protected Node ClockWith(Node goal) => Pill(
        Icon("Icons/Menu/Clock", 44),
        Column(_textRemainSeconds = Outlined("000", Theme.TextLarge), _sliderRemainTime = Gauge(Theme.Amber, 14).Wide(88)).Gap(0),
        goal).Tall(64).Untouchable();
}
