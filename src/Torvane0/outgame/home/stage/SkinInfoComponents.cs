namespace Torvane0.Outgame;

/// <summary>The plate with the worn skin's stars, and a bar of copies towards its other colour and then its evolution.</summary>
public sealed class SkinInfoComponents : Component
{
    public const int OrdinaryStars = 3;

    private const float BarWidth = 144;

    public Button BtnSkinInfo { get; private set; } = null!;

    /// <summary>The ordinary stars, then the crown that stands for any more.</summary>
    public Node StarParent { get; private set; } = null!;

    public Label TextProgress { get; private set; } = null!;

    public Slider SliderNormal { get; private set; } = null!;

    /// <summary>The first bar, full. The evolution's bar runs over it.</summary>
    public Slider SliderMax { get; private set; } = null!;

    public Image SliderMaxFade { get; private set; } = null!;

    public Slider SliderEvolve { get; private set; } = null!;

    public Image RainbowBg { get; private set; } = null!;

    protected override Node Layout() => BtnSkinInfo = Tappable(Pill(
            RainbowBg = Glow(Theme.Amber, 320).At(Anchor.Center).Hidden(),
            StarParent = Row([.. Enumerable.Range(0, OrdinaryStars).Select(_ => Star()), Icon("Icons/Menu/Crown", 44)]).Gap(0),
            Layers(
                SliderNormal = Gauge().Wide(BarWidth),
                SliderMax = Gauge(Theme.Amber).Wide(BarWidth),
                SliderMaxFade = Sliced("UI/Kit/Capsule").Tinted(Theme.Ink.WithAlpha(0.55f)).Filling(4).Hidden(),
                SliderEvolve = Gauge(Theme.Rose).Wide(BarWidth),
                TextProgress = Outlined(size: Theme.TextSmall)))
        .Tall(Theme.TouchSize).Padded(Theme.Margin, 0).Gap(Theme.Gap));

    protected override void OnCreate()
    {
        SliderMax.Value = SliderMax.MaxValue;
        SliderEvolve.GetComponent<Image>()!.Color = Color.White.WithAlpha(0);
    }

    private static Node Star() => Icon("UI/Icons/Star", 32);
}
