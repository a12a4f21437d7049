/*
 * Finds the last ended grand prix whose final place is known and unpaid, pays its rank rewards and
 * shows them with the place and best time. ShowIfEnable takes the row from the base class's
 * search, opens the popup, then settles the row and hands the paid rewards to Init. Init writes
 * into the labels and list that Layout builds. A race and its row are matched by the gp_event_id
 * of the race's detail.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The final rank of an ended grand prix.</summary>
public sealed class PopupGPRaceRankResult : PopupBaseRankResult
{
    private Label _textRank = null!;
    private Label _textBestTime = null!;

    public static async Task ShowIfEnable(CancellationToken cancellationToken = default)
    {
        var ended = MasterDatas.List<SpecialEventEntity>()
            .FindAll(race => race.SpecialEventType == SpecialEventType.RaceGP && IsOver(race.EndDate));
        if (await FindLastUnrewardedAsync(ended.ConvertAll(race => DetailOf(race).gp_event_id), cancellationToken) is not { } row)
            return;

        // A row without a best time is settled with no rewards and no popup, so that the next
        // search passes over it.
        if (BestTime(row) < 1)
        {
            Settle(row);
            return;
        }

        var grandPrix = ended.First(race => DetailOf(race).gp_event_id == row.EventId);
        // The popup is opened before anything is paid: if it does not open, the row stays unpaid
        // and a later call finds it again.
        if (Open<PopupGPRaceRankResult>() is not { } popup)
            return;

        popup.Init(grandPrix, row, Settle(row, RewardsOf(DetailOf(grandPrix), row.Rank)));
        await popup.WaitForAnswerAsync(nameof(PopupGPRaceRankResult));
    }

    private void Init(SpecialEventEntity grandPrix, PlayerEventEntity row, List<(RewardType Type, int[] Values)> rewards)
    {
        _Description.Text = grandPrix.Term();
        _textRank.Text = $"最終順位 : {RankingKit.Place(row.Rank)}位";
        _textBestTime.Text = $"ベストタイム {(BestTime(row) < 1 ? " - " : BestTime(row))}秒";
        foreach (var (type, values) in rewards)
            scrollContent.AddRewardCell(type, values);
    }

    protected override Node Layout() => Result(
        Heading("グランプリ結果"),
        _Description = Caption(),
        Showcase(Icon("Icons/Mode/RaceGP", 152), 240),
        _textRank = GoldText(size: Theme.TextTitle),
        _textBestTime = Outlined());

    private static RaceDetailEntity DetailOf(SpecialEventEntity race) => RaceService.GetRaceDetail(race.ParamId);

    private static double BestTime(PlayerEventEntity row) => RaceService.ConvertScoreToRapTime(row.GetScore());

    /// <summary>
    /// A row of the table counts when its group is the race's and its range holds the rank, so one
    /// rank can earn several rewards.
    /// </summary>
    private static IEnumerable<(RewardType, int[])> RewardsOf(RaceDetailEntity detail, int rank) =>
        from reward in MasterDatas.List<GPRaceRankRewardEntity>()
        where reward.group_id == detail.rank_reward_group_id && reward.InRange(rank)
        select ((RewardType)reward.reward_type, new[] { reward.value });
}
