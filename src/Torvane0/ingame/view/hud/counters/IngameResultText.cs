namespace Torvane0.Ingame;

/// <summary>Has the label on its node rewritten by its owner every second.</summary>
public sealed class IngameResultText : IntervalUpdateMonoBehaviour
{
    public Action<Label>? OnRefresh { get; set; }

    protected override void OnStart()
    {
        var text = GetComponent<Label>()!;
        _onTimerFrameEvent = () => OnRefresh?.Invoke(text);
        _onTimerFrameEvent();
    }
}
