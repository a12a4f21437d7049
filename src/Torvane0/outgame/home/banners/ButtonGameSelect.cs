/*
 * Builds the wide play button that leads to the quest selection, and picks its emblem anew from
 * the master rows on each poll.
 */
namespace Torvane0.Outgame;

/// <summary>The play button, with the emblem of the season.</summary>
public sealed class ButtonGameSelect : HomePoller
{
    private ImageRefresher _buttonImage = null!;

    protected override Node Layout() => HeroButton("あそぶ").Wide(368)
        .Holding(
            _buttonImage = Node.Create<ImageRefresher>().Sized(80).At(Anchor.Left, 16, 4),
            Node.Create<HomeWolfAppeal>().At(Anchor.TopRight, 4, 10))
        .With(new OutgameTransitionButton(OutgameScreenType.QuestSelect));

    protected override void Poll()
    {
        // A missing row or a value below 1 becomes 1, so 0 loads 001 and 12 loads 012.
        var picture = Math.Max(1, MasterDatas.FirstUnlocked<GlobalMenuBadgeEntity>()?.play ?? 1);
        _buttonImage.Refresh($"Textures/Outgame/GlobalMenu/Play/{picture:000}");
    }
}
