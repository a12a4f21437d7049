/*
 * Shows a final standing in one of three forms, each filled by its own Init method after Layout
 * has built the nodes. The five-player and medal forms replace the title through ShowStanding,
 * while the season form keeps the heading from Layout. The rewards are only displayed here; paying
 * them is up to the flow that opens the popup.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The final rank and reward of an ended season, five-player period or medal event.</summary>
public sealed partial class PopupSeasonRankResult : PopupBaseRankResult, IPopupSeasonNotice
{
    private Image _emblem = null!;
    private Label _textDate = null!;
    private Label _textRanking = null!;
    private Label _textRank = null!;

    public void Init(EventRewardEntity e)
    {
        // The place and aura come from the player's row, which must exist for this event id.
        var row = PlayerDatas.List<PlayerEventEntity>().Get(e.EventId);
        _textDate.Text = MasterDatas.GetEventOrNowEvent(e.EventId).Term();
        _textRanking.Text = $"<color=#ffffff>最終順位：</color>{row.Rank}位";
        _textRank.Text = $"<color=#ffffff>ランク：</color>{e.RankTitle}";
        _emblem.SetTextureByPath(e.RankTitle.TexturePath());
        scrollContent.AddSeasonReward(e);
        // The aura is listed only beside a title reward, and AddRewardThumbAura itself leaves out
        // an aura of None.
        if (e.Type1 != RewardType.None)
            scrollContent.AddRewardThumbAura(row.GetAuraType());
    }

    public void InitDravikFive(DravikFiveRankingEntity e)
    {
        var row = PlayerDatas.List<PlayerEventEntity>().Get(e.RankingId);
        // The band depends on the row's Pn as well as on the rank, so the rank alone does not
        // decide the emblem or plate.
        var band = DravikFiveService.PlayerRank(row.Rank, row.Pn);
        ShowStanding("ドラヴィクVランキング結果", e, row.Rank);
        _textRank.Text = "ランク：".White() + band.Title();
        _emblem.SetTextureByPath(band.IconPath());
        // The Normal band gets no plate, which leaves the reward list empty.
        if (band != RankTypeDravikFive.Normal)
            scrollContent.AddNamePlate(band);
    }

    public void Init(GatherEntity gather, int rank, List<(RewardType Type, int[] Values)> rewards)
    {
        ShowStanding($"{gather.title}\nランキング結果", gather, rank);
        _Title.FontSize = Theme.TextBody;
        // A medal event has a place but no rank title, so this line is hidden.
        _textRank.SetActive(false);
        foreach (var (type, values) in rewards)
        {
            // A skin gets its whole array, because a second value is shown as a count: [12, 3]
            // lists skin 12 with "x3". AddRewardCell would pass on the first value only.
            if (type == RewardType.Skin)
                scrollContent.AddRewardThumbSkin(values);
            else
                scrollContent.AddRewardCell(type, values[0]);
        }
    }

    protected override Node Layout() => Result(
        Heading("シーズン結果"),
        _textDate = Caption().Named("Date"),
        Showcase(_emblem = Icon("Icons/Menu/Ranking", 152), 240),
        _textRanking = Outlined(size: Theme.TextTitle).Tinted(Theme.Amber).Named("Ranking"),
        _textRank = Outlined(size: Theme.TextLarge).Tinted(Theme.Amber).Named("Rank"));

    private void ShowStanding(string title, CommonUnlockEntity term, int rank) =>
        (_Title.Text, _textDate.Text, _textRanking.Text) = (title, term.Term(), "最終順位：".White() + $"{rank}位");
}
