/*
 * Passes the choices of many views on through four subjects, one for each way of choosing.
 * Listeners can subscribe before any view exists, as Add connects views later. A subject replays
 * nothing to latecomers.
 */
namespace Fenmoor.Shared.UI;

/// <summary>Merges the choices of a list's views as they are made.</summary>
internal sealed class MergedSelection<T> : ISelectable<T>
{
    private readonly Subject<T> _onSelectStream = new();
    private readonly Subject<T> _onSelectDefendChattering = new();
    private readonly Subject<T> _onSelectOnce = new();
    private readonly Subject<T> _onSelectByLongTap = new();

    public Observable<T> OnSelect => _onSelectStream;

    public Observable<T> OnSelectDefendChattering => _onSelectDefendChattering;

    public Observable<T> OnSelectOnce => _onSelectOnce;

    public Observable<T> OnSelectByLongTap => _onSelectByLongTap;

    /// <summary>
    /// Call this once for each view, or its choices arrive twice. The subscriptions end with the
    /// owner.
    /// </summary>
    public void Add(ISelectable<T> view, SceneObject owner)
    {
        view.OnSelect.Subscribe(_onSelectStream.OnNext).AddTo(owner);
        view.OnSelectDefendChattering.Subscribe(_onSelectDefendChattering.OnNext).AddTo(owner);
        view.OnSelectOnce.Subscribe(_onSelectOnce.OnNext).AddTo(owner);
        view.OnSelectByLongTap.Subscribe(_onSelectByLongTap.OnNext).AddTo(owner);
    }
}
