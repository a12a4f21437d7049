namespace Torvane0.Outgame.Popup;

partial class PopupTutorial
{
    private ImageRefresher _image = null!;
    private Button _buttonImage = null!;
    private Button _btnBack = null!;
    private Button _btnNext = null!;
    private Toggle _toggleIsNeverShow = null!;
    private Image[] _dots = [];

    protected override Node Layout()
    {
        _dots = [.. Enumerable.Range(0, MostPages).Select(_ => Icon("UI/Footer/Dot", 24).Hidden())];
        _toggleIsNeverShow = CheckBox("次から表示しない");
        _toggleIsNeverShow.SetIsOnWithoutNotify(true);
        return Dialog(
            title: _Title = Heading(),
            body: Column(
                _buttonImage = Tappable(_image = Node.Create<ImageRefresher>().Sized(504, 360)).Named("Page"),
                _Description = Paragraph().Tall(144),
                Box(
                    504, 72,
                    _btnBack = IconButton("UI/Icons/Left").Named("Previous").At(Anchor.Left).Hidden(),
                    Row([.. _dots.Select(dot => dot.Node)]).Gap(8).At(Anchor.Center),
                    _btnNext = IconButton("UI/Icons/Right", Tone.Amber).Named("Next").At(Anchor.Right).Hidden()),
                _toggleIsNeverShow),
            buttons: [_NoButton = QuietButton()]);
    }
}
