/*
 * Runs one long tap at a time. ConnectAsync registers StartProgress with the field; after a start,
 * OnUpdate advances the slider and calls the object's callbacks until the bar is full.
 * StopProgress closes the bar and tells the object, while EndProgress only closes it. The slider's
 * value is the clock itself, so it advances even for an object that hides its bar.
 */
namespace Torvane0.Ingame;

/// <summary>The bar of a long tap, and its clock: it calls the object's handlers with the local character.</summary>
public sealed class ProgressBarController : Component
{
    private static readonly SceneRef<ProgressBarController> Live = new();

    private const float GainPerFrame = 0.48f;
    private const float FrameSeconds = 0.01666f;
    private const int ConnectTimeout = 35;

    /// <summary>The prompts and gauges of what is worked stand above the player.</summary>
    private const float BelowFeet = -130;

    private Slider progressBar = null!;
    private GaugeLook _fill = null!;
    private BaseAnimator _animator = null!;
    private Label _text = null!;
    private LongTapObject? _longTapObj;
    private bool _isProgressNow;

    public static ProgressBarController? Instance { get => Live.Value; private set => Live.Value = value; }

    public bool IsActive { get; private set; }

    private static PlayerChara? Me => ThisMatch.Me;

    public void StartProgress(LongTapObject ltobj)
    {
        _longTapObj = ltobj;
        progressBar.MaxValue = ltobj.ProgressMaxValue;
        _text.Text = ltobj.ProgressText;
        _isProgressNow = true;
        SetProgressBarActive(true);
    }

    /// <summary>The finger was lifted or the character moved. The last object hears of it even if it had completed.</summary>
    public void StopProgress()
    {
        EndProgress();
        if (Me is { } me)
            _longTapObj?.OnCancelCB?.Invoke(me);
    }

    public void EndProgress()
    {
        _isProgressNow = false;
        SetProgressBarActive(false);
    }

    public void SetProgressBarActive(bool isActive)
    {
        // Without this return, a StopProgress after a completed tap would play Hide a second time.
        if (isActive == IsActive)
            return;

        IsActive = isActive;
        if (isActive)
        {
            progressBar.Value = 0;
            _animator.SetActive(_longTapObj is { IsShowProgress: true });
        }

        if (_animator.Node.ActiveInHierarchy)
            _animator.PlayWithoutCoroutine(isActive ? "Show" : "Hide");
    }

    protected override Node Layout() => FullScreen(
        Hud.Plated(Column(_text = Outlined(), progressBar = Gauge(Theme.Amber, 32).Wide(280)).Gap(4).Padded(16, 8).Snug()).Named("Wrapper")
            .At(Anchor.Center, 0, BelowFeet).Hidden()
            .With(new Animator(Overlay.Show, Overlay.Hide)).With(_animator = new BaseAnimator())).Untouchable();

    protected override void OnCreate()
    {
        Instance = this;
        _fill = progressBar.GetComponent<GaugeLook>()!;
        ConnectAsync().Forget();
    }

    protected override void OnUpdate()
    {
        if (!_isProgressNow || _longTapObj is not { } target || Me is not { } me)
            return;

        if (me.IsDead || me.IsInfection || (IngameService.IsResultShown && !ThisMatch.IsBoss))
        {
            StopProgress();
            return;
        }

        // Activation reset the value to 0, so 0 means that this tap has not advanced yet.
        if (progressBar.Value == 0)
            target.OnStartCB?.Invoke(me);

        // At speed 1, a frame of 0.01666 s adds 0.48, so a maximum of 40 takes 84 frames, about
        // 1.4 s.
        progressBar.Value += Time.Delta / FrameSeconds * GainPerFrame * DebugService.MapGimmick.GimmickSpeed;
        _fill.Snap();
        target.OnUpdateCB?.Invoke(me, progressBar.Value);
        if (progressBar.Value < progressBar.MaxValue)
            return;

        // Closing comes before the callback, so a handler that starts another tap does not have it
        // ended here.
        EndProgress();
        target.OnCompleteCB?.Invoke(me);
    }

    private async Task ConnectAsync()
    {
        // The wait also ends when this component dies, hence the second check before the handler
        // is set.
        await UniTaskExtension.WaitUntil(
            () => !this.IsAlive || GridController.Instance.IsAlive, typeof(ProgressBarController), ConnectTimeout);
        if (this.IsAlive)
            ThisMatch.Field?.OnPlayLongTap = StartProgress;
    }
}
