namespace Torvane0.Common.Animator;

/// <summary>Plays named states of the animator on its node and calls back when they end. A hidden node never calls back.</summary>
public class BaseAnimator : Component
{
    private const float SpeedUpRate = 3;
    private const float FastForwardTimeScale = 2;

    private Engine.Animator? _anim;
    private int _stops;

    public Engine.Animator? Animator => _anim = _anim.IfAlive() ?? GetComponent<Engine.Animator>();

    /// <summary>Called once, after the animation with which the node came to life.</summary>
    public Action? AfterEvent { get; set; }

    /// <summary>The state of the running play; empty when there is none.</summary>
    public string PlayingName { get; set; } = "";

    public Action? AnimationEventCallback1 { get; set; }

    public Action? AnimationEventCallback2 { get; set; }

    public Action? AnimationEventCallback3 { get; set; }

    public void Show(Action? onAfterCb = null) => Show("", onAfterCb);

    public void Show(string keyword, Action? onAfterCb = null) => Play(keyword + "Show", onAfterCb);

    public virtual void Hide(Action? onAfterCb = null) => Play("Hide", onAfterCb);

    public void Play(AnimationName stateName, Action? onAfterCb = null) => Play(System.Enum.GetName(stateName) ?? "", onAfterCb);

    /// <summary>Without an animator the callback follows after one frame, so that nobody is left waiting.</summary>
    public void Play(string stateName, Action? onAfterCb = null)
    {
        if (!this.IsAlive)
        {
            return;
        }

        if (!Node.ActiveInHierarchy)
        {
            Debug.LogWarning($"{Name} is inactive. animation '{stateName}' is skipped.");
            onAfterCb?.Invoke();
            return;
        }

        Animator?.Enabled = true;
        Animator?.Speed = DebugService.Ingame.CanSpeedUpCountDown ? SpeedUpRate : 1;
        PlayingName = stateName;
        if (Animator.CanGetStateInfo())
        {
            Animator.Play(stateName);
        }

        AfterAnimation(() =>
        {
            onAfterCb?.Invoke();
            PlayingName = "";
        });
    }

    public void PlayWithoutCoroutine(string stateName) => Animator?.Play(stateName);

    /// <summary>Jumps to the end. The play that started the state calls back as well.</summary>
    public void SkipCurrentAnimation(Action? onAfterCb = null)
    {
        Animator?.Enabled = true;
        if (PlayingName.Length > 0 && Animator.CanGetStateInfo())
        {
            Animator.Play(PlayingName, 1);
        }

        AfterAnimation(onAfterCb);
    }

    /// <summary>Freezes the animator and drops every pending callback.</summary>
    public void Stop()
    {
        _stops++;
        Animator?.Enabled = false;
    }

    public void OnAnimationEvent1() => AnimationEventCallback1?.Invoke();

    public void OnAnimationEvent2() => AnimationEventCallback2?.Invoke();

    public void OnAnimationEvent3() => AnimationEventCallback3?.Invoke();

    /// <summary>An override must call this first.</summary>
    protected override void OnCreate()
    {
        if (Time.Scale < FastForwardTimeScale)
        {
            Animator?.UsesUnscaledTime = true;
        }

        AfterAnimation(() => AfterEvent?.Invoke());
    }

    private void AfterAnimation(Action? callback) => AfterAnimationAsync(callback, _stops, WhileActive).Forget();

    private async Task AfterAnimationAsync(Action? callback, int stopsAtStart, CancellationToken token)
    {
        await Wait.NextFrame();
        var wait = new WaitForAnimation(Animator);

        // Cancellation is polled rather than thrown: a screenful of cells may be hidden in one frame.
        while (!token.IsCancellationRequested && _stops == stopsAtStart)
        {
            if (!wait.keepWaiting)
            {
                callback?.Invoke();
                return;
            }

            await Wait.NextFrame();
        }
    }
}
