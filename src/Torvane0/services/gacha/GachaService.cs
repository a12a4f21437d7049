namespace Torvane0.Database.Service;

/// <summary>The gacha machines on offer, their draws, and the last draw's prizes for the result screens.</summary>
public static partial class GachaService
{
    private const int VideoTokenCount = 100000;

    /// <summary>The prizes of the latest draw, also when its payment then failed.</summary>
    public static List<GachaResultData> GachaResults { get; set; } = [];

    /// <summary>The last draw that was paid.</summary>
    public static GachaDrawParameters LastDrawedGachaParameters { get; set; }

    public static GachaResultMode GachaResultMode { get; set; }

    /// <summary>The page that the gacha screen opens on.</summary>
    public static int StartGachaPageIndex { get; set; }

    /// <summary>Whether a price can be paid now, and if not, why.</summary>
    public static GachaResultType CanConsume(GachaPriceEntity gachaPrice, bool isFreeCoin, int gachaTermId, SeededRandom? random = null)
    {
        if (!IsRemainCountNotZero(gachaPrice, gachaTermId))
            return GachaResultType.RemainCountZero;

        return gachaPrice.ConsumeType() switch
        {
            > GachaConsumeType.AttackVideo or < GachaConsumeType.Coin => GachaResultType.InvalidGachaConsumeType,
            GachaConsumeType.Coin when !isFreeCoin && !gachaPrice.IsEnoughCoin() => GachaResultType.ShortCoin,
            GachaConsumeType.Ticket when !gachaPrice.IsEnoughTicket() => GachaResultType.ShortTicket,
            GachaConsumeType.BlueBall when !CanDrawBallGacha() => GachaResultType.ShortBall,
            GachaConsumeType.BlueFlag when !gachaPrice.IsEnoughBlueFlag() => GachaResultType.ShortFlag,
            GachaConsumeType.Piece when !gachaPrice.IsEnoughPiece() => GachaResultType.ShortPiece,
            GachaConsumeType.TowerDailyPiece when !gachaPrice.IsEnoughTowerDailyPiece() => GachaResultType.ShortTowerDailyPiece,
            GachaConsumeType.AttackGem when !gachaPrice.IsEnoughAttackGem() => GachaResultType.ShortAttackGem,
            GachaConsumeType.GatherToken or GachaConsumeType.GatherVideo => CanConsumeGather(gachaPrice, random),
            _ => GachaResultType.Ok,
        };
    }

    /// <summary>The prize groups that a price draws from.</summary>
    public static int[] GetGachaGroupIds(GachaPriceEntity gachaPrice, GachaTermEntity gachaTerm) => gachaPrice.ConsumeType() switch
    {
        GachaConsumeType.Coin or GachaConsumeType.AttackGem or GachaConsumeType.AttackVideo => GroupIds(gachaTerm.CoinGachaGroupIds),
        GachaConsumeType.Ticket => GroupIds(gachaTerm.TicketGachaGroupIds),
        GachaConsumeType.Piece => GroupIds(gachaTerm.PieceGachaGroupIds),
        GachaConsumeType.Purchase or GachaConsumeType.NoCost or GachaConsumeType.InfiniteGachaVideo =>
            GroupIds(gachaTerm.PurchaseGachaGroupIds),
        GachaConsumeType.BlueFlag => [GetCurFlagGachaTerm().GachaId],
        GachaConsumeType.TowerDailyPiece or GachaConsumeType.TowerDailyVideo =>
            GroupIds(TowerService.GetCurrentTowerDaily().gacha_group_ids),
        GachaConsumeType.GatherToken or GachaConsumeType.GatherVideo => [GatherEntityExtension.Current?.id ?? 0],
        _ => [],
    };

    /// <summary>The flag gacha of the event whose flags can be spent now, or a blank row.</summary>
    public static FlagGachaTermEntity GetCurFlagGachaTerm() => MasterDatas.List<FlagGachaTermEntity>().Find(term =>
        EventGameService.GetEvent(term.EventId) is { CollectEndDate.Length: > 0 } flagEvent
        && (MWUtil.Time.IsDuringTerm(flagEvent.StartDate, flagEvent.CollectEndDate)
            || MWUtil.Time.IsDuringTerm(flagEvent.CollectEndDate, flagEvent.GachaEndDate))) ?? new();

    /// <summary>An empty column names no group, so that its draw is refused instead of paid for nothing.</summary>
    internal static int[] GroupIds(string? column) => string.IsNullOrEmpty(column) ? [] : column.IntArray();

    private static GachaResultType CanConsumeGather(GachaPriceEntity price, SeededRandom? random)
    {
        if (GatherEntityExtension.Current is null)
            return DebugService.Test.IsEditNow ? GachaResultType.Ok : GachaResultType.OutOfTermGather;

        var isVideo = price.ConsumeType() == GachaConsumeType.GatherVideo;
        var tokens = isVideo ? VideoTokenCount : GachaPriceEntityExtension.OwnedGatherTokens();
        if (!isVideo && tokens < price.GetCostValue(1))
            return GachaResultType.ShortGatherToken;
        var prizes = GatherService.GetDrawnGachaDetails(price, tokens, random);
        return prizes.Count > 0 ? GachaResultType.Ok : GachaResultType.NoGatherGachaDetail;
    }
}
