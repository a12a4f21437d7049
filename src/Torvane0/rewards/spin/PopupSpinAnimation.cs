/*
 * Plays one turn of the wheel: the light pulses until the button is pressed, then the reward is
 * drawn, handed over for payment, and told when the wheel stops. The pulse is a loop made by
 * _eventInitializer, whose second event jumps back to the first. StartSpin breaks that loop, and
 * the popup hides itself once the reward has been applied.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>One turn of the reward wheel. Its reward is paid as it starts; it closes once the player has been told.</summary>
public sealed class PopupSpinAnimation : BasePopup
{
    // The light pulses between the two events until the wheel starts, and then swells.
    private static readonly Clip Light = new Clip("Light", 2, Ease.InOutSine)
        .Scale("", (0f, 0.6f), (0.3f, 1f), (0.9f, 1.12f), (1.5f, 1f), (2f, 1.4f))
        .Event<SpinAnimationEventInitializer>(0.3f, events => events.OnAnimationEvent1())
        .Event<SpinAnimationEventInitializer>(1.5f, events => events.OnAnimationEvent2());

    private readonly Animator _animator = new(Light);
    private readonly SpinAnimationEventInitializer _eventInitializer = new();
    private SpinWheel _spin = null!;
    private Button _btn = null!;

    public Action? OnSpinStart { get; set; }

    public static string Path() => "Prefabs/Outgame/Spin/PopupSpinAnimation";

    protected override Node Layout() => PopupFrame(Column(
        Box(0, 0, Glow(Theme.Amber.WithAlpha(0.5f), 720), Rays(760)).At(Anchor.Center).With(_eventInitializer).With(_animator),
        Ribbon(_Title = Heading("ごほうびルーレット")),
        _spin = Node.Create<SpinWheel>(),
        _btn = HeroButton("まわす")).Gap(Theme.Margin * 2).At(Anchor.Center));

    protected override void OnCreate()
    {
        base.OnCreate();
        _spin.OnTick = () => GAM.I?.PlaySeAsync("SpinBeep", cancellationToken: Lifetime).Forget();
        _eventInitializer.CallbackAnimationEvent2 = () => PlayFromEvent(0);
        _btn.OnClick.RefreshListenerWithSE(StartSpin);
    }

    private void StartSpin()
    {
        _btn.Interactable = false;
        // The stop callback needs tell, but tell can be made only from the reward that Spin
        // returns. The lambda captures the variable and reads it when the wheel stops, by which
        // time it is set.
        Func<BasePopup?>? tell = null;
        var reward = _spin.Spin(() => tell?.Invoke());
        tell = RewardApplyService.PayAhead(
            new(reward.RewardType, reward.RewardValue) { Settle = SpinService.EndChain, OnAppliedReward = () => Hide() });
        OnSpinStart?.Invoke();
        // Without this callback the second event no longer jumps back, so the clip runs on from
        // 1.5 to its end and the light swells.
        _eventInitializer.CallbackAnimationEvent2 = null;
        PlayFromEvent(1);
    }

    /// <summary>
    /// Play takes a share of the clip's length: the event at 0.3 of 2 gives 0.15, and the one at
    /// 1.5 gives 0.75.
    /// </summary>
    private void PlayFromEvent(int index) => _animator.Play(Light.Name, Light.Events[index].Time / Light.Length);
}
