/*
 * Stages the gacha screen, two of its content pages on their own, and the popups that belong to
 * it. The popups open through UiPages.Over and take their term from PickUp, while the content
 * pages go through Page, which gives a lone page its term and a backdrop.
 */
namespace Torvane0.Playtest;

/// <summary>The gacha screen and its popups.</summary>
internal static class GachaPages
{
    /// <summary>
    /// Looked up again on each read; First throws if no current term has a stamp card.
    /// </summary>
    private static GachaTermEntity PickUp => GachaService.GetCurrentGachaTerms().First(term => term.GachaStampId > 0);

    [Gallery("gacha/top")]
    public static void Top(ScriptRun run) => UiPages.Show(OutgameScreenType.Gacha);

    /// <summary>
    /// The term is built by hand, so this page needs no medal row in the master data.
    /// </summary>
    [Gallery("gacha/page-medal")]
    public static void Medal(ScriptRun run) => Page<GachaContentMedal>(
        new(3000) { rule_type_int = (int)GachaRuleType.Medal, GachaTopBannerId = 9, GachaObiDescription = "メダルで引ける箱ガチャ！" });

    [Gallery("gacha/page-attack")]
    public static void Attack(ScriptRun run) =>
        Page<GachaContentAttack>(MasterDatas.List<GachaTermEntity>().First(term => term.RuleType() == GachaRuleType.AttackNormal));

    [Gallery("gacha/PopupGachaStamp")]
    public static void Stamps(ScriptRun run) => UiPages.Over(() =>
    {
        PlayerDatas.GetOrAdd<PlayerGachaStampEntity>(PickUp.id).Progress = 2;
        BasePopup.Open<PopupGachaStamp>()!.GachaTerm = PickUp;
    });

    [Gallery("gacha/PopupGachaAppeal")]
    public static void Appeal(ScriptRun run) => UiPages.Over(() => PopupGachaAppeal.ShowIfEnable(PickUp)!.CanShowGachaButton = true);

    [Gallery("gacha/PopupGachaPercentage-egg")]
    public static void EggRates(ScriptRun run) => UiPages.Over(() => PopupGachaPercentage.Show(RewardType.GoldenEgg.TypeEgg()));

    [Gallery("gacha/PopupRendaPurchase")]
    public static void Purchase(ScriptRun run) => UiPages.Over(() => BasePopup.Open<PopupRendaPurchase>()!.Data.Value =
        new(MasterDatas.List<GachaPriceEntity>().Get(2), PickUp, GachaCount: 10, CanDrawFree: false));

    private static void Page<T>(GachaTermEntity term) where T : GachaContent, new()
    {
        // The insets keep 200 and 240 free at two opposite edges, since the page stands here
        // without its screen around it.
        var page = Node.Create<T>().Filling(new Insets(0, 200, 0, 240));
        page.GachaTerm.Value = term;
        UiPages.Show(Backdrop("Backgrounds/Menu"), page);
    }
}
