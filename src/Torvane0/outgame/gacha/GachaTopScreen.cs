namespace Torvane0.UI;

/// <summary>The gacha machines, a page each.</summary>
// TODO(gacha): the screen; mark it [Prefab(PrefabsType.GachaTop)] once it has a layout
public sealed partial class GachaTopScreen : OutgameBaseScreen
{
    public static GachaTermEntity? GetShowingTerm() => null;

    public static TutorialType CurrentTutorialType() => TutorialType.Tutorial;
}
