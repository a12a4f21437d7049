namespace Torvane0.Outgame;

/// <summary>The party of monsters that fights the idle battle.</summary>
[Prefab(PrefabsType.AttackParty)]
public sealed class AttackPartyScreen : OutgameBaseScreen
{
    protected override Node Layout() => FullScreen(
        Backdrop("Prefabs/Attack/Backdrop"),
        Node.Create<AttackParty>()
            .Filling(new Insets(0, Theme.HeaderHeight, 0, Theme.FooterHeight))
            .With(new Animator(Motion.FadeIn)));
}
