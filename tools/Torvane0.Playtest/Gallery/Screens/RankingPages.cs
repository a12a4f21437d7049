/*
 * Stages ranking rows, season openings, results, rewards and history. Result pages write a
 * finished standing with Ranked and then open the popup, or call its ShowIfEnable-style method,
 * which finds the standing by itself. Seasons, gather events, grand prix and wars all keep their
 * standing in PlayerEventEntity, each under its own ranking id. Line builds a single sample row
 * without touching player data.
 */
namespace Torvane0.Playtest;

/// <summary>The rankings' rows, results and rewards.</summary>
internal static class RankingPages
{
    /// <summary>
    /// The last matching row in table order, not the one with the latest end date; throws if no
    /// solo season has ended.
    /// </summary>
    private static EventEntity LastSeason => MasterDatas.List<EventEntity>().Last(row => !row.IsTeamBattle && row.HasPastEndDate());

    [Gallery("ranking/rows")]
    public static void Rows(ScriptRun run) => UiPages.Show(ScreenFrame(Heading("ランキング"), Column([.. Enumerable.Range(1, 7).Select(Line)])));

    [Gallery("ranking/PopupNewSeason")]
    public static void NewSeason(ScriptRun run) => BasePopup.Open<PopupNewSeason>()!.Init(LastSeason);

    [Gallery("ranking/PopupReward")]
    public static void GrandPrixRewards(ScriptRun run) => BasePopup.Open<PopupReward>()!.InitGpRace(1);

    [Gallery("ranking/PopupSeasonRankResult")]
    public static void SeasonResult(ScriptRun run)
    {
        Ranked(LastSeason.id, 24, 1800);
        BasePopup.Open<PopupSeasonRankResult>()!.Init(EventGameService.GetEventReward(LastSeason.id, RankTitle.SS)!);
    }

    [Gallery("ranking/gather-result")]
    public static void GatherResult(ScriptRun run)
    {
        // The key is the event's ranking id, not the event's own id.
        Ranked(MasterDatas.List<GatherEntity>().Last(row => row.HasPastEndDate()).ranking_id, 8, 900);
        PopupSeasonRankResult.ShowGatherIfEnable().Forget();
    }

    [Gallery("ranking/PopupGPRaceRankResult")]
    public static void GrandPrixResult(ScriptRun run)
    {
        var race = MasterDatas.List<SpecialEventEntity>().First(row => row.SpecialEventType == SpecialEventType.RaceGP);
        // The ranking id is reached in two steps, from the special event to its race detail and
        // from there to the grand prix's id.
        Ranked(RaceService.GetRaceDetail(race.ParamId).gp_event_id, 3, 916500);
        PopupGPRaceRankResult.ShowIfEnable().Forget();
    }

    [Gallery("ranking/PopupAttackAllOutWarRankResult")]
    public static void WarResult(ScriptRun run)
    {
        Ranked(MasterDatas.List<AttackDungeonEntity>().First(row => row.IsLimited()).ranking_id, 1, 4200);
        PopupAttackAllOutWarRankResult.ShowIfEnable().Forget();
    }

    [Gallery("ranking/PopupAttackAllOutWarRanking")]
    public static void EmptyWar(ScriptRun run)
    {
        var war = MasterDatas.List<AttackDungeonEntity>().Last(row => row.IsLimited());
        // A rank of -1 with 0pt stands for a player without a place, so no standing is written
        // first.
        BasePopup.Open<PopupAttackAllOutWarRanking>()!.Data.Value = new(
            war.title, war.ranking_id, -1, "累計獲得pt 0pt", war.StartDateTime, war.EndDateTime, war.rank_reward_group_id, "累計獲得pt",
            IsBlue: true, war.BannerPath());
    }

    [Gallery("ranking/PopupRankHistory")]
    public static void History(ScriptRun run)
    {
        // Makes five seasons, newest first: back 0 gives rank 1 with 2400 points, back 4 gives
        // rank 177 with 800. Ids are counted down from the last season's, and each row is marked
        // as rewarded.
        for (var back = 0; back < 5; back++)
            Ranked(LastSeason.id - back, 1 + back * 44, 2400 - back * 400).HasRewarded = true;
        BasePopup.Open<PopupRankHistory>()!.Init(RankingType.Season);
    }

    /// <summary>
    /// Overwrites the player's row for this ranking, or adds one. HasRewarded is reset to false, so
    /// a result counts as not yet collected; a caller that wants it collected sets it on the
    /// returned row.
    /// </summary>
    private static PlayerEventEntity Ranked(int eventId, int rank, int score)
    {
        var row = PlayerDatas.GetOrAdd<PlayerEventEntity>(eventId);
        (row.Rank, row.Pn, row.Score, row.BattleCount, row.HasRewarded) = (rank, 200, score, 12, false);
        return row;
    }

    private static Node Line(int rank)
    {
        // Ranks 1 to 7 pick skins 5 to 35 in steps of five, so each row has its own face and name.
        var (cell, skin) = (Node.Create<RankingCell>(), SkinService.GetSkin(rank * 5));
        // The divisions drop the remainder: rank 7 shows 1285pt. A rank of 0 would throw.
        cell.Data.Value = new(
            new RankingDto { Rank = rank, Name = skin.Name }, IsBlue: false, "スコア", $"{9000 / rank}pt",
            new(skin.id, 5000 / rank, 1, SkinService.ThumbnailPath(skin)));
        return cell;
    }
}
