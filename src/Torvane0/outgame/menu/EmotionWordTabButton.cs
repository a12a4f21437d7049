/*
 * Wraps the toggle for one kind of match and reports its kind when switched on. The title is set
 * from the timer event, not in Layout.
 */
namespace Torvane0.Outgame;

/// <summary>The tab of one kind of match on the chat-word screen.</summary>
public sealed class EmotionWordTabButton(EmotionWordUseCaseType type) : IntervalUpdateMonoBehaviour
{
    public EmotionWordUseCaseType Type => type;

    public Toggle Toggle { get; private set; } = null!;

    public bool IsSelected => Toggle.IsOn;

    public Action<EmotionWordUseCaseType>? OnTap { get; set; }

    protected override Node Layout() => Toggle = Tab();

    protected override void OnCreate()
    {
        _onTimerFrameEvent = () => Node.GetComponentInChildren<Label>()!.Text = type.Title() ?? "";
        Toggle.OnValueChanged.RefreshListenerWithSE(isOn =>
        {
            // The tab being left also raises this event, and must not rebuild the list.
            if (isOn)
                OnTap?.Invoke(type);
        });
    }
}
