/*
 * Lists each tutorial type below TutorialType.End and shows its popup when tapped; unwritten
 * types, which have no pages, give only a notice and are skipped by the show-all item.
 */
namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    private void SetCategoryTutorial(MWDebugMenuList menu)
    {
        var types = Enum.GetValues<TutorialType>().Where(type => type < TutorialType.End).ToList();
        menu.AddItem("すべてのポップを出す", Closing(() => types.FindAll(type => !type.IsUnwritten()).ForEach(Show)));
        foreach (var type in types)
            menu.AddItem($"{type}", type.IsUnwritten() ? () => Notify("ページがありません") : Closing(() => Show(type)));

        static void Show(TutorialType type) => type.ShowPopupAsync(isAlwaysShowButton: true).Forget();
    }
}
