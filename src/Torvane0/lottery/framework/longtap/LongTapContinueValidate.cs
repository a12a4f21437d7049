/*
 * Emits a steady run of events while a press lasts, from a timer that is started for each press
 * and cut off by the next release. The trigger overload only unpacks the two streams and passes
 * them to the other one. Missing streams give an empty result through LongTapValidate.Refuse.
 */
using Fenmoor.Shared.UI.LongTap;

namespace Fenmoor.Shared.UI.LongTapContinue;

/// <summary>Repeats at a fixed pace for as long as a press is held beyond the threshold.</summary>
public sealed class LongTapContinueValidate(TimeSpan longTapThreshold, TimeSpan incrementTime)
{
    private readonly TimeSpan _longTapThreshold = longTapThreshold;
    private readonly TimeSpan _incrementTime = incrementTime;

    /// <summary>
    /// With a threshold of 500 ms and an increment of 100 ms, events come 600, 700 and 800 ms after
    /// the press.
    /// </summary>
    public Observable<Unit> Validate(Observable<Unit>? onPointerDown, Observable<Unit>? onPointerUp, Node gameObject) =>
        onPointerDown is null || onPointerUp is null
            ? LongTapValidate.Refuse("LongTapContinueValidate: onPointerDown or onPointerUp is null")
            : onPointerDown.SelectMany(_ =>
                Observable.Timer(_longTapThreshold + _incrementTime, _incrementTime, gameObject.Lifetime).TakeUntil(onPointerUp));

    public Observable<Unit> Validate(ILongTapContinueTrigger? trigger, Node? gameObject) => trigger is null || !gameObject.IsAlive
        ? LongTapValidate.Refuse("LongTapContinueValidate: trigger or gameObject is null")
        : Validate(trigger.TapDown, trigger.TapUp, gameObject);
}
