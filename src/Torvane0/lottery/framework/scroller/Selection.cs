namespace Torvane0.Lottery;

/// <summary>A view that was chosen, and the item that it showed at that moment.</summary>
public sealed record SelectCellView<TData, TView>(TView View, TData Data);

/// <summary>The four ways to choose something from a list.</summary>
/// <param name="OnSelectDefendChattering">Taps, less those within a second of the last that passed.</param>
/// <param name="OnSelectOnce">The first tap on each view, whatever it shows later.</param>
public sealed record Selection<T>(
    Observable<T> OnSelect, Observable<T> OnSelectDefendChattering, Observable<T> OnSelectOnce, Observable<T> OnSelectByLongTap)
{
    public static Selection<T> Of(Button input, Func<T> current)
    {
        var taps = input.OnClick.AsObservable().Select(_ => current());
        var longTaps = new LongTapValidate(TimeSpan.FromMilliseconds(500)).Validate(input.Node.GetOrAddComponent<LongTapTrigger>());
        return new(taps, taps.ThrottleFirst(TimeSpan.FromSeconds(1)), taps.Take(1), longTaps.Select(_ => current()));
    }
}

/// <summary>Merges the selections of a list's views as they are made.</summary>
internal sealed class SelectionHub<T>
{
    private readonly Subject<T> _taps = new();
    private readonly Subject<T> _calmTaps = new();
    private readonly Subject<T> _firstTaps = new();
    private readonly Subject<T> _longTaps = new();

    public Selection<T> Merged => new(_taps, _calmTaps, _firstTaps, _longTaps);

    public void Add(Selection<T> view, SceneObject owner)
    {
        view.OnSelect.Subscribe(_taps.OnNext).AddTo(owner);
        view.OnSelectDefendChattering.Subscribe(_calmTaps.OnNext).AddTo(owner);
        view.OnSelectOnce.Subscribe(_firstTaps.OnNext).AddTo(owner);
        view.OnSelectByLongTap.Subscribe(_longTaps.OnNext).AddTo(owner);
    }
}
