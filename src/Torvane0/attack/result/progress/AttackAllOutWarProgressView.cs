/*
 * Turns one Data value into a boss bar and its row of rewards. Setting Data runs Refresh, which
 * fits the row to the given rewards and hands each cell its entry, then sends both sliders the
 * same percentage and text together with the style chosen at construction.
 */
namespace AttackProgressView;

/// <summary>The hit points that a boss has left, and the rewards along its bar.</summary>
public readonly record struct AttackAllOutWarProgressViewData(
    BigInteger CurrentValue, BigInteger MaxValue, AttackAllOutWarProgressViewRewardCellData[]? CellDatas);

/// <summary>A war boss's bar, in one of two styles, under its row of damage rewards.</summary>
public sealed class AttackAllOutWarProgressView(AttackAllOutWarProgressSliderViewType sliderViewType) : Component
{
    /// <summary>
    /// Replaces a maximum of zero or less, which also keeps the division in Refresh from dividing
    /// by zero.
    /// </summary>
    private const int MaxValueWhenUnknown = 50;

    private readonly AttackAllOutWarProgressSliderView[] _progressSliderViews =
        [new(AttackAllOutWarProgressSliderViewType.Normal), new(AttackAllOutWarProgressSliderViewType.Big)];

    private Node _content = null!;

    public AttackAllOutWarProgressView() : this(AttackAllOutWarProgressSliderViewType.Normal) { }

    public ReactiveProperty<AttackAllOutWarProgressViewData> Data { get; } = new();

    protected override Node Layout() => Box(560, 130, [
        .. _progressSliderViews.Select(view => Node.Create(view).At(Anchor.Bottom).Node),
        _content = Box(504, 84).Named("Rewards").At(Anchor.Top),
    ]);

    protected override void OnStart() => Data.Subscribe(Refresh).AddTo(this);

    private void Refresh(AttackAllOutWarProgressViewData data)
    {
        // Null hides the row and blanks the text below; an empty array does neither.
        _content.Active = data.CellDatas is not null;
        if (data.CellDatas is { } marks)
        {
            var cells = _content.FitCells<AttackAllOutWarProgressViewRewardCell, AttackAllOutWarProgressViewRewardCellData>(
                PrefabsType.AttackAllOutWarProgressViewRewardCell, marks);
            foreach (var (cell, mark) in cells.Zip(marks))
                cell.Data.Value = mark;
        }

        var max = data.MaxValue > 0 ? data.MaxValue : MaxValueWhenUnknown;
        // Health left shows as the current value alone; at zero or less the text is "0/" and the
        // maximum in smaller type.
        var text = data.CellDatas is null ? ""
            : data.CurrentValue > 0 ? data.CurrentValue.ToReadableString()
            : "0/" + max.ToReadableString().Size(22);
        // Multiplying before the whole-number division keeps the percentage: 1 of 3 gives 33,
        // where dividing first would give 0. Fractions are dropped, so 5 of 1000 gives an empty
        // bar although the text still shows 5.
        foreach (var view in _progressSliderViews)
            view.Data.OnNext(new(sliderViewType, (float)(data.CurrentValue * 100 / max), 100, text));
    }
}
