/*
 * Fills the screen with the dungeon list over a backdrop, inset so that it stays clear of the
 * header and the footer.
 */
namespace Torvane0.Outgame;

/// <summary>The dungeons.</summary>
[Prefab(PrefabsType.AttackQuestList)]
public sealed class AttackQuestListScreen : OutgameBaseScreen
{
    protected override Node Layout() => FullScreen(
        Backdrop("Prefabs/Attack/Backdrop"),
        Node.Create<AttackQuestList>()
            .Filling(new Insets(Theme.Margin, Theme.HeaderHeight + 8, Theme.Margin, Theme.FooterHeight))
            .With(new Animator(Motion.FadeIn)));
}
