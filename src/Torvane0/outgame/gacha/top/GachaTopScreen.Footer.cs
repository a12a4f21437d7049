/*
 * Picks the popups for the footer's history and rates buttons by the rule type of the shown page's
 * term. OnPageSelected installs both methods as handlers whenever the page changes. No term or a
 * blank one leads to the blue-ball popups, so the later branches can use the term without a null
 * check.
 */
namespace Torvane0.UI;

using static GachaConsumeType;

// What the footer's two buttons open for a page.
partial class GachaTopScreen
{
    private static void ShowHistory(GachaTermEntity? term) => _ = term.IsShowingAodama()
        ? PopupGachaHistory.Show([BlueBall])
        : term.RuleType() switch
        {
            GachaRuleType.Medal => PopupGachaHistory.Show([GatherToken, GatherVideo, AdditionalVideo]),
            GachaRuleType.AttackNormal => PopupGachaHistory.Show(term.id),
            _ => PopupGachaHistory.Show([Coin, Purchase, Ticket, Piece, AdditionalVideo, NoCost, InfiniteGachaVideo]),
        };

    /// <summary>
    /// A medal term opens its popup only while there is a current gather; otherwise the tap does
    /// nothing.
    /// </summary>
    private static void ShowRates(GachaTermEntity? term)
    {
        if (term.IsShowingAodama())
            BlueBallPopupService.ShowBallGachaProvidingProportionPopup();
        else if (term.RuleType() != GachaRuleType.Medal)
            ShowRateTable(term);
        else if (GatherEntityExtension.Current is not null)
            BasePopup.Open<PopupGatherGacha>();
    }

    private static void ShowRateTable(GachaTermEntity term)
    {
        var prizes = Array.ConvertAll(Enum.GetValues<PayTypeGachaPercentage>(), term.PrizeRows);
        // The order matters: Rows pairs these ids with prizes by position, and prizes follows the
        // values of PayTypeGachaPercentage, so both have to list the pay types alike.
        var tableIds = new[] { Purchase, Coin, Ticket, Piece }.Select(term.AppearTableId).ToList();
        // One id above 0 is enough for the rows to be calculated with the tables.
        var hasTables = tableIds.Exists(id => id > 0);
        var popup = PopupGachaPercentage.Show(new PopupGachaPercentageData(
            Rows(isGuarantee: false), Rows(isGuarantee: true), CanShowTabs: !ApplicationExtension.IsPrd,
            GachaTerm: hasTables ? null : term));
        if (term.RuleType() == GachaRuleType.Infinite)
            popup?.Description.Text = "表示されている提供割合は31連以降のものとなります。\n初回30連はハズレ無し！\n2024回目ははずれが確定で排出されます。";

        GachaPercentageData[][] Rows(bool isGuarantee) => hasTables
            ? PopupGachaPercentage.CalcPercentageDatasList(
                [.. tableIds.Select(id => MasterDatas.List<PetGachaAppearTableEntity>().Get(id)).Zip(prizes)], isGuarantee)
            : PopupGachaPercentage.CalcPercentageDatasList(prizes, isGuarantee);
    }
}
