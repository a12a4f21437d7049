namespace Torvane0.Database.Service;

/// <summary>Turns a rank into its title.</summary>
public static class PlayerEventEntityExtension
{
    /// <summary>In a field this small the top band would be empty, so the winner is given it, and a place on a limit counts as within it.</summary>
    private const int SmallField = 999;

    private static readonly (RankTitle Title, string Key, float Percent)[] Bands =
    [
        (RankTitle.Master, "ranking_master", 0.3f),
        (RankTitle.SS, "ranking_ss", 15),
        (RankTitle.S, "ranking_s", 30),
        (RankTitle.AA, "ranking_aa", 50),
        (RankTitle.A, "ranking_a", 65),
        (RankTitle.B, "ranking_b", 80),
    ];

    /// <summary>The share of the players who have this title or a better one.</summary>
    public static float TopPercent(this RankTitle title) =>
        Array.Find(Bands, band => band.Title == title) is { Key: not null } found ? MasterDatas.GetParam(found.Key, found.Percent) : 100;

    public static RankTitle GetRankTitle(this PlayerEventEntity e) => GetRankTitle(e.Rank, e.Pn);

    public static RankTitle GetRankTitle(int eventId) => PlayerDatas.List<PlayerEventEntity>().Get(eventId).GetRankTitle();

    public static RankTitle GetRankTitle(int rank, int pn)
    {
        if (rank < 1 || rank > pn)
            return RankTitle.C;
        if (rank == 1 && pn <= SmallField)
            return RankTitle.Master;

        var percentile = (float)rank / pn * 100f;
        foreach (var (title, key, percent) in Bands)
        {
            var limit = MasterDatas.GetParam(key, percent);
            if (pn <= SmallField ? 100 * rank <= limit * pn : percentile < limit)
                return title;
        }
        return RankTitle.C;
    }
}
