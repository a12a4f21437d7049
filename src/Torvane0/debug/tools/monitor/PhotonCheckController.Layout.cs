namespace Torvane0.Debugging;

partial class PhotonCheckController
{
    private Button buttonBack = null!;
    private Label stateText = null!;
    private Label statusText = null!;
    private ToggleGroup toggleGroup = null!;
    private Node scrollContent = null!;
    private Label labelLeft = null!;
    private Label labelCenter = null!;
    private Label labelRight = null!;
    private Image[] _lamps = [];

    protected override Node Layout()
    {
        Toggle[] tabs = [Channel(out labelLeft), Channel(out labelCenter), Channel(out labelRight)];
        var log = ScrollColumn().Gap(4);
        scrollContent = log.Content;
        _lamps = [.. Enumerable.Range(0, HEALTH_MAX_SIZE).Select(_ => Picture("UI/Kit/Circle", 28, 28).Tinted(Theme.Night))];
        var screen = ScreenFrame(
            Heading("通信モニター"),
            Column(
                toggleGroup = TabBar(tabs),
                Card(
                    stateText = Outlined("確認中", Theme.TextHuge),
                    Row([.. _lamps]).Gap(12),
                    statusText = Line("-").Stretched()),
                Well(log).Growing()),
            buttonBack = BackButton());
        tabs[^1].SetIsOnWithoutNotify(true);
        return Canvas.Create("Canvas", children: screen);
    }

    private static Toggle Channel(out Label label)
    {
        var tab = Tab("-");
        label = tab.GetComponentInChildren<Label>()!.Named("Label");
        return tab;
    }

    [Prefab(PrefabsType.PhotonCheckLogCell, BuiltIn = true)]
    private static Node LogCell() => Paragraph(size: Theme.TextSmall).Aligned(Anchor.Left);

    private void ShowHealth()
    {
        foreach (var (lamp, sample) in _lamps.Zip(healthList))
            lamp.Color = sample == Health.OK ? Theme.Teal : Theme.Rose;
    }
}
