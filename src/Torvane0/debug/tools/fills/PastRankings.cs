namespace Torvane0.Debugging;

/// <summary>The ids of the rankings that have ended by the game clock, by kind of event.</summary>
public static class PastRankings
{
    private const int DummyRank = 100;

    public static readonly (string Name, Func<IEnumerable<int>> Ids)[] Kinds =
    [
        ("シーズン", () => Past<EventEntity>().Select(season => season.id)),
        ("ドラヴィクV", () => Past<DravikFiveRankingEntity>().Select(term => term.RankingId)),
        ("ギャザ", () => Past<GatherEntity>().Select(gather => gather.ranking_id).Where(id => id >= 1)),
        ("レース", () => Past<SpecialEventEntity>().Where(race => race.SpecialEventType == SpecialEventType.RaceGP)
            .Join(MasterDatas.List<RaceDetailEntity>(), race => race.ParamId, detail => detail.id, (_, detail) => detail.gp_event_id)),
        ("百鬼夜行", () => Past<AttackDungeonEntity>().Where(war => war.IsLimited()).Select(war => war.ranking_id).Distinct()),
    ];

    /// <summary>Gives the player a settled record in each of them that has none.</summary>
    public static void FillDummies() => Kinds.SelectMany(kind => kind.Ids())
        .Except(PlayerDatas.List<PlayerEventEntity>().ConvertAll(row => row.EventId)).FillJoinedDatas(DummyRank, isReceived: true);

    private static IEnumerable<T> Past<T>() where T : CommonUnlockEntity =>
        MasterDatas.List<T>().Where(row => MWUtil.Time.HasPassed(row.EndDateTime));
}
