namespace Torvane0.Ingame;

/// <summary>The look of every gimmick gauge. Panels and statues add their own behaviour to it.</summary>
public static class GimmickGaugeTemplate
{
    private static readonly Clip Tapping = new Clip("Show", 0.3f, Ease.InOutSine)
        .MoveY("finger", 0, -8, 0).Scale("point", 1.2f, 0.6f, 1.2f).Looping();

    [Prefab(PrefabsType.GatePanelGimmickGauge, BuiltIn = true)]
    public static Node Build() => Column(
        Hud.Plated(Column(Outlined(size: Theme.TextSmall), Gauge(Theme.Teal, 22).Wide(144)).Gap(2).Padded(12, 6).Snug()),
        Icon("UI/Gimmick/Ripple", 32).Named("point").At(Anchor.Right, 34, 0),
        Icon("UI/Gimmick/Finger", 44).Named("finger").At(Anchor.Right, 46, -16)).Gap(2).Untouchable().With(new Animator(Tapping));
}
