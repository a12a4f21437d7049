namespace Fenmoor.Shared.UI;

/// <summary>The four ways to choose something from a list.</summary>
public interface ISelectable<T>
{
    Observable<T> OnSelect { get; }

    /// <summary>Taps, less those within a second of the last that passed.</summary>
    Observable<T> OnSelectDefendChattering { get; }

    /// <summary>The first tap on each view, whatever it shows later.</summary>
    Observable<T> OnSelectOnce { get; }

    Observable<T> OnSelectByLongTap { get; }
}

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

    public void Add(ISelectable<T> view, SceneObject owner)
    {
        view.OnSelect.Subscribe(_onSelectStream.OnNext).AddTo(owner);
        view.OnSelectDefendChattering.Subscribe(_onSelectDefendChattering.OnNext).AddTo(owner);
        view.OnSelectOnce.Subscribe(_onSelectOnce.OnNext).AddTo(owner);
        view.OnSelectByLongTap.Subscribe(_onSelectByLongTap.OnNext).AddTo(owner);
    }
}
