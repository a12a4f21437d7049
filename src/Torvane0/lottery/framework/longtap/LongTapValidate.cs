/*
 * Decides whether a press lasts for the threshold, either for a stream of presses or for a single
 * one awaited as a task. Both forms race a timer against the release. The trigger overloads feed
 * in the two signals of one trigger; a missing trigger is logged and yields no event, or false.
 */
namespace Fenmoor.Shared.UI.LongTap;

/// <summary>Tells a long press from a tap.</summary>
public sealed class LongTapValidate(TimeSpan longTapThreshold)
{
    private const string NoTrigger = "LongTapValidate: trigger is null";

    private readonly TimeSpan _longTapThreshold = longTapThreshold;

    /// <summary>One event for each press that is held for the threshold.</summary>
    public Observable<Unit> Validate(Observable<Unit>? onPointerDown, Observable<Unit>? onPointerUp) =>
        onPointerDown is null || onPointerUp is null
            ? Refuse("LongTapValidate: onPointerDown or onPointerUp is null")
            : onPointerDown.SelectMany(_ => Observable.Timer(_longTapThreshold).TakeUntil(onPointerUp));

    public Observable<Unit> Validate(ILongTapTrigger? trigger) =>
        trigger is null ? Refuse(NoTrigger) : Validate(trigger.TapDown, trigger.TapUp);

    /// <summary>Whether the next press is held for the threshold.</summary>
    public async Task<bool> ValidateAsync(Task onPointerDown, Task onPointerUp, CancellationToken token = default)
    {
        await onPointerDown.WaitAsync(token);
        await Task.WhenAny(onPointerUp, Wait.Seconds(_longTapThreshold.TotalSeconds, token));
        // A cancelled wait also ends the race above, without throwing, so the token is checked
        // before the result is read; otherwise cancelling could count as a long press.
        token.ThrowIfCancellationRequested();
        return !onPointerUp.IsCompleted;
    }

    public Task<bool> ValidateAsync(ILongTapTrigger? trigger, CancellationToken token = default) =>
        trigger is null ? Refuse(NoTrigger).AnyAsync(token) : ValidateAsync(trigger.TapDownAsync, trigger.TapUpAsync, token);

    internal static Observable<Unit> Refuse(string reason)
    {
        Log.Warning($"{reason} use Observable.Empty");
        return Observable.Empty<Unit>();
    }
}
