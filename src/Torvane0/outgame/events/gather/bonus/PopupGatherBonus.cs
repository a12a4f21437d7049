/*
 * Lists what raises an event's earnings, with the player's total on top. Init does the work: it
 * refreshes the total, reads the current event, maps its rows into _datas and has Reload fit a
 * cell to each. It runs once master data is ready and again after a skin's detail closes or a
 * debug button adds a copy, as the cards hold counts taken when they were built. Cells report
 * their taps back through IGatherBonusCellDelegate.
 */
namespace Torvane0.Gather.Popup;

/// <summary>The skins or units that raise an event's earnings.</summary>
public sealed partial class PopupGatherBonus : BasePopup, IPopupGather, IGatherBonusCellDelegate
{
    private Label _textTerm = null!;
    private GatherBonusAppeal _totalAppeal = null!;
    private Node _scrollContent = null!;
    private GatherBonusCellData[] _datas = [];

    public BonusEventType BonusEventType { get; set; }

    public static PopupGatherBonus? Show(BonusEventType type)
    {
        var popup = Open<PopupGatherBonus>();
        // Setting the type redraws nothing by itself; it takes effect at the next Init.
        popup?.BonusEventType = type;
        return popup;
    }

    public void Init()
    {
        _totalAppeal.BonusEventType = BonusEventType;
        // Needs the type set just above, because the tag looks up the event by its own
        // BonusEventType.
        _totalAppeal.RefreshTotal();
        // Without an event the title, the period and the cards stay as they are.
        if (CurrentEvent() is not var (term, title, groupId))
            return;

        _Title.Text = title;
        _textTerm.Text = TimeFormatType.YearMonthDayHourMinute.Convert(term.StartDateTime, term.EndDateTime);
        if (MasterDatas.List<GatherBonusGroupEntity>().FindById(groupId) is null)
            return;

        var rows = BonusEventTypeExtension.RowsOf(groupId);
        _datas = [.. rows.Select(row => BonusEventType == BonusEventType.AllOutWar ? Unit(row) : Skin(row))];
        Reload();
    }

    public void GatherBonusCellTapped(GatherBonusCellData data)
    {
        // Skin sets AttackBlueId to 0, so a value above 0 marks a unit.
        if (data.AttackBlueId > 0)
        {
            var unit = MasterDatas.List<AttackBlueEntity>().Get(data.AttackBlueId);
            Open<PopupBlueMaskList>()?.Init(SkinService.GetBlueSkin(unit.skin_blue_id), true, unit.rarity);
        }
        else if (Open<PopupMaskList>() is { } detail)
        {
            detail.Init(SkinService.GetSkin(data.SkinId), PopupMaskListThumbMode.HumanOneBtn);
            // The player's skins may have changed in the detail, so the list is built anew once it
            // closes, unless this popup has gone by then.
            detail.OnHide += () => this.IfAlive()?.Init();
        }
    }

    public void GatherBonusCellDebugPlusButtonTapped(GatherBonusCellData data)
    {
        if (data.AttackBlueId > 0)
        {
            AttackPartyService.I.AddAttackBlue(data.AttackBlueId);
            GlobalEventDispatcher.Invoke(DispatchEventType.ReloadCurrentAttackBlueDTOList);
        }
        else
        {
            SkinService.AddPlayerSkin(data.SkinId);
            PlayerDatas.SaveAsync<PlayerSkinEntity>().Forget();
        }

        Init();
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading("イベントボーナス"),
        body: Column(
            _textTerm = Caption(),
            _totalAppeal = Node.Create(new GatherBonusAppeal(GachaBonusAppealType.Normal, isTotal: true)),
            Paragraph("持っているだけでボーナス！\n同じものを集めると、さらにアップ"),
            ScrollColumn(_scrollContent = GridOf(3, GatherBonusCell.Size)).UpTo(560)).Gap(8),
        buttons: [_NoButton = QuietButton()]);

    protected override void OnStart()
    {
        base.OnStart();
        MasterDatas.OnMasterInited(this, Init);
    }

    private void Reload()
    {
        var cells = _scrollContent.FitCells<GatherBonusCell, GatherBonusCellData>(PrefabsType.GatherBonusCell, _datas);
        // Cells and data are paired by position. The event type comes last in the tuple, and
        // setting it makes the cell's tag redraw with the artwork and text of that type.
        foreach (var (cell, data) in cells.Zip(_datas))
            (cell.Delegate, cell.Data.Value, cell.BonusEventType) = (this, data, BonusEventType);
    }
}
