/*
 * Chooses the machines to list and builds the texts of their price buttons. A machine is listed if
 * it is unlocked, belongs to the open side of the game and passes HasOffer. For tapping machines
 * HasOffer asks CanConsume, so the list depends on the player's money and counts and should be
 * fetched again after they change. The news items are made from the same list.
 */
namespace Torvane0.Database.Service;

// What the gacha pages and their buttons show.
partial class GachaService
{
    private const int FirstListedTermId = 2;

    /// <summary>The machines of the side of the game that is open, highest priority first.</summary>
    public static List<GachaTermEntity> GetCurrentGachaTerms()
    {
        var isAttackMode = AttackFlagService.I.Data.Value.IsNow;
        // The double comparison keeps AttackNormal machines in attack mode and all the others
        // outside it. Machines of equal priority stay in master order, because the sort is stable.
        return MasterDatas.List<GachaTermEntity>()
            .Where(term => term.id >= FirstListedTermId && MasterDatas.IsUnlock(term))
            .Where(term => term.RuleType() == GachaRuleType.AttackNormal == isAttackMode && HasOffer(term))
            .OrderByDescending(term => term.PriorityOrder)
            .ToList();
    }

    /// <summary>A news item for each machine that has pick-up prizes.</summary>
    public static List<InfoNewsData> GetGachaAppealInfoNewsDatas() =>
        [.. GetCurrentGachaTerms().Where(term => term.GetPickUpSkinIds().Length > 0).Select(term => new InfoNewsData(term))];

    /// <summary>
    /// The stamp id is tested before the stamp row is fetched, as a machine without a card has
    /// none. With a with_free of 3, the icon shows at 2 free draws and is gone at 3.
    /// </summary>
    public static bool CanShowFreeStampIcon(GachaPriceEntity gachaPrice, GachaTermEntity gachaTerm) =>
        gachaPrice.ConsumeType() == GachaConsumeType.Coin
        && gachaTerm.GachaStampId > 0
        && gachaPrice.DrawCount() > 1
        && PlayerDatas.List<PlayerGachaStampEntity>().Get(gachaTerm.id).FreeDrawnCount
            < MasterDatas.List<GachaStampEntity>().Get(gachaTerm.GachaStampId).with_free;

    public static string GetTitleText(GachaPriceEntity? e, GachaTermEntity gachaTerm, SeededRandom? random = null)
    {
        if (e is null)
            return "";
        // Tickets have a fixed title without a number.
        if (e.ConsumeType() == GachaConsumeType.Ticket)
            return "チケットガチャ";

        // Purchase-only is tested first, so such a machine gets size 28 even under the CoinFes
        // rule. For 10 items the title is 10回ガチャを引く, or just 10回 on other machines.
        var suffix = gachaTerm.IsPurchaseOnly() ? "回ガチャを引く".Size(28)
            : gachaTerm.RuleType() == GachaRuleType.CoinFes ? "回ガチャを引く".Size(26)
            : "回".Size(26);
        return $"{e.GetItemCount(gachaTerm, random)}{suffix}";
    }

    /// <summary>
    /// Only a GatherToken price looks at the token count, so the other types show the same text
    /// either way.
    /// </summary>
    public static string GetCostValueText(GachaPriceEntity? gachaPrice) =>
        GetCostValueTextWithTokenCount(gachaPrice, GachaPriceEntityExtension.UnknownTokenCount);

    public static string GetCostValueTextWithTokenCount(GachaPriceEntity? gachaPrice, int ownedCount, SeededRandom? random = null)
    {
        if (gachaPrice is null)
            return "";

        var type = gachaPrice.ConsumeType();
        var affordable = type == GachaConsumeType.GatherToken ? gachaPrice.DrawCountWithTokenCount(ownedCount, random) : 0;
        // Shows the cost of as many draws as the tokens allow: enough for 7 draws gives the cost
        // of 7. If they allow none, the base draw count is priced, so that the button still names
        // a cost.
        var cost = gachaPrice.GetCostValue(affordable > 0 ? affordable : gachaPrice.BaseDrawCount());
        // Types without a cost to show, such as videos and purchases, get an empty text.
        return type switch
        {
            GachaConsumeType.Coin or GachaConsumeType.Ticket => $"{cost} {RewardType.Coin.Unit()}",
            GachaConsumeType.Piece or GachaConsumeType.TowerDailyPiece or GachaConsumeType.GatherToken or GachaConsumeType.AttackGem =>
                $"{cost}",
            _ => "",
        };
    }

    /// <summary>The standing tapping gacha and purchase-only machines leave the list once they have nothing to offer.</summary>
    private static bool HasOffer(GachaTermEntity term) => term.RuleType().GetConsecutiveTapType() == ConsecutiveTapType.Always
        ? CanPay(term.ConsecutiveTapFreeGachaPriceId(), term) || CanPay(term.ConsecutiveTapPurchaseGachaPriceId(), term)
        : !term.IsPurchaseOnly() || term.CanDraw();

    /// <summary>
    /// Asks for the normal payment, so a free coin draw does not count as an offer. A used-up limit
    /// also makes it false.
    /// </summary>
    private static bool CanPay(int priceId, GachaTermEntity term) =>
        CanConsume(MasterDatas.List<GachaPriceEntity>().Get(priceId), isFreeCoin: false, term.id).IsSuccess();
}
