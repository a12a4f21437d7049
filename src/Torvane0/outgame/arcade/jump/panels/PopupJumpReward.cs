/*
 * Shows the rewards of a jumping game event in a popup with one tab per score rule. Everything
 * drawn comes from Data: setting it runs Refresh, which fills the list, the event period and the
 * player's score. A tapped tab calls back through ITabButtonDelegate, and TabButtonClicked puts
 * the new rule into Data, so the redraw takes the same path. The underline of the tabs is not part
 * of Data and is set by SelectTab.
 */
namespace Torvane0.Jump;

public readonly record struct PopupJumpRewardData(
    JumpRewardRuleType JumpRewardRuleType, JumpEntity? Jump, List<JumpRewardEntity> Rewards, PlayerJumpEntity PlayerJump);

/// <summary>The rewards of the jumping game, a tab for each score.</summary>
public sealed class PopupJumpReward : BaseAsyncPopup<PopupJumpReward>, IPopupJump, ITabButtonDelegate
{
    private const float CellHeight = 74;

    private Label _textLabelWinCount = null!, _textContentWinCount = null!, _textTerm = null!;
    private RecyclingList _scroller = null!;
    private List<TabButton> _tabButtons = [];

    public ReactiveProperty<PopupJumpRewardData> Data { get; } = new();

    public void TabButtonClicked(TabButtonData data)
    {
        // The tab's index is cast straight to the enum, so the order of the tabs in Layout has to
        // match the numbers of JumpRewardRuleType.
        Data.Value = Data.Value with { JumpRewardRuleType = (JumpRewardRuleType)data.Index };
        SelectTab(data.Index);
    }

    protected override Node Layout() => Dialog(
        title: Heading("スコア報酬"),
        body: Column(
            Row(Node.Create(new TabButton("ハイスコア報酬")), Node.Create(new TabButton("累計スコア報酬"))),
            Pill(Icon("Icons/Menu/Crown", 36), _textLabelWinCount = Line(), _textContentWinCount = GoldText(size: Theme.TextLarge)),
            _scroller = ScrollList().Fixed(528),
            _textTerm = Caption()),
        close: _NoButton = CloseButton());

    protected override void OnStart()
    {
        base.OnStart();
        _tabButtons = GetComponentsInChildren<TabButton>(includeInactive: true);
        _tabButtons.ForEach(tab => tab.Delegate = this);
        SelectTab(0);
        Data.Subscribe(Refresh).AddTo(this);
    }

    private void SelectTab(int selected)
    {
        foreach (var (index, tab) in _tabButtons.Index())
            tab.Data.Value = new(index, index == selected);
    }

    private void Refresh(PopupJumpRewardData data)
    {
        // A default PopupJumpRewardData has a null Jump and null Rewards, so nothing is drawn
        // until real data has been set.
        if (data is not { Jump: { } jump, JumpRewardRuleType: var rule })
            return;
        var score = rule == JumpRewardRuleType.Best ? data.PlayerJump.BestScore : data.PlayerJump.TotalScore;
        var rewards = data.Rewards.FindAll(reward => reward.rule_type_int == (int)rule);
        // Reaching a score exactly counts: with a score of 50, the reward for 50 is marked
        // Received and the one for 51 is not.
        _scroller.Show<JumpRewardContent, JumpRewardEntity>(rewards, CellHeight, (cell, reward) =>
            cell.Data.Value = new(reward, reward.score > score ? StateRewardThumb.None : StateRewardThumb.Received));
        _textTerm.Text = "開催期間:" + MWUtil.Time.ConvertDateToString(
            jump.StartDateTime, jump.EndDateTime, TimeFormatType.YearMonthDayHourMinute);
        _textLabelWinCount.Text = rule.Title();
        _textContentWinCount.Text = $"{score:00}";
    }
}
