namespace Fenmoor.Shared.UI.LongTap;

public interface ILongTapContinueTrigger
{
    Observable<Unit> TapDown { get; }

    Observable<Unit> TapUp { get; }
}

public interface ILongTapTrigger : ILongTapContinueTrigger
{
    /// <summary>The next press; cancelled when the trigger is destroyed.</summary>
    Task TapDownAsync { get; }

    Task TapUpAsync { get; }
}

/// <summary>Turns the presses and releases on its node into streams.</summary>
public class LongTapTrigger : Component, IPressHandler, ILongTapTrigger
{
    private readonly Subject<Unit> _onPointerDown = new();
    private readonly Subject<Unit> _onPointerUp = new();

    public Observable<Unit> TapDown => _onPointerDown;

    public Observable<Unit> TapUp => _onPointerUp;

    public Task TapDownAsync => TapDown.FirstAsync(Lifetime);

    public Task TapUpAsync => TapUp.FirstAsync(Lifetime);

    public void OnPointerDown(PointerEvent pointer) => _onPointerDown.OnNext(Unit.Default);

    public void OnPointerUp(PointerEvent pointer) => _onPointerUp.OnNext(Unit.Default);
}

/// <summary>A trigger that carries the seconds for a <see cref="LongTapContinueValidate"/>.</summary>
public sealed class LongTapContinueTrigger(float delayInterval, float increaseInterval) : LongTapTrigger
{
    private readonly float _delayInterval = delayInterval;
    private readonly float _increaseInterval = increaseInterval;

    public float DelayInterval => _delayInterval;

    public float IncreaseInterval => _increaseInterval;
}
