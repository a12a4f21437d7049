namespace Torvane0.Gather;

public enum GachaBonusAppealType
{
    Normal = 0,
    Mini = 1,
}

/// <summary>A tag with an event's bonus: that of one skin, the player's total, or a number of medals.</summary>
public sealed class GatherBonusAppeal : Component
{
    private const int MiniSignSize = 13;
    private const int NormalSignSize = 30;
    private const int UnitSize = 20;

    private Button? _button;
    private Label _text = null!;
    private Label? _textDescription;
    private Node _animator = null!;
    private BonusEventType _bonusEventType;
    private int _bonusRateValue;
    private bool _isFixed;

    public GachaBonusAppealType Type { get; init; } = GachaBonusAppealType.Mini;

    /// <summary>Adds up the player's bonuses when it starts, and has the event's artwork and a button.</summary>
    public bool IsTotal { get; init; }

    public bool WithoutPercentUp { get; init; }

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
        var size = Type == GachaBonusAppealType.Mini ? MiniSignSize : NormalSignSize;
        if (!_isFixed)
            _text.Text = WithoutPercentUp ? $"{_bonusRateValue}%" : $"{"+".Size(size)}{_bonusRateValue}{"%UP".Size(size)}";
        _animator.SetActive(_bonusRateValue > 0);
        Node.GetComponentInChildren<GatherBonusAppealImage>()?.BonusEventType = _bonusEventType;
    }

    public void RefreshPercentage(int total) => Fix(WithoutPercentUp ? $"{total}%" : $"+{total}%UP");

    public void RefreshCount(int total) => Fix($"+{total}{"枚".Size(UnitSize)}");

    public void RefreshTotal()
    {
        var type = _bonusEventType;
        _textDescription?.Text = type == BonusEventType.Run ? "コインボーナス" : "イベントボーナス";
        if (type.CurrentGroupId() is { } groupId)
            RefreshPercentage(BonusEventTypeExtension.RowsOf(groupId).Sum(RateOf));

        int RateOf(GatherBonusEntity row) => type.OwnedCount(row) is > 0 and var owned ? row.GetRate(owned) : 0;
    }

    protected override Node Layout()
    {
        _animator = Picture("UI/Kit/Sparkle", 20, 20).At(Anchor.TopLeft, -6, 6).With(new Animator(Motion.Twinkle(1.2f))).Hidden();
        if (!IsTotal)
        {
            _text = Outlined(size: Type == GachaBonusAppealType.Mini ? Theme.TextSmall : Theme.TextTitle);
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
            Refresh();
            if (IsTotal)
                RefreshTotal();
        });
    }

    private void Fix(string text) => (_text.Text, _isFixed) = (text, true);
}
