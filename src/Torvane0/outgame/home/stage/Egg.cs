/*
 * Shows how long the player's egg has left and passes on taps. Refresh does the work: OnCreate
 * hands it to the base class's timer event, and it redraws from the stored LastEggGotAt and the
 * running clock. No countdown is kept here, so changing the stamp is enough to restart it.
 */
namespace Torvane0.Outgame;

/// <summary>The player's egg, counting down to its hatching.</summary>
public sealed class Egg : IntervalUpdateMonoBehaviour
{
    private static readonly Clip Wobble = new Clip("Wobble", 0.9f, Ease.InOutSine).Angle("", 0, 9, -9, 6, 0, 0).Looping();

    private Image _eggClose = null!;
    private Image _eggOpen = null!;
    private Label _textTime = null!;
    private Label _textValue = null!;
    private Button _btn = null!;
    private Slider _slider = null!;
    private Node _ready = null!;

    public Action? OnTapClosed { get; set; }

    public Action? OnTapCompleted { get; set; }

    /// <summary>
    /// A stamp below 1 counts as no egg. Without that test, a stamp of 0 would give a huge Elapsed
    /// and show an open egg.
    /// </summary>
    public static bool IsCompleted => PlayerDatas.PlayerEntity.LastEggGotAt >= 1 && Elapsed > HatchSeconds;

    private static float HatchSeconds => MasterDatas.GetParam("egg_timer", 300);

    private static double Elapsed => MWUtil.Time.GetRunningNow() - PlayerDatas.PlayerEntity.LastEggGotAt;

    public void Refresh()
    {
        // An egg from the future was found while the clock was wrong.
        if (Elapsed < 0)
            PlayerDatas.PlayerEntity.LastEggGotAt = (long)MWUtil.Time.GetRunningNow();

        // The cast drops the fraction: with 300 to wait and 120.5 elapsed, 179 remain and the
        // gauge gets 121. Past the end this goes negative, so the text is held at 0.
        var eggRemain = (int)(HatchSeconds - Elapsed);
        _eggClose.SetActive(!IsCompleted);
        _eggOpen.SetActive(IsCompleted);
        _ready.SetActive(IsCompleted);
        _textTime.Text = $"{Math.Max(eggRemain, 0)}pt";
        _textTime.SetActive(!IsCompleted);
        _slider.ShowFilling(HatchSeconds - eggRemain, HatchSeconds);
        _textValue.Text = $"<color=yellow>{_slider.Value:00000}</color>/{_slider.MaxValue:00000}";
    }

    protected override Node Layout() => _btn = Tappable(Column(
        Box(
            112, 112,
            _eggClose = Picture("Textures/Egg/Normal", 98, 105).At(Anchor.Center),
            _eggOpen = Picture("Textures/Egg/NormalCracked", 98, 105).At(Anchor.Center).With(new Animator(Wobble)),
            _textTime = Outlined().Sized(128, 32).At(Anchor.Top, 0, 16),
            _ready = Chip("タップ！", Theme.Rose).At(Anchor.Top, 0, 16).With(new Animator(Motion.Pulse))),
        Layers(_slider = WashedGauge().Wide(140), _textValue = Outlined(size: Theme.TextSmall))).Gap(0));

    protected override void OnCreate()
    {
        // The handler is chosen at the tap, so the owner may set either action later.
        _btn.OnClick.RefreshListenerWithSE(() => (IsCompleted ? OnTapCompleted : OnTapClosed)?.Invoke());
        _onTimerFrameEvent = Refresh;
    }
}
