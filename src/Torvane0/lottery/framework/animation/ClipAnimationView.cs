namespace Fenmoor.Shared.Animator;

using Animator = Torvane0.Engine.Animator;

/// <summary>Plays one state at a time of the animator on its node, at any speed.</summary>
public class ClipAnimationView : Component
{
    private Animator? _anim;

    public string CurrentAnimStateName { get; protected set; } = "";

    public void PlayOnce(string? stateName, float speed = 1) => Play(stateName, speed).Forget();

    /// <summary>Ends with the state, or when it is stopped. A refused name leaves the running play alone.</summary>
    public virtual Task Play(string? stateName, float speed = 1)
    {
        if (ValidateAnimStateName(stateName) is { } fault)
        {
            Log.Error(fault);
            return Task.CompletedTask;
        }

        return IEPlay(stateName!, speed);
    }

    public void Stop() => _anim?.Stop();

    public void ChangeSpeed(float speed) => _anim?.Speed = speed;

    public bool IsFinishedAnim() => _anim is { IsFinished: true, State: { } state } && state.Name == CurrentAnimStateName;

    protected virtual Task IEPlay(string stateName, float speed)
    {
        (CurrentAnimStateName, _anim!.Speed) = (stateName, speed);
        return _anim.PlayAsync(stateName);
    }

    protected override void OnCreate() => _anim = GetComponent<Animator>();

    private string? ValidateAnimStateName(string? stateName) =>
        stateName is null or "" or "None" ? $"{stateName}: ステート名が空またはnullです"
        : _anim is null ? $"{Name}: _animがnullです"
        : !_anim.Has(stateName) ? $"{Name}: {stateName}アニメーションは設定されてません"
        : null;
}
