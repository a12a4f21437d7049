/*
 * Lists the streak rewards in two tabs that share one scroll area. OnCreate binds the toggles, and
 * Init then loads both tables, locks the limited tab if its table is empty and fills the first
 * tab. Switching tabs goes from the toggle through ChangeTab to SetCells, which rebuilds the rows
 * from the lists kept in memory. _currentTabType records what is on display and prevents needless
 * rebuilds.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The rewards for runs of wins, with a tab for the permanent table and one for the limited-time table.</summary>
public sealed class PopupConsecutiveWinsRewardList : BasePopup
{
    private ScrollView _scrollRect = null!;
    private Toggle _toggleTabPermanent = null!;
    private Toggle _toggleTabLimited = null!;
    private Node _limitedShadow = null!;

    private TabType _currentTabType;
    private List<ConsecutiveWinsStep> _permanentRewardList = [];
    private List<ConsecutiveWinsStep> _limitedRewardList = [];
    private string _limitedCellTermText = "";

    public enum TabType
    {
        Permanent,
        Limited,
    }

    public static string Path() => ResourcesData.PopupPath + "PopupConsecutiveWinsReward/PopupConsecutiveWinsRewardList";

    public void Init(int permanentConsecutiveWinsRewardId, int limitedConsecutiveWinsRewardId, string winsCountText, TabType firstTabType)
    {
        _Description.Text = winsCountText;
        _permanentRewardList = IngameResultService.GetConsecutiveWinsRewards(permanentConsecutiveWinsRewardId);
        _limitedRewardList = IngameResultService.GetConsecutiveWinsRewards(limitedConsecutiveWinsRewardId);
        SetCellTermText(limitedConsecutiveWinsRewardId, out _limitedCellTermText);
        // The lock cover and the toggle's state both follow from the same empty list, so the tab
        // looks locked exactly when it cannot be pressed.
        _limitedShadow.Active = _limitedRewardList.Count == 0;
        _toggleTabLimited.Interactable = _limitedRewardList.Count > 0;

        // Called directly because _currentTabType starts as Permanent, and ChangeTab would take
        // that tab as already shown and leave it blank. It also comes before the toggle is
        // switched on, so the toggle's callback finds the tab current and does not build the rows
        // again.
        SetCells(firstTabType);
        (firstTabType == TabType.Permanent ? _toggleTabPermanent : _toggleTabLimited).IsOn = true;
    }

    public void ChangeTab(TabType tabType)
    {
        if (tabType != _currentTabType)
            SetCells(tabType);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        BindTab(_toggleTabPermanent, TabType.Permanent);
        BindTab(_toggleTabLimited, TabType.Limited);
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading("連勝報酬"),
        body: Column(
            _Description = Paragraph(),
            TabBar(
                _toggleTabPermanent = Tab("通常"),
                _toggleTabLimited = Tab("期間限定").Holding(_limitedShadow = Cover(Icon("Lock", 28), Spring()))),
            _scrollRect = ScrollColumn().Fixed(520)),
        close: _NoButton = CloseButton());

    /// <summary>
    /// Gives an empty text when no table exists for the id, as happens when no limited-time event
    /// is set.
    /// </summary>
    private static void SetCellTermText(int consecutiveWinsRewardId, out string termText) =>
        termText = IngameResultService.GetConsecutiveWinsRewardEntity(consecutiveWinsRewardId) is { } table
            ? $"{MWUtil.Time.GetDateTime(table.EndDate):yyyy/MM/dd HH:mm}まで"
            : "";

    private void BindTab(Toggle toggle, TabType tabType) => toggle.OnValueChanged.RefreshListenerWithSE(isOn =>
    {
        // The callback also fires for the toggle being switched off, which must not change the
        // tab.
        if (isOn)
            ChangeTab(tabType);
    });

    private void DestoryCells()
    {
        // Hidden before being destroyed, so that old rows do not show beside the new ones should
        // their removal complete later.
        _scrollRect.Content.SetChildrenActive(false);
        _scrollRect.Content.DestroyChildren();
    }

    private void SetCells(TabType tabType)
    {
        _currentTabType = tabType;
        DestoryCells();
        var isPermanent = tabType == TabType.Permanent;
        foreach (var (winCount, isReceived, reward) in isPermanent ? _permanentRewardList : _limitedRewardList)
        {
            // The limited-time term text goes to permanent rows too, where isPermanent makes the
            // cell hide it.
            PrefabsType.ConsecutiveWinsRewardCell.InstantiateThis<ConsecutiveWinsRewardCell>(_scrollRect.Content)
                ?.Init(winCount, isReceived, _limitedCellTermText, reward.RewardType, reward.RewardValue, isPermanent);
        }

        // Returns to the start of the list, since the scroll position of the previous tab means
        // nothing for this one.
        _scrollRect.JumpTo(0);
    }
}
