/*
 * Writes a bonus into a tag in one of two ways. Setting BonusRateValue or BonusEventType runs
 * Refresh, which builds the text from the stored rate. RefreshPercentage and RefreshCount go
 * through Fix instead, which writes a finished text that Refresh no longer replaces; RefreshTotal
 * sums the player's rates and ends there too. Layout has to come first, since it creates the
 * labels they write to.
 */
namespace Torvane0.Gather;

/// <summary>
/// Sets the size of the signs around the number and, in a tag without a total, of the number
/// itself.
/// </summary>
public enum GachaBonusAppealType
{
    Normal = 0,
    Mini = 1,
}

/// <summary>A tag with an event's bonus: that of one skin, the player's total, or a number of medals.</summary>
/// <param name="isTotal">Adds up the player's bonuses when it starts, and has the event's artwork and a button.</param>
/// <param name="withoutPercentUp">Shows the bare percentage.</param>
public sealed class GatherBonusAppeal(GachaBonusAppealType type, bool isTotal = false, bool withoutPercentUp = false) : Component
{
    private const int MiniSignSize = 13;
    private const int NormalSignSize = 30;
    private const int UnitSize = 20;

    private readonly GachaBonusAppealType _type = type;
    private readonly bool _isTotal = isTotal;
    private readonly bool _withoutPercentUp = withoutPercentUp;
    private Button? _button;
    private Label _text = null!;
    private Label? _textDescription;
    private Node _animator = null!;
    private BonusEventType _bonusEventType;
    private int _bonusRateValue;
    /// <summary>
    /// Set by Fix and not cleared again. From then on Refresh leaves the text alone, but still
    /// updates the sparkle, which follows _bonusRateValue, and the artwork.
    /// </summary>
    private bool _isFixed;

    public GatherBonusAppeal() : this(GachaBonusAppealType.Mini)
    {
    }

    public Action? OnTap { get; set; }

    public BonusEventType BonusEventType
    {
        get => _bonusEventType;
        set
        {
            _bonusEventType = value;
            Refresh();
        }
    }

    public int BonusRateValue
    {
        set
        {
            _bonusRateValue = value;
            Refresh();
        }
    }

    public void Refresh()
    {
        var size = _type == GachaBonusAppealType.Mini ? MiniSignSize : NormalSignSize;
        if (!_isFixed)
            _text.Text = _withoutPercentUp ? $"{_bonusRateValue}%" : $"{"+".Size(size)}{_bonusRateValue}{"%UP".Size(size)}";
        _animator.SetActive(_bonusRateValue > 0);
        Node.GetComponentInChildren<GatherBonusAppealImage>()?.BonusEventType = _bonusEventType;
    }

    public void RefreshPercentage(int total) => Fix(_withoutPercentUp ? $"{total}%" : $"+{total}%UP");

    public void RefreshCount(int total) => Fix($"+{total}{"枚".Size(UnitSize)}");

    public void RefreshTotal()
    {
        var type = _bonusEventType;
        _textDescription?.Text = type == BonusEventType.Run ? "コインボーナス" : "イベントボーナス";
        // While no event of this kind runs, the text is not fixed and keeps what Refresh last
        // wrote.
        if (type.CurrentGroupId() is { } groupId)
            RefreshPercentage(BonusEventTypeExtension.RowsOf(groupId).Sum(RateOf));

        // A row the player owns nothing of adds 0 without asking for its rate. Two owned rows at
        // 10 and 5 beside an unowned one make 15, shown as +15%UP.
        int RateOf(GatherBonusEntity row) => type.OwnedCount(row) is > 0 and var owned ? row.GetRate(owned) : 0;
    }

    protected override Node Layout()
    {
        _animator = Picture("UI/Kit/Sparkle", 20, 20).At(Anchor.TopLeft, -6, 6).With(new Animator(Motion.Twinkle(1.2f))).Hidden();
        if (!_isTotal)
        {
            _text = Outlined(size: _type == GachaBonusAppealType.Mini ? Theme.TextSmall : Theme.TextTitle);
            return Chip(_text, Theme.Teal).Holding(_animator);
        }

        return _button = Tappable(ListRow(
            Node.Create<GatherBonusAppealImage>().Sized(72),
            _textDescription = Outlined(),
            Spring(),
            _text = GoldText(size: Theme.TextTitle),
            _animator));
    }

    protected override void OnStart()
    {
        _button?.OnClick.RefreshListenerWithSE(() => OnTap?.Invoke());
        MasterDatas.OnMasterInited(this, () =>
        {
            // Comes before the total, so that the tag has a text even when RefreshTotal finds no
            // event.
            Refresh();
            if (_isTotal)
                RefreshTotal();
        });
    }

    private void Fix(string text) => (_text.Text, _isFixed) = (text, true);
}
