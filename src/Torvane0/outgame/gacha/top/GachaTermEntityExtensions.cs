using System.Diagnostics.CodeAnalysis;

namespace Torvane0.Outgame;

/// <summary>What the gacha screen asks about a page's term. No term, like a blank one, stands for the blue-ball page.</summary>
public static class GachaTermEntityExtensions
{
    public static bool IsShowingAodama([NotNullWhen(false)] this GachaTermEntity? term) => term is null || term.IsAodama();

    public static bool IsShowingConsecutiveTap(this GachaTermEntity? term) => term is not null && term.RuleType().IsConsecutiveTap();

    public static string PageTitle(this GachaTermEntity? term) =>
        term is { Title.Length: > 0 } ? term.Title : MasterDatas.GetWord("blue_ball_gacha_title", "青玉ガチャ");

    /// <summary>The term's place on the gacha screen; -1 once it has ended. The blue-ball page comes after all others.</summary>
    public static int PageIndex(this GachaTermEntity term)
    {
        var terms = GachaService.GetCurrentGachaTerms();
        return term.IsAodama() ? terms.Count : terms.FindIndex(other => other.id == term.id);
    }

    public static string GroupIds(this GachaTermEntity term, PayTypeGachaPercentage payType) => payType switch
    {
        PayTypeGachaPercentage.Purchase => term.PurchaseGachaGroupIds,
        PayTypeGachaPercentage.Coin => term.CoinGachaGroupIds,
        PayTypeGachaPercentage.Limited => term.TicketGachaGroupIds,
        _ => term.PieceGachaGroupIds,
    };

    public static GachaDetailEntity[] PrizeRows(this GachaTermEntity term, PayTypeGachaPercentage payType) =>
        [.. GachaService.GetPrizeRows(GachaService.GroupIds(term.GroupIds(payType)), isGuarantee: false)];
}
