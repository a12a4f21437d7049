/*
 * Fills the quiz page with two answering aids and, when a quiz tower can be found, an entry that
 * sets how many of its floors are cleared.
 */
namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    private static void SetCategoryQuiz(MWDebugMenuList menu)
    {
        menu.AddSwitch("正解に(*)をつける", () => DebugService.Quiz.CanShowCorrectAnswerMarker);
        menu.AddSwitch("選択肢タップで回答できる", () => DebugService.Quiz.CanTouchQuestionCell);
        // The tower is reached from the term through the quiz. If any of the three is missing, the
        // floor entry is left out.
        if (MasterDatas.FirstUnlocked<QuizTermEntity>() is { } term
            && MasterDatas.List<QuizEntity>().FindById(term.main_id) is { } quiz
            && MasterDatas.List<TowerEntity>().FindById(quiz.tower_id) is { } tower)
        {
            menu.AddInputItem("踏破階層", TowerService.GetCleardTowerFloor(TowerService.GetCurrentTerm().id, tower), floor =>
            {
                // Changes the floor records first, and the save then writes them.
                TowerService.ClearToFloor(tower, floor);
                Save<PlayerTowerDetailEntity>();
            });
        }
    }
}
