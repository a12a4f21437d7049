/*
 * Derives four streams of choices from one button, three from its clicks and one from a
 * LongTapTrigger found or added on its node. A press counts as long after 500 ms. The throttle and
 * the single choice start afresh for each subscription.
 */
using Fenmoor.Shared.UI.LongTap;

namespace Fenmoor.Shared.UI;

/// <summary>The choices made with one button. Each carries what its view shows at that moment.</summary>
internal sealed class ButtonSelection<T>(Button input, Func<T> current) : ISelectable<T>
{
    private readonly TimeSpan _reInputSpan = TimeSpan.FromSeconds(1);
    private readonly LongTapValidate _longTapValidate = new(TimeSpan.FromMilliseconds(500));
    private readonly LongTapTrigger _longTapTrigger = input.Node.GetOrAddComponent<LongTapTrigger>();

    public Observable<T> OnSelect => input.OnClick.AsObservable().Select(_ => current());

    public Observable<T> OnSelectDefendChattering => OnSelect.ThrottleFirst(_reInputSpan);

    public Observable<T> OnSelectOnce => OnSelect.Take(1);

    public Observable<T> OnSelectByLongTap => _longTapValidate.Validate(_longTapTrigger).Select(_ => current());
}
