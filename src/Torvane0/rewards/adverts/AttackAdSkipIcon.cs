/*
 * Offers a second button beside a video button while the ad-skip pass is in effect. The pass
 * service and a regular look at the target button both write to Data, and Refresh shows or hides
 * the icon from it. A press runs the target's own click handler with the static skip flag raised,
 * and lowers the flag three seconds later.
 */
namespace Torvane0.UI;

/// <summary>
/// The default, all false, keeps the icon hidden until both the button and the pass are reported
/// usable.
/// </summary>
public readonly record struct AttackAdSkipIconData(bool IsButtonInteractable, bool CanAdSkipAttackAdSkipServiceData, bool CanHide);

/// <summary>Shows beside a video button while the ad-skip pass lasts, and presses it with the video skipped.</summary>
public sealed class AttackAdSkipIcon(Button targetButton, Node? targetBadge = null) : Component
{
    private const int PollFrames = 60;
    private const int SkipSeconds = 3;

    private Button _button = null!;
    private Image _badgeOverride = null!;

    public ReactiveProperty<AttackAdSkipIconData> Data { get; } = new();

    public void RefreshAttackAdSkipService(AttackAdSkipServiceData data) =>
        Data.Value = Data.Value with { CanAdSkipAttackAdSkipServiceData = data.IsInEffectAdSkip };

    public void Refresh(AttackAdSkipIconData data)
    {
        SetActive(data is { IsButtonInteractable: true, CanAdSkipAttackAdSkipServiceData: true, CanHide: false });
        _badgeOverride.SetActive(targetBadge is { Active: true });
    }

    protected override Node Layout() => _button = TileButton("Icons/Reward/AttackAdSkipPass", "スキップ", 80).Holding(_badgeOverride = Badge());

    protected override void OnStart()
    {
        _button.OnClick.AddListener(() => PressTargetAsync().Forget());
        AttackAdSkipService.I.Data.Subscribe(RefreshAttackAdSkipService).AddTo(this);
        // Prepend makes the first check at once; without it the icon would stay hidden for the
        // first 60 frames.
        Observable.IntervalFrame(PollFrames).Prepend(Unit.Default)
            .Subscribe(_ => Data.Value = Data.Value with { IsButtonInteractable = targetButton is { IsAlive: true, Interactable: true } })
            .AddTo(this);
        Data.Subscribe(Refresh).AddTo(this);
    }

    private async Task PressTargetAsync()
    {
        // The icon learns only once a second that its button is used up.
        if (!targetButton.Interactable)
            return;
        // Raised before the click, so that a handler asking for its video during Invoke already
        // finds it set.
        AttackAdSkipService.IsForceSkipAd = true;
        targetButton.OnClick.Invoke();
        await Wait.Seconds(SkipSeconds);
        AttackAdSkipService.IsForceSkipAd = false;
    }
}
