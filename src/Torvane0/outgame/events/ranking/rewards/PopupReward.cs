/*
 * Lists what each rank can earn, as headings followed by their rewards. After opening the popup,
 * the caller fills it once, with Init for a season or the five-player ranking and with InitGpRace
 * for a grand prix. Both append to the same RankRewardList and neither clears it, so a second call
 * would add to the first.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>What each rank will earn in the season, the five-player escape or a grand prix.</summary>
public sealed class PopupReward : BasePopup
{
    /// <summary>
    /// The plates are listed in this order.
    /// </summary>
    private static readonly RankTypeDravikFive[] Plates = [RankTypeDravikFive.Rainbow, RankTypeDravikFive.Gold, RankTypeDravikFive.Silver];

    private RankRewardList scrollContent = null!;
    /// <summary>
    /// The reward that last caused a heading, or null before the first one.
    /// </summary>
    private GPRaceRankRewardEntity? _lastOne;

    public void Init(RankingType type)
    {
        if (type == RankingType.Season)
            scrollContent.AddContents(EventGameService.GetEventRewardList(type.GetShownEventId()));
        else if (type == RankingType.DravikFive)
            Array.ForEach(Plates, AddPlate);
        else
            Log.Error($"Not supported: {type}");
    }

    public void InitGpRace(int rankRewardGroupId)
    {
        // Rows keep the order of the master data. Rewards of one range share a heading only if
        // they follow each other there.
        foreach (var reward in MasterDatas.List<GPRaceRankRewardEntity>().Where(row => row.group_id == rankRewardGroupId))
        {
            AddRankRangeTextIfNeeded(reward);
            AddReward(reward);
        }
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading("ランキング報酬"),
        body: scrollContent = Node.Create(new RankRewardList(720)),
        buttons: [_NoButton = QuietButton()]);

    private void AddPlate(RankTypeDravikFive band)
    {
        scrollContent.AddRewardTextSection($"▼ {band.Title()}");
        scrollContent.AddNamePlate(band);
    }

    private void AddReward(GPRaceRankRewardEntity reward) => scrollContent.AddRewardCell((RewardType)reward.reward_type, reward.value);

    private void AddRankRangeTextIfNeeded(GPRaceRankRewardEntity reward)
    {
        // For the ranges 1-1, 1-1 and 2-10, headings go before the first and third rewards. With
        // no previous reward the first comparison is false, so the first reward gets its heading.
        if (_lastOne?.rank_range_min == reward.rank_range_min && _lastOne.rank_range_max == reward.rank_range_max)
            return;

        _lastOne = reward;
        scrollContent.AddRewardTextSection(reward.RankRangeText());
    }
}
