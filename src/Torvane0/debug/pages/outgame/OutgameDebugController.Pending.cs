/*
 * Holds page methods without content: a page opened through one of them gets no items from it.
 * SetTopMenu and SetCategoryOthers pass them by name as callbacks, so renaming one here means
 * changing its menu entry as well.
 */
namespace Torvane0.Debugging;

// TODO(pages): each of these pages is empty; move it to the partial file of its feature, and delete this file with the last
partial class OutgameDebugController
{
    /// <summary>
    /// The signature has to stay as it is, one menu list in and nothing out, because
    /// AddCategoryItem takes the method itself as its callback. The list passed in is the page to
    /// fill.
    /// </summary>
    private void SetCategoryMaster(MWDebugMenuList menu) { }
    private void SetCategoryAppSetting(MWDebugMenuList menu) { }
    private void SetCategoryPlayerData(MWDebugMenuList menu) { }
    private void SetCategoryCompensation(MWDebugMenuList menu) { }
    private void SetCategoryEvent(MWDebugMenuList menu) { }
    private void SetCategoryGather(MWDebugMenuList menu) { }
    private void SetCategoryInGame(MWDebugMenuList menu) { }
    private void SetCategoryMap(MWDebugMenuList menu) { }
    private void SetCategoryGacha(MWDebugMenuList menu) { }
    private void SetCategorySkin(MWDebugMenuList menu) { }
    private void SetCategoryPet(MWDebugMenuList menu) { }
    private void SetCategoryScratch(MWDebugMenuList menu) { }
    private void SetCategoryQuiz(MWDebugMenuList menu) { }
    private void SetCategoryJyanken(MWDebugMenuList menu) { }
    private void SetCategoryWord(MWDebugMenuList menu) { }
    private void SetCategoryLoginBonus(MWDebugMenuList menu) { }
    private void SetCategorySkinShop(MWDebugMenuList menu) { }
    private void SetCategoryPass(MWDebugMenuList menu) { }
    private void SetCategoryRun(MWDebugMenuList menu) { }
    private void SetCategoryLottery(MWDebugMenuList menu) { }
    private void SetCategoryBingo(MWDebugMenuList menu) { }
    /// <summary>
    /// The match menu has a page method of the same name, as it does for the race. They belong to
    /// another class, so filling these leaves the match pages as they are.
    /// </summary>
    private void SetCategoryDravikFive(MWDebugMenuList menu) { }
    private void SetCategoryRace(MWDebugMenuList menu) { }
    private void SetCategoryGati(MWDebugMenuList menu) { }
    private void SetCategoryWolf(MWDebugMenuList menu) { }
    /// <summary>
    /// Its menu entry is added only in the editor or a dev build; in other builds no entry leads
    /// here.
    /// </summary>
    private void SetCategoryCsv(MWDebugMenuList menu) { }
    /// <summary>
    /// From here down the pages hang under その他, not directly in the top menu.
    /// </summary>
    private void SetCategoryExStage(MWDebugMenuList menu) { }
    private void SetCategoryWeekday(MWDebugMenuList menu) { }
    private void SetCategoryAdvent(MWDebugMenuList menu) { }
    private void SetCategoryEventBlueFlag(MWDebugMenuList menu) { }
    private void SetCategorySpecialChance(MWDebugMenuList menu) { }
    private void SetCategoryHorror(MWDebugMenuList menu) { }
    private void SetCategoryTutorial(MWDebugMenuList menu) { }
    private void SetCategoryNameReward(MWDebugMenuList menu) { }
    private void SetCategoryMatching(MWDebugMenuList menu) { }
    private void SetCategoryNotification(MWDebugMenuList menu) { }
    private void SetCategoryBlueBook(MWDebugMenuList menu) { }
    private void SetCategoryAutoPilot(MWDebugMenuList menu) { }
}
