namespace Torvane0.Database;

/// <summary>The rules of a gacha machine: its rates, its prices and whether it can be drawn.</summary>
public static partial class GachaTermEntityExtension
{
    private const int DefaultTapPriceId = 16;
    private const int DefaultFreeTapPriceId = 29;

    public static GachaRuleType RuleType(this GachaTermEntity gachaTerm) => (GachaRuleType)gachaTerm.rule_type_int;

    /// <summary>Whether the term stands for the blue-ball gacha's page, which has no row in the table.</summary>
    public static bool IsAodama(this GachaTermEntity gachaTerm) => gachaTerm.id < 1;

    public static bool IsPurchaseOnly(this GachaTermEntity gachaTerm) => gachaTerm.purchase_only_type_int != 0;

    public static bool IsConsecutiveTap(this GachaRuleType ruleType) => ruleType is GachaRuleType.RendaLimited or GachaRuleType.RendaAlways;

    public static ConsecutiveTapType GetConsecutiveTapType(this GachaRuleType ruleType) => ruleType switch
    {
        GachaRuleType.RendaLimited => ConsecutiveTapType.Limited,
        GachaRuleType.RendaAlways => ConsecutiveTapType.Always,
        _ => ConsecutiveTapType.None,
    };

    public static int AppearTableId(this GachaTermEntity gachaTerm, GachaConsumeType consumeType) => consumeType switch
    {
        GachaConsumeType.Coin => gachaTerm.coin_gacha_appear_table_id,
        GachaConsumeType.Ticket => gachaTerm.ticket_gacha_appear_table_id,
        GachaConsumeType.Piece => gachaTerm.piece_gacha_appear_table_id,
        _ => gachaTerm.purchase_gacha_appear_table_id,
    };

    public static GachaPriceIdTableEntity GachaPriceIdTable(this GachaTermEntity gachaTerm) =>
        MasterDatas.List<GachaPriceIdTableEntity>().Get(gachaTerm.gacha_price_id_table_id);

    public static int ConsecutiveTapPurchaseGachaPriceId(this GachaTermEntity gachaTerm)
    {
        var priceId = gachaTerm.GachaPriceIdTable().consecutive_tap;
        return priceId < 1 && gachaTerm.RuleType().IsConsecutiveTap() ? DefaultTapPriceId : priceId;
    }

    public static int ConsecutiveTapFreeGachaPriceId(this GachaTermEntity gachaTerm)
    {
        var priceId = gachaTerm.GachaPriceIdTable().consecutive_tap_free;
        return priceId < 1 ? DefaultFreeTapPriceId : priceId;
    }

    /// <summary>Whether the player can pay for any of the machine's buttons now. Asking leaves the game's own random source alone.</summary>
    public static bool CanDraw(this GachaTermEntity gachaTerm) => gachaTerm.GachaPriceIdTable().Ids()
        .Where(priceId => priceId > 0)
        .Select(priceId => MasterDatas.List<GachaPriceEntity>().Get(priceId))
        .Any(price =>
        {
            // A badge asks before the page that starts the day's count afresh is opened.
            GachaService.ResetGatherVideoGachaDrawCountIfEnable(price, gachaTerm.id);
            return GachaService.CanConsume(price, false, gachaTerm.id, new(0)) == GachaResultType.Ok;
        });

    /// <summary>The tapping and the all-you-can-draw gacha have one free play in each calendar day.</summary>
    public static bool CanPlayFree(this GachaTermEntity gachaTerm) => gachaTerm.RuleType() switch
    {
        GachaRuleType.Infinite => !MWUtil.Time.IsToday(PlayerDatas.List<PlayerInfiniteGachaEntity>().Get(gachaTerm.id).LastPlayedAt),
        GachaRuleType.RendaLimited or GachaRuleType.RendaAlways =>
            ConsecutiveTapService.GetCurrentPlayerData(gachaTerm.id) is var record
            && (record.MaxScore < 1 || !MWUtil.Time.IsToday(record.LastTappedAt)),
        _ => false,
    };

    public static bool CanPlayFreeHighLow() => MasterDatas.List<GachaTermEntity>()
        .Find(term => term.RuleType() == GachaRuleType.HighLow && MasterDatas.IsUnlock(term))?.CanPlayFreeHighLow() ?? false;

    /// <summary>One play is free in each game day, which turns at 15:00.</summary>
    public static bool CanPlayFreeHighLow(this GachaTermEntity gachaTerm)
    {
        if (gachaTerm.RuleType() != GachaRuleType.HighLow)
            return false;

        var played = PlayerDatas.List<PlayerHighLowGachaEntity>().Find(row => row.GachaTermId == gachaTerm.id);
        return played is null || !MWUtil.Time.IsToday15H(played.LastChallengedAt);
    }

    /// <summary>Whether a game or videos have earned a free draw that the player has yet to take.</summary>
    public static bool OwesFreeDraw(this GachaTermEntity gachaTerm) => gachaTerm.RuleType() switch
    {
        GachaRuleType.HighLow =>
            gachaTerm.HighLowDrawCount() > 0 && PlayerDatas.List<PlayerHighLowGachaEntity>().Get(gachaTerm.id).LastDrawnAt < 1,
        GachaRuleType.RendaLimited or GachaRuleType.RendaAlways =>
            ConsecutiveTapService.GetCurrentPlayerData(gachaTerm.id) is { MaxScore: > 0, LastDrawedAt: < 1 },
        GachaRuleType.CoinFes => PlayerDatas.List<PlayerMultiVideoGachaEntity>().Get(gachaTerm.id).Progress
            >= MasterDatas.GetParam("multi_video_gacha_need_play_video_count", 3),
        _ => false,
    };
}
