/*
 * Lays the pass view over a backdrop. The bottom inset adds the pass's own footer bar to the
 * common footer, so neither covers the ladder.
 */
namespace Torvane0.Outgame;

/// <summary>The pass that the transition asked for.</summary>
[Prefab(PrefabsType.BattlePass)]
public sealed class BattlePassScreen : OutgameBaseScreen
{
    protected override Node Layout() => FullScreen(
        Backdrop(),
        Node.Create<BattlePassView>().With(new Animator(Motion.FadeIn)).Filling(new Insets(
            Theme.Margin, Theme.HeaderHeight + Theme.Gap,
            Theme.Margin, Theme.FooterHeight + OutgameCommonFooterOptionUIBattlePass.Height)));
}
