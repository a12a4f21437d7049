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
