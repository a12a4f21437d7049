/*
 * Adapts the common tower cell to a treasure tower floor, whose clear and reward are judged by the
 * day that turns at 15:00. TreasureTowerScreen assigns the detail and then the reward, which
 * redraws the cell. Progress is kept by slot, the floor's place in the running tower's detail_ids,
 * and the state, the mask and the claim all depend on it.
 */
namespace Torvane0.Outgame;

/// <summary>A floor of the treasure tower. Once its reward is taken it is covered until 15:00.</summary>
public sealed class TreasureTowerCell : TowerCell
{
    private Node _maskCleard = null!;
    private Label _textMaskCleard = null!;
    private Node _notiRecommended = null!;
    private TreasureTowerDetailEntity? _treasureTowerDetail;
    private TreasureTowerRewardEntity? _treasureTowerReward;

    public TreasureTowerDetailEntity TreasureTowerDetail
    {
        set
        {
            // Stored before TowerDetail is assigned, so that Slot and Ticket already refer to the
            // new floor.
            _treasureTowerDetail = value;
            TowerDetail = MasterDatas.List<TowerDetailEntity>().Get(value.detail_id);
        }
    }

    public TreasureTowerRewardEntity TreasureTowerReward
    {
        set
        {
            _treasureTowerReward = value;
            RefreshUI();
        }
    }

    private static TreasureTowerEntity? Running => MasterDatas.FirstUnlocked<TreasureTowerEntity>();

    private static PlayerTreasureTowerEntity Progress => PlayerDatas.List<PlayerTreasureTowerEntity>().Get(Running?.id ?? 0);

    /// <summary>
    /// With detail_ids of 11, 12 and 13, floor 12 has slot 1. The result is -1 without a running
    /// tower or a detail, or if the floor is not in that tower.
    /// </summary>
    private int Slot =>
        Running is { } tower && _treasureTowerDetail is { } floor ? Array.IndexOf(tower.detail_ids.IntArray(), floor.id) : -1;

    private int Ticket => _treasureTowerDetail?.ticket ?? 0;

    private bool IsCleard => _stateType == TowerCellStateType.Cleard;

    private bool IsReceived => MWUtil.Time.IsToday15H(Progress.GetReceivedAt(Slot));

    protected override Node Layout() => base.Layout().Holding(
        _notiRecommended = Chip("おすすめ", Theme.Rose).Named("recommendNoti").At(Anchor.Top, 0, 12),
        _maskCleard = Cover(Icon("Icons/Menu/Clock"), _textMaskCleard = Outlined().Named("TextCount_1"))
            .Tinted(Theme.Ink.WithAlpha(0.88f)).Named("maskCleard"));

    protected override void RefreshState() =>
        _stateType = MWUtil.Time.IsToday15H(Progress.GetCleardAt(Slot)) ? TowerCellStateType.Cleard : TowerCellStateType.Open;

    protected override void RefreshTextTicket() => _textTicket.Text = $"{Ticket}";

    protected override void RefreshReward()
    {
        if (_treasureTowerReward is { } reward)
            RefreshReward((RewardType)reward.item_type, reward.item_params.IntArray().FirstOrDefault());
    }

    /// <summary>
    /// Received is tested first, because a floor whose reward was taken is still cleared and would
    /// otherwise show as ready.
    /// </summary>
    protected override void RefreshThumbState() => Thumbnail.RefreshState(
        IsReceived ? StateRewardThumb.Received : IsCleard ? StateRewardThumb.ReadyToReceive : StateRewardThumb.Locked);

    protected override void RefreshActivate()
    {
        base.RefreshActivate();
        _maskCleard.Active = IsCleard && IsReceived;
        // This can only switch the mark off, so the base class has to decide on it first.
        _clearNoti.Active &= !_maskCleard.Active;
        _notiRecommended.Active = !IsCleard && Slot == 0;
        // Less than a day before the group's end, no further 15:00 opening is due. If it ends on
        // the 10th at 15:00, the text changes just after 15:00 on the 9th.
        if (MasterDatas.List<TreasureTowerGroupEntity>().Find(group => group.IsUnlock()) is { } current)
            _textMaskCleard.Text = MWUtil.Time.GetNowDateTime().AddDays(1) > current.EndDateTime() ? "次回の開催をお楽しみに" : "15時の開催をお楽しみに";
    }

    protected override Action Receipt()
    {
        // Fixed when the action is made, not when it runs, so a change of tower in between does
        // not move the claim to another tower or slot.
        var (towerId, slot, now) = (Running?.id ?? 0, Slot, (long)MWUtil.Time.GetNow());
        return () => PlayerDatas.GetOrAdd<PlayerTreasureTowerEntity>(towerId).SetReceivedAt(slot, now);
    }

    protected override void OnTapButton()
    {
        if (!_maskCleard.Active)
            base.OnTapButton();
    }

    protected override void OnOpen(MapEntity map)
    {
        // An express ticket passes whatever the count. Without one, 2 tickets against a price of 3
        // lead to the how-to popup.
        if (!TowerService.HasExpressTicket() && TowerService.GetCurTowerTicket() < Ticket)
            PopupTowerHowTo.Show(PopupTowerHowToType.Tower);
        else
            BasePopup.Open<PopupTowerChoice2>()?.Init(Ticket, IsCleard, () => OnStart(map));
    }

    protected override void AddTowerTicket()
    {
        TowerService.PayTowerTicket(Ticket);
        PlayerDatas.SaveAsync<PlayerTowerTermEntity>().Forget();
    }

    protected override void OnStart(MapEntity map)
    {
        (TowerService.TowerType, TowerService.TreasureTowerMapIndex) = (TowerType.Treasure, Slot);
        // The shared selection in TowerService is complete before the base class starts the map.
        TowerService.SelectedTower = TowerService.GetTower(_towerDetail.TowerId);
        base.OnStart(map);
    }
}
