/*
 * Builds the gacha debug page and its sub-pages. Switches and the draw count field are bound to
 * DebugService values and leave the player tables alone, while the reset items wipe the player
 * table of their feature. The blue ball and consecutive tap pages also write player data, through
 * their services.
 */
namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    private void SetCategoryGacha(MWDebugMenuList menu)
    {
        menu.AddField("すべてのgacha_priceをn連にする", () => DebugService.Gacha.OverwrittenDrawCount);
        menu.AddSwitch("☆3抽選確率3000倍", () => DebugService.Gacha.IsRateUpSsr);
        menu.AddItem("ガチャ履歴リセット", Saying("ガチャ履歴をリセットしました", Wipe<PlayerGachaHistoryEntity>));
        menu.AddItem("GachaAppear履歴リセット", Saying(Applied, Wipe<PlayerGachaAppealEntity>));
        menu.AddCategoryItem("回数限定ガチャ回数", ListLimitedCounts);
        menu.AddCategoryItem("青玉", SetCategoryBlueBall);
        menu.AddCategoryItem("連打", SetCategoryConsecutiveTap);
        menu.AddCategoryItem("ギャザ", SetCategoryGatherGacha);
        menu.AddCategoryItem("ハイロー", SetCategoryHighLowGacha);
        menu.AddCategoryItem("スタンプ", SetCategoryGachaStamp);
        menu.AddSwitch("クアロガチャ演出", () => DebugService.Gacha.CanPlayEffectQuarrowind);
    }

    private void ListLimitedCounts(MWDebugMenuList menu)
    {
        menu.AddItem("リセット", Saying("回数限定ガチャの回数をリセットしました", Wipe<PlayerLimitedGachaCountEntity>));
        // These items have no action and only display a row. Their text is fixed when the page is
        // built, so a reset shows once the page is built again.
        foreach (var row in PlayerDatas.List<PlayerLimitedGachaCountEntity>())
            menu.AddItem($"priceId={row.GachaPriceId}, termId={row.GachaTermId}, count:{row.ExecutedCount}, lastDraw:{row.LastDrawDay}");
    }

    private static void SetCategoryBlueBall(MWDebugMenuList menu)
    {
        menu.AddItem("青玉付与1", () => Grant(1));
        menu.AddItem("青玉付与10", () => Grant(10));
        menu.AddItem("青玉付与60", () => Grant(60));
        menu.AddSwitch("青玉無限", () => DebugService.Ball.IsInfinite);
        menu.AddItem("青玉期間キャッシュクリア", () =>
        {
            // The term end is set to "0" and saved before InitGachaTermIfNeed runs, so the service
            // meets the cleared value and not the earlier one.
            Player.BlueBallGachaTermEnd = "0";
            Save<PlayerEntity>();
            BlueBallService.InitGachaTermIfNeed();
        });

        static void Grant(int balls)
        {
            BlueBallService.GrantBall(balls);
            Save<PlayerEntity>();
        }
    }

    private static void SetCategoryConsecutiveTap(MWDebugMenuList menu)
    {
        menu.AddItem("履歴全削除", Wipe<PlayerConsecutiveTapGachaEntity>);
        foreach (var term in ConsecutiveTapService.GetCurrentDatas())
        {
            menu.AddInputItem($"{term.Title}: n連", ConsecutiveTapService.GetCurrentPlayerData(term.id).MaxScore, taps =>
            {
                // The record is fetched again on input instead of being kept from the page build,
                // because the wipe item above may have run in between. Entering 30 stores the
                // current time as the last tap, 0 as the last draw and 30 as the best score, so no
                // older draw time stays beside the new score.
                var record = ConsecutiveTapService.GetCurrentPlayerData(term.id);
                (record.LastTappedAt, record.LastDrawedAt, record.MaxScore) = (NowSeconds, 0, taps);
                Store(record);
            });
        }
    }

    private static void SetCategoryHighLowGacha(MWDebugMenuList menu)
    {
        menu.AddItem("履歴全削除", Wipe<PlayerHighLowGachaEntity>);
        menu.AddSwitch("最初の1勝でコンプリート", () => DebugService.Gacha.GachaHighLow.CanSkip);
        menu.AddSwitch("1しかでない", () => DebugService.Gacha.GachaHighLow.Is1Only);
    }

    private static void SetCategoryGachaStamp(MWDebugMenuList menu) => menu.AddItem("履歴全削除", Wipe<PlayerGachaStampEntity>);
}
