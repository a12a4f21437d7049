namespace Torvane0.Outgame;

/// <summary>The play button, with the emblem of the season and, until it has been tried, the wolf mode's appeal.</summary>
public sealed class ButtonGameSelect : HomePoller
{
    private ImageRefresher _buttonImage = null!;
    private Node _wolfAppeal = null!;

    protected override Node Layout() => HeroButton("あそぶ")
        .Holding(
            _buttonImage = Node.Create<ImageRefresher>().Sized(80).At(Anchor.Left, 16, 4),
            _wolfAppeal = Chip("人狼 NEW", Theme.Rose).At(Anchor.TopRight, 16, 16).With(new Animator(Motion.Pulse)).Hidden())
        .With(new OutgameTransitionButton(OutgameScreenType.QuestSelect));

    protected override void OnCreate() =>
        MasterDatas.OnMasterInited(this, () => _wolfAppeal.SetActive(WolfService.GetState() == QuestWolfButtonState.New));

    protected override void Poll() =>
        _buttonImage.Refresh($"Textures/Outgame/GlobalMenu/Play/{Math.Max(1, MasterDatas.FirstUnlocked<GlobalMenuBadgeEntity>()?.play ?? 1):000}");
}
