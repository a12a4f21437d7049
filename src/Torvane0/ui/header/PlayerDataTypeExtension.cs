/*
 * Maps each currency of the header to its picture path, its present amount and its limit. The
 * amounts come from the player's record, the tower service or the player's gather record, and are
 * looked up at each call, so a caller has to ask again to see a change. A new PlayerDataType needs
 * an arm in both switches, or it gets an empty path and an amount of 0.
 */
namespace Torvane0.UI;

/// <summary>The picture and the amount of each currency.</summary>
public static class PlayerDataTypeExtension
{
    /// <summary>
    /// Caps the amount and also serves as the limit, so the two agree: 75 balls show as 60/60.
    /// </summary>
    private const int BallLimit = 60;

    public static string TexturePath(this PlayerDataType type) => type switch
    {
        PlayerDataType.Coin => "Textures/TreasureItem/coin",
        PlayerDataType.Gem => "Textures/TreasureItem/GemStone",
        PlayerDataType.Ball => "Textures/TreasureItem/ball",
        PlayerDataType.TowerTicket => "Textures/TreasureItem/TowerTicket",
        PlayerDataType.EvolveBook => "Textures/TreasureItem/evolutionbook",
        PlayerDataType.TowerDailyTicket => $"Textures/Outgame/TowerDaily/{Today}_Ticket",
        PlayerDataType.TowerDailyPiece => $"Textures/Outgame/TowerDaily/{Today}_Stone",
        PlayerDataType.EggCrack => "Textures/Home/2022/ui/eggcrack",
        PlayerDataType.GachaPiece => "Textures/Home/2022/ui/crack",
        PlayerDataType.GatherToken => GatherImageType.Token.Path(),
        PlayerDataType.SkinExchangeTicket => $"Textures/Outgame/Gather/SkinExchangeTicket/{ExchangeTicketImageId():000}",
        _ => "",
    };

    public static int Value(this PlayerDataType type) => type switch
    {
        PlayerDataType.Coin => Player.Coin,
        PlayerDataType.Gem => Player.Gem,
        PlayerDataType.Ball => Math.Min(Player.BlueBall, BallLimit),
        PlayerDataType.TowerTicket => TowerService.GetCurTowerTicket(),
        PlayerDataType.EvolveBook => Player.EvolveBookCount,
        PlayerDataType.TowerDailyTicket => TowerService.GetCurTowerDailyTicket(),
        PlayerDataType.TowerDailyPiece => TowerService.GetCurTowerDailyPiece(),
        PlayerDataType.EggCrack => Player.EggFragment,
        PlayerDataType.GachaPiece => Player.Piece,
        PlayerDataType.GatherToken => PlayerGather().OwnedCount(),
        PlayerDataType.SkinExchangeTicket => PlayerGather().ExchangeTicketGotAt > 0 ? 1 : 0,
        _ => 0,
    };

    /// <summary>-1 for a currency that has none.</summary>
    public static int Limit(this PlayerDataType type) => type == PlayerDataType.Ball ? BallLimit : -1;

    private static PlayerEntity Player => PlayerDatas.PlayerEntity;

    /// <summary>
    /// The day's name becomes part of a picture path, as in "Monday_Ticket".
    /// </summary>
    private static DayOfWeek Today => MWUtil.Time.GetNowDateTime().DayOfWeek;

    /// <summary>
    /// Takes the first unlocked gather, or id 0 when there is none; callers read the result without
    /// a null check.
    /// </summary>
    private static PlayerGatherEntity PlayerGather() =>
        PlayerDatas.List<PlayerGatherEntity>().Get(MasterDatas.FirstUnlocked<GatherEntity>()?.id ?? 0);

    /// <summary>
    /// Goes from the first unlocked bingo term to its bingo and on to the main image; a gap on the
    /// way gives 1, and so the picture "001".
    /// </summary>
    private static int ExchangeTicketImageId() =>
        MasterDatas.List<BingoEntity>().FindById(MasterDatas.FirstUnlocked<BingoTermEntity>()?.main_id ?? 0)?.main_image_id ?? 1;
}
