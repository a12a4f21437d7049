namespace Torvane0.Database;

// How many prizes a price gives, and how often it may be drawn.
partial class GachaPriceEntityExtension
{
    /// <summary>The token count of a caller that does not know it.</summary>
    public const int UnknownTokenCount = -1;

    private const int Unlimited = 999;

    public static GachaConsumeType ConsumeType(this GachaPriceEntity gachaPrice) => (GachaConsumeType)gachaPrice.ConsumeTypeRaw;

    /// <summary>The prizes of one draw. On a machine with a game, the player's best score decides.</summary>
    public static int GetItemCount(this GachaPriceEntity gachaPrice, GachaTermEntity? gachaTerm, SeededRandom? random = null) =>
        gachaTerm?.RuleType() switch
        {
            GachaRuleType.HighLow => gachaTerm.HighLowDrawCount(),
            GachaRuleType.RendaLimited or GachaRuleType.RendaAlways => gachaTerm.TapDrawCount(),
            _ => gachaPrice.DrawCount(random),
        };

    public static int BaseDrawCount(this GachaPriceEntity gachaPrice) =>
        DebugService.Gacha.OverwrittenDrawCount is > 0 and var forced ? forced : gachaPrice._DrawCount;

    public static int DrawCount(this GachaPriceEntity gachaPrice, SeededRandom? random = null) =>
        gachaPrice.DrawCountWithTokenCount(UnknownTokenCount, random);

    /// <summary>A medal draw shrinks to what is left in the box and what the tokens pay for.</summary>
    public static int DrawCountWithTokenCount(this GachaPriceEntity gachaPrice, int ownedCount, SeededRandom? random = null)
    {
        var count = gachaPrice.BaseDrawCount();
        if (gachaPrice.ConsumeType() is not (GachaConsumeType.GatherToken or GachaConsumeType.GatherVideo))
            return count;
        if (GatherEntityExtension.Current is null)
            return 0;

        var available = GatherService.GetDrawnGachaDetails(count, random).Count;
        var affordable = gachaPrice.ConsumeType() == GachaConsumeType.GatherVideo ? Unlimited
            : gachaPrice._CostValue == 0 ? 0
            : ownedCount / gachaPrice._CostValue;
        return Math.Min(Math.Min(available, count), affordable);
    }

    /// <summary>Only the medal gacha charges by the prize.</summary>
    public static int GetCostValue(this GachaPriceEntity gachaPrice, int amount = 1) =>
        gachaPrice.GetGachaPriceType() == GachaPriceType.GatherGacha ? gachaPrice._CostValue * amount : gachaPrice._CostValue;

    /// <summary>The draws left in a term; 999 without a limit.</summary>
    public static int GetDrawRemainCount(this GachaPriceEntity gachaPrice, int gachaTermId) => gachaPrice.LimitCount < 1
        ? Unlimited
        : gachaPrice.LimitCount - (GachaService.FindDrawCount(gachaPrice.id, gachaTermId)?.ExecutedCount ?? 0);

    public static string GetDrawLimitCountText(this GachaPriceEntity? gachaPrice, int gachaTermId)
    {
        var remain = gachaPrice?.GetDrawRemainCount(gachaTermId);
        return remain >= Unlimited ? "" : $"残り{remain}回";
    }
}
