/*
 * Fills the pages for extra stages, weekday stages and the horror event. Most entries are
 * DebugService switches, while the right to challenge a stage is held by IngameService and set
 * through AddExStageRight.
 */
namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    private static void SetCategoryExStage(MWDebugMenuList menu)
    {
        menu.AddSwitch("無限通常裏挑戦権獲得", () => DebugService.IsContinuousExStage);
        AddExStageRight(menu, "クエリンステージ挑戦権所持", ExStageType.Quellin);
        menu.AddSwitch("直に裏裏挑戦(裏スキップ)", () => DebugService.ExStage.CanSkip);
        menu.AddSwitch("ダメージ判定が見える化", () => DebugService.IsBossDamageAreaVisible);
        menu.AddSwitch("報酬で確実にレアを引く", () => DebugService.IsBossRewardRareOnly);
        menu.AddSwitch("ボスの腕がクロスするようになる", () => DebugService.IsBossHandsCross);
        menu.AddSwitch("ボスの腕が前進するようになる", () => DebugService.IsBossHandsMoveForward);
    }

    private static void SetCategoryWeekday(MWDebugMenuList menu)
    {
        // A separate flag from the endless right on the extra stage page, so each is switched on
        // its own.
        menu.AddSwitch("無限挑戦権", () => DebugService.IsContinuousWeekdayExStage);
        AddExStageRight(menu, "挑戦権所持", ExStageType.Weekday);
    }

    private static void SetCategoryHorror(MWDebugMenuList menu)
    {
        menu.AddSwitch("強制ホラー企画", () => DebugService.IsForceHorror);
        menu.AddItem("ホラー画面に遷移", () => SceneType.Horror.Load());
    }

    /// <summary>
    /// A single slot holds the right, so granting Weekday replaces Quellin. Switching off writes
    /// None. The toggle's state is read when the page is built.
    /// </summary>
    private static void AddExStageRight(MWDebugMenuList menu, string title, ExStageType type) => menu.AddToggleItem(
        title, IngameService.CurExStageTypeReady == type, isOn => IngameService.CurExStageTypeReady = isOn ? type : ExStageType.None);
}
