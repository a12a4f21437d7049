/*
 * Turns the player's whole wealth into text, so that two states can be compared as plain strings.
 * Count asks Items for pairs of name and amount, and Rows adds up the pairs that come from tables.
 * Equal wealth must therefore give equal text, whatever the order of the rows and whatever a few
 * seconds change.
 */
namespace Torvane0.Playtest;

/// <summary>All that a player can be paid or can pay with, as one line of text.</summary>
internal static class Purse
{
    private static PlayerEntity Player => PlayerDatas.PlayerEntity;

    /// <summary>
    /// Zero amounts are left out, so a row that holds nothing reads the same as no row at all.
    /// </summary>
    public static string Count() => string.Join(", ", Items().Where(item => item.Amount != 0).Select(item => $"{item.Name} {item.Amount}"));

    /// <summary>
    /// Where owning a thing counts even without experience, one is added: an open pet with 0 exp
    /// gives 1, a closed one gives 0 and vanishes from the text. Things that are only there or not
    /// count as 1 or 0.
    /// </summary>
    private static IEnumerable<(string Name, long Amount)> Items() =>
    [
        ("coins", Player.Coin), ("gems", Player.Gem), ("balls", Player.BlueBall), ("pieces", Player.Piece), ("exp", Player.Exp),
        ("books", Player.EvolveBookCount), ("fragments", Player.EggFragment), ("gacha-tickets", Player.GachaTicket),
        ("escapes", Player.ContinuousDravikFiveCount),
        ("egg", Player.LastEggGotAt > 0 ? 1 : 0), ("virus", Player.IsInfection ? 1 : 0),
        .. Rows<PlayerSkinEntity>(row => ($"skin-{row.SkinId}", row.Count)),
        .. Rows<PlayerSkinEntity>(row => ("evolved", row.IsEvolved ? 1 : 0)),
        .. Rows<PlayerPetEntity>(row => ($"pet-{row.PetId}", row.IsOpen ? row.Exp + 1 : 0)),
        .. Rows<PlayerTowerTermEntity>(row => ("tower-tickets", row.Ticket)),
        .. Rows<PlayerTowerDailyEntity>(row => ("daily-pieces", row.Piece)),
        .. Rows<PlayerTowerDailyEntity>(row => ("daily-tickets", row.GetTicket())),
        .. Rows<PlayerGatherEntity>(row => ("medals", row.Progress - row.Paid)),
        .. Rows<PlayerGatherEntity>(row => ("exchange-tickets", row.ExchangeTicketGotAt > 0 ? 1 : 0)),
        .. Rows<PlayerScratchEntity>(row => ("scratch-tickets", row.TicketCount)),
        .. Rows<PlayerRaceEntity>(row => ("race-tickets", row.Ticket)),
        .. Rows<PlayerRaceEntity>(row => ("race-points", row.Score)),
        .. Rows<PlayerRunEntity>(row => ("run-coins", row.Coin)),
        .. Rows<PlayerRunEntity>(row => ("run-tickets", row.Ticket)),
        .. Rows<PlayerRunEntity>(row => ("run-pass-hours", HoursLeft(row.ExPassExpireAt))),
        .. Rows<PlayerAttackEntity>(row => ("diamonds", row.Gem)),
        .. Rows<PlayerAttackEntity>(row => ("advert-pass-hours", HoursLeft(row.AdSkipLimitAt))),
        // The battle's own small change comes second by second.
        .. Rows<PlayerAttackEntity>(row => ("million-attack-coins", (int)(row.Coin / 1_000_000))),
        .. Rows<PlayerAttackBlueEntity>(row => ($"unit-{row.AttackBlueId}", row.Exp + 1)),
        .. Rows<PlayerAttackDungeonEntity>(row => ("war-tickets", row.TicketCount)),
        .. Rows<PlayerLotteryTicketEntity>(_ => ("lottery-tickets", 1)),
        .. Rows<PlayerWolfPassDetailEntity>(row => ("wolf-points", row.Progress)),
        .. Rows<PlayerInfiniteGachaEntity>(row => ("plays", row.LastPlayedAt > 0 ? 1 : 0)),
        ("play-results", GachaService.RunningPlay.Count + PlayerDatas.List<PlayerInfiniteGachaDetailEntity>().Count > 0 ? 1 : 0),
        .. Rows<PlayerBattlePassEntity>(_ => ("passes", 1)),
        .. Rows<PlayerEventEntity>(row => ("flags", row.BlueFlagCount)),
    ];

    /// <summary>
    /// Rounded to whole hours, so a pass with 7200 seconds left and the same pass ten seconds later
    /// both give 2. One that has run out gives 0.
    /// </summary>
    private static int HoursLeft(long end) => Math.Max(0, (int)Math.Round((end - MWUtil.Time.GetNow()) / 3600));

    /// <summary>
    /// Rows of the same name become one sum: two tower terms with 3 and 4 tickets give
    /// "tower-tickets 7". Sorting by name keeps the text independent of the order in the table.
    /// </summary>
    private static IEnumerable<(string Name, long Amount)> Rows<T>(Func<T, (string Name, int Amount)> item) where T : CommonPlayerEntity =>
        PlayerDatas.List<T>().Select(item).GroupBy(row => row.Name).Select(rows => (rows.Key, rows.Sum(row => (long)row.Amount)))
            .OrderBy(row => row.Key);
}
