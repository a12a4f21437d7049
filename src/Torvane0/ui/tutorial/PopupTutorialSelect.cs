/*
 * Lists five tutorials as rows and opens the one that is tapped. Entry builds a row and attaches a
 * ButtonTutorial for its type, which does the opening.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Offers the tutorial of each mode that quest select leads to.</summary>
public sealed class PopupTutorialSelect : BasePopup
{
    public static string Path() => "Prefabs/Outgame/Wolf/PopupTutorialSelect";

    protected override Node Layout() => Dialog(
        title: _Title = Heading("あそびかた"),
        body: Column(
            Entry(TutorialType.Tutorial, "Icons/Menu/Lantern", "100人サバイバル"),
            Entry(TutorialType.HowtoDravikFive, "Icons/Mode/DravikFive", "ドラヴィクV"),
            Entry(TutorialType.HowtoGati, "Icons/Mode/Gati", "ガチバトル"),
            Entry(TutorialType.Wolf, "Icons/Mode/Wolf", "人狼").Holding(Node.Create<NewNotification>().At(Anchor.Right, -72)),
            Entry(TutorialType.Infection, "Icons/Mode/Infection", "感染")),
        buttons: [_NoButton = QuietButton()]);

    /// <summary>
    /// ButtonTutorial looks up the Button on its own node, so it must be attached to the tappable
    /// itself, not to something inside it.
    /// </summary>
    private static Button Entry(TutorialType type, string icon, string title) =>
        Tappable(ListRow(Icon(icon, 64), Outlined(title, Theme.TextLarge), Spring(), Icon("UI/Icons/Right", 32)))
            .With(new ButtonTutorial(type));
}
