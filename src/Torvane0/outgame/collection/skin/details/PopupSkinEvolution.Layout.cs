/*
 * Builds the evolution dialog, the full-screen stage laid over it and the clip that the stage
 * plays. The dialog sets the skin beside its evolved form, with the number of books needed and
 * owned. The stage is built along with the dialog but starts hidden, and EvolveAnimation reveals
 * it once the player agrees. The clip reaches its targets by node name, so a name changed in Stage
 * must change in Evolution too.
 */
namespace Torvane0.Outgame.Popup;

partial class PopupSkinEvolution
{
    /// <summary>
    /// The second at which the skins are swapped. Book and Changing go off and Changed comes on at
    /// the moment when Flash reaches full alpha, so that the glare hides the cut. Keys that use
    /// this constant move together.
    /// </summary>
    private const float ChangeTime = 1.6f;

    /// <summary>
    /// Takes its name from the method EvolveAnimation, which plays the clip by that same name.
    /// </summary>
    private static readonly Clip Evolution = new Clip(nameof(EvolveAnimation), 2.9f, Ease.InOutSine)
        .Scale("Book", (0f, 0f), (0.35f, 1f, Ease.OutBack), (1.2f, 1f), (1.5f, 0.2f))
        .MoveY("Book", (0.9f, 0f), (1.5f, -260f))
        .Angle("Book", (0.35f, 0f), (0.5f, 12f), (0.7f, -12f), (0.9f, 0f))
        .Active("Book", (0f, true), (ChangeTime, false))
        .Active("Changing", (0f, true), (ChangeTime, false))
        .Active("Changed", (0f, false), (ChangeTime, true))
        .Scale("Changing", (0.9f, 1f), (1.1f, 1.08f), (ChangeTime, 0.75f))
        .Scale("Changed", (ChangeTime, 0.7f), (2f, 1.15f, Ease.OutBack))
        .Scale("Light", (0f, 0.2f), (ChangeTime, 0.6f), (2f, 1.25f))
        .Alpha("Flash", (1.3f, 0f), (ChangeTime, 1f), (1.95f, 0f));

    private Label _textOwnEvolveBook = null!;
    private Label _textNeedEvolveBook = null!;
    private SkinPicture _before = null!;
    private SkinPicture _after = null!;
    private SkinPicture _changing = null!;
    private SkinPicture _changed = null!;

    public BaseAnimator EvolveAnimator { get; private set; } = null!;

    protected override Node Layout() => Dialog(
        title: _Title = Heading("スキン進化"),
        body: Column(
            Row(
                _before = Node.Create<SkinPicture>().Sized(176),
                Icon("Right").Tinted(Theme.Amber),
                Layers(Glow(Theme.Amber, 280), _after = Node.Create<SkinPicture>().Sized(176), Sparkles(208)).Snug()).Gap(8),
            Paragraph("進化の書を使って進化させますか？"),
            Well(Books("必要な数", _textNeedEvolveBook = GoldText(size: Theme.TextLarge)), Divider(),
                Books("持っている数", _textOwnEvolveBook = Outlined(size: Theme.TextLarge)))),
        buttons: [_NoButton = QuietButton("やめる"), _OkButton = PrimaryButton("進化する")]).Holding(Stage());

    private static Node Books(string name, Label count) => Row(Line(name), Spring(), Icon("Icons/Reward/EvolveBook"), count.Wide(64));

    /// <summary>
    /// Flash comes last so that it covers the pictures beneath it. The caption is boxed with the
    /// evolved skin and therefore appears and scales with it.
    /// </summary>
    private Node Stage() => FullScreen(
            Blocker(Theme.Ink),
            Radiance(),
            _changing = Node.Create<SkinPicture>().Sized(320).Named("Changing").At(Anchor.Center),
            Box(0, 0, _changed = Node.Create<SkinPicture>().Sized(320).At(Anchor.Center), GoldText("進化！").At(Anchor.Center, 0, -220))
                .Named("Changed").At(Anchor.Center),
            Icon("Icons/Reward/EvolveBook", 144).Named("Book").At(Anchor.Center, 0, 280),
            Block(Theme.Cream).Named("Flash").Filling())
        .Hidden().With(new Animator(Evolution)).With(EvolveAnimator = new BaseAnimator());
}
