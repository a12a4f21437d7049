namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    private void SetCategoryTutorial(MWDebugMenuList menu)
    {
        var types = Enum.GetValues<TutorialType>().Where(type => type < TutorialType.End).ToList();
        menu.AddItem("すべてのポップを出す", Closing(() => types.ForEach(Show)));
        foreach (var type in types)
            menu.AddItem($"{type}", Closing(() => Show(type)));

        static void Show(TutorialType type) => type.ShowPopupAsync(isAlwaysShowButton: true).Forget();
    }
}
