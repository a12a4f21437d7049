/*
 * Shows one floor of a tower and keeps it current. Setting TowerDetail names the node and runs
 * RefreshUI, which is also the handler of the timer event. RefreshUI works out _stateType, and the
 * reward thumbnail and the lock, highlight and clear marks are then drawn from it. Each pass also
 * arms the thumbnail's click once, with an action that marks the reward as received. Subclasses
 * change single steps by overriding the virtual Refresh methods.
 */
namespace Torvane0.Outgame;

/// <summary>One floor in a tower's column: its number, its price, its reward and how far the player has come.</summary>
public partial class TowerCell : IntervalUpdateMonoBehaviour
{
    protected TowerDetailEntity _towerDetail = new();
    protected TowerCellStateType _stateType;
    protected Action? _onSkip;

    public ITowerCellDelegate? Delegate { get; set; }

    public TowerDetailEntity TowerDetail
    {
        set
        {
            _towerDetail = value;
            Node.Name = $"Floor{value.Floor}";
            RefreshUI();
        }
    }

    public Action? OnSkip { set => _onSkip = value; }

    private static int TermId => TowerService.GetCurrentTerm().id;

    public void RefreshUI()
    {
        RefreshTextTicket();
        RefreshTextFloor();
        _banner.Refresh(_towerDetail.TowerCellBgPath());
        // The state must be worked out before the next two calls, because the thumbnail and the
        // marks both read _stateType. In another order they would draw the state of the previous
        // pass.
        RefreshState();
        RefreshReward();
        RefreshActivate();
    }

    protected override void OnCreate()
    {
        _btnCell.OnClick.RefreshListenerWithSE(OnTapButton);
        // The timer runs the full refresh, so a floor whose state changes while the screen is open
        // is redrawn without a tap.
        _onTimerFrameEvent = RefreshUI;
    }

    protected virtual void RefreshTextFloor() => _textFloor.Text = $"{_towerDetail.Floor}";

    protected virtual void RefreshTextTicket() => _textTicket.Text = $"{_towerDetail.Ticket}";

    protected virtual void RefreshState() =>
        _stateType = TowerService.GetFloorState(TermId, TowerService.SelectedTower, _towerDetail.Floor);

    protected virtual void RefreshActivate()
    {
        _iconLock.SetActive(_stateType == TowerCellStateType.Locked);
        _maskLock.SetActive(_stateType == TowerCellStateType.Locked);
        _highlight.SetActive(_stateType == TowerCellStateType.Open);
        _clearNoti.SetActive(_stateType == TowerCellStateType.Cleard);
    }

    protected virtual void RefreshReward() => RefreshReward(_towerDetail.RewardType, _towerDetail.RewardValue);

    protected void RefreshReward(RewardType rewardType, int rewardValue)
    {
        Thumbnail.Init(rewardType, rewardValue);
        AwaitReceipt();
        RefreshThumbState();
    }

    protected virtual void RefreshThumbState() =>
        Thumbnail.RefreshState(TowerService.GetRewardThumbState(TermId, _stateType, TowerService.SelectedTower, _towerDetail));

    /// <summary>
    /// What writes the receipt, which is saved with the reward. It names the present term: the player may first have to answer a question.
    /// </summary>
    protected virtual Action Receipt()
    {
        // Term and tower are copied to locals when the click is armed, so a later change of the
        // selected tower does not move the receipt to another tower's row.
        var (termId, towerId) = (TermId, TowerService.SelectedTowerId);
        return () => TowerService.GetPlayerTowerDetail(termId, towerId, _towerDetail.Floor).IsReceived = true;
    }

    protected void AwaitReceipt()
    {
        var receipt = Receipt();
        Thumbnail.OnClick = isReceived =>
        {
            // Clearing the handler first makes it work once. RefreshUI below arms a new one
            // through RefreshReward.
            Thumbnail.OnClick = null;
            // The receipt is written even when the cell is gone by now; just the redraw needs a
            // living cell.
            if (isReceived)
                receipt();
            if (this.IsAlive)
                RefreshUI();
        };
    }
}
