/*
 * Builds the tutorial popup: a tappable picture over its text, a row with arrows and page dots,
 * and the never-show box. Arrows and dots start hidden, because the number of pages is known only
 * after InitAsync has looked for the pictures.
 */
namespace Torvane0.Outgame.Popup;

partial class PopupTutorial
{
    private ImageRefresher image = null!;
    private Button buttonImage = null!;
    private Button btnBack = null!;
    private Button btnNext = null!;
    private Toggle toggleIsNeverShow = null!;
    private Image[] dots = [];

    protected override Node Layout()
    {
        dots = [.. Enumerable.Range(0, MostPages).Select(_ => Icon("UI/Footer/Dot", 24).Hidden())];
        toggleIsNeverShow = CheckBox("次から表示しない");
        // Ticked from the start, so a player who closes the popup without touching the box counts
        // as not wanting it again.
        toggleIsNeverShow.SetIsOnWithoutNotify(true);
        return Dialog(
            title: _Title = Heading(),
            body: Column(
                buttonImage = Tappable(image = Node.Create<ImageRefresher>().Sized(504, 360)).Named("Page"),
                _Description = Paragraph().Tall(144),
                Box(
                    504, 72,
                    btnBack = IconButton("UI/Icons/Left").Named("Previous").At(Anchor.Left).Hidden(),
                    Row([.. dots.Select(dot => dot.Node)]).Gap(8).At(Anchor.Center),
                    btnNext = IconButton("UI/Icons/Right", Tone.Amber).Named("Next").At(Anchor.Right).Hidden()),
                toggleIsNeverShow),
            buttons: [_NoButton = QuietButton()]);
    }
}
