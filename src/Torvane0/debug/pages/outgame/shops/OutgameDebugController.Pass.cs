/*
 * Changes the progress of two passes. The first page acts on the current battle pass term,
 * removing its rows or filling its steps. The second sends progress through WolfService, and its
 * local Advance saves the detail table after each change.
 */
namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    private void SetCategoryPass(MWDebugMenuList menu)
    {
        menu.AddCategoryItem("青", SetCategoryBattlePass);
        menu.AddCategoryItem("ウルフ", SetCategoryWolfPass);
    }

    private static void SetCategoryBattlePass(MWDebugMenuList menu)
    {
        Add("現期間のプレミアム青パスを消失", termId => Remove<PlayerBattlePassEntity>(row => row.PassId == termId));
        Add("現期間の全てのチャレンジ達成", _ => CompleteBattlePass());
        Add("現期間の全てのチャレンジ・報酬受け取り状態の初期化", _ =>
        {
            // Only rows whose DataTableId matches a step of the current term are removed, so rows
            // of other terms stay.
            var steps = BattlePassService.GetCurrentDetailList();
            Remove<PlayerBattlePassDataDetailEntity>(row => steps.Any(step => step.id == row.DataTableId));
        });

        void Add(string title, Action<int> changeTerm) => menu.AddItem(title, () =>
        {
            // The term is looked up on the tap, not when the page is built. The pattern also
            // rejects null, so without a current term nothing happens.
            if (BattlePassService.GetCurrentBattlePassData() is { id: > 0 } term)
                changeTerm(term.id);
        });
    }

    private static void CompleteBattlePass()
    {
        if (BattlePassService.IsPassDataCompleted())
            return;
        foreach (var step in BattlePassService.GetCurrentDetailList())
            PlayerDatas.GetOrAdd<PlayerBattlePassDataDetailEntity>(step.id).Progress = step.Goal;
        Save<PlayerBattlePassDataDetailEntity>();
    }

    private void SetCategoryWolfPass(MWDebugMenuList menu)
    {
        menu.AddItem("進捗+1", () => Advance(WolfService.AddPassProgressOne));
        menu.AddItem("進捗+All", () => Advance(WolfService.AddPassProgressAll));
        menu.AddInputItem("進捗+n", 0, points => Advance(() => WolfService.AddPassProgresses(points)));
        menu.AddItem("進捗/受取全リセット", Wipe<PlayerWolfPassDetailEntity>);
        menu.AddItem("パスリセット", Wipe<PlayerWolfPassEntity>);
        menu.AddItem("スペシャルボーナス", Closing(() => PopupSpecialChanceWolf.Create(null)));

        static void Advance(Action addProgress)
        {
            addProgress();
            Save<PlayerWolfPassDetailEntity>();
        }
    }
}
