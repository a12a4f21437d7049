/*
 * Lists up to five ended and rewarded results of one kind, the highest event id first. Layout
 * makes five hidden cells and the vacancy text. Init then filters the stored rows, pairs each with
 * its season or period, and has one cell show each result.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The player's results in the last seasons, or in the last periods of the five-player escape.</summary>
public sealed class PopupRankHistory : BasePopup
{
    private const int CellCount = 5;

    private PopupRankHistoryCell[] _cells = [];
    private Node _vacancy = null!;

    public void Init(RankingType type)
    {
        var isEscape = type == RankingType.DravikFive;
        if (isEscape)
            _Title.Text = "ドラヴィクVランキング履歴";

        // Ids above TotalRankingId count as the escape, the rest as seasons. Rows without an ended
        // term drop out before the cells are dealt, so they take up no place.
        var results = PlayerDatas.List<PlayerEventEntity>()
            .Where(row => row is { HasRewarded: true, EventId: > WembricData.OldTotalRankingId, Rank: > 0, BattleCount: > 0 })
            .Where(row => row.EventId > WembricData.TotalRankingId == isEscape)
            .OrderByDescending(row => row.EventId)
            .Select(row => (Row: row, Term: isEscape ? EndedPeriod(row) : EndedSeason(row)))
            .Where(result => result.Term is not null)
            .ToList();
        _vacancy.SetActive(results.Count == 0);
        // Zip stops at the shorter side: of seven results the two with the lowest ids are left
        // out, and with two results the last three cells stay hidden.
        foreach (var (cell, (row, term)) in _cells.Zip(results))
            cell.Show(row, term!, isEscape ? row.PlatePath() : row.GetRankTitle().TexturePath());
    }

    protected override Node Layout()
    {
        _cells = [.. Enumerable.Range(0, CellCount).Select(_ => Node.Create<PopupRankHistoryCell>().Hidden())];
        return Dialog(
            title: _Title = Heading("ランキング履歴"),
            body: Column([.. _cells, _vacancy = RankingKit.Vacancy("終了したランキングの成績がここに残ります")]).Gap(8).Named("RankHistory"),
            buttons: [_NoButton = QuietButton()]);
    }

    /// <summary>
    /// Null drops the row: the event is unknown, a team battle, or still running.
    /// </summary>
    private static CommonUnlockEntity? EndedSeason(PlayerEventEntity row) =>
        EventGameService.GetEvent(row.EventId) is { id: > 0, IsTeamBattle: false } season && MWUtil.Time.HasPassed(season.EndDate)
            ? season
            : null;

    // Medal events and all-out wars have high ids too, but are no periods of the escape.
    private static DravikFiveRankingEntity? EndedPeriod(PlayerEventEntity row)
    {
        var period = DravikFiveService.GetDravikFiveRanking(row.EventId);
        // A period with an id below 1 counts as over, so it does not drop the row.
        var isOver = period.id < 1 || MWUtil.Time.HasPassed(period.EndDate);
        return row is { Score: >= 1, EventId: <= WembricData.LastSeasonId } && isOver ? period : null;
    }
}
