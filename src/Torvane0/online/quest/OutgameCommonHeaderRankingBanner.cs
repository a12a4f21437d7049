/*
 * Shows the player's season rank, the time left in the season and the five-player rank. OnCreate
 * starts the ranking requests without waiting for them and hands Refresh to the interval timer.
 * Refresh draws whatever PlayerDatas holds at that moment.
 */
namespace Torvane0.Online;

/// <summary>The player's standing in the survival season and in the five-player ranking.</summary>
public sealed class OutgameCommonHeaderRankingBanner : IntervalUpdateMonoBehaviour
{
    private ImageRefresher _imageRankVs100 = null!;
    private ImageRefresher _imageRankV = null!;
    private Label _textRankVs100 = null!;
    private Label _textRemainTimeVs100 = null!;

    protected override Node Layout() => ListRow(
            _imageRankVs100 = Node.Create<ImageRefresher>().Sized(60),
            Column(Outlined("シーズンランキング"), _textRemainTimeVs100 = Caption()).Gap(0).Aligned(Anchor.Left).Growing(),
            _textRankVs100 = GoldText(size: Theme.TextTitle),
            _imageRankV = Node.Create<ImageRefresher>().Sized(56))
        .Padded(Theme.Gap, 8).Gap(12).Snug().Sized(QuestCard.Wide - 4, 88);

    protected override void OnCreate()
    {
        // The lobby tells the place in a running team battle, too.
        int[] shown = [EventGameService.GetNowSeason().id, RankingType.DravikFive.GetNowEventId(), EventGameService.GetNowEventId()];
        // Two of these may be the same event: ids 7, 9 and 7 lead to two requests, not three.
        // Lifetime ends them with the banner.
        foreach (var eventId in shown.Distinct())
            EventGameService.FetchRankingAsync(eventId, ct: Lifetime).Forget();
        _onTimerFrameEvent = Refresh;
    }

    private void Refresh()
    {
        // Looked up on every refresh, so the rank and the countdown follow when another season
        // becomes the current one.
        var term = EventGameService.GetNowSeason();
        var season = PlayerDatas.List<PlayerEventEntity>().Get(term.id);
        var five = PlayerDatas.List<PlayerEventEntity>().Get(RankingType.DravikFive.GetNowEventId());
        _imageRankVs100.Refresh(season.GetRankTitle().TexturePath());
        _imageRankV.Refresh(DravikFiveService.PlayerRank(five.Rank, five.Pn).IconPath());
        // A rank below 1 means no place yet: 0 shows "-位", 12 shows "12位".
        _textRankVs100.Text = season.Rank < 1 ? "-位" : $"{season.Rank}位";
        _textRemainTimeVs100.Text = "残り" + (term.EndDateTime - MWUtil.Time.GetNowDateTime()).ToRemainTimeString();
    }
}
