/*
 * Builds the pet screen: five filter tabs, the scrolling list with its empty state and hint, a
 * count with scroll buttons, and the companion with its label. Layout sets the fields through
 * which the screen is filled later, so none of them can be used before it has run.
 */
namespace Torvane0.Outgame;

partial class PetListScreen
{
    private Components _componentHumans;
    private RecyclingList _scroller = null!;
    private Node _empty = null!;
    private Node _hint = null!;
    private Label _textEmpty = null!;
    private Label _textCount = null!;
    private Label _textCompanion = null!;
    private ImageRefresher _companion = null!;

    protected override Node Layout()
    {
        // The tabs are made before the frame, as TabBar needs the toggles. The local and the field
        // are two copies of one struct, but they hold the same toggles.
        var tabs = _componentHumans = new(Tab("全て"), Tab("★1"), Tab("★2"), Tab("★3"), Tab("♥"));
        return StallFrame(
            "Outgame/Stalls/Garden",
            Column(
                TabBar(tabs.ToggleAll, tabs.ToggleOne, tabs.ToggleTwo, tabs.ToggleThree, tabs.ToggleFavorite),
                Well(
                    _scroller = ScrollList(spacing: 0),
                    _empty = Nest().At(Anchor.Center).Hidden(),
                    _hint = ListHint("Textures/Egg/Normal", "たまごをかえして なかまをふやそう！")).Padded(12, 4).Growing(),
                Row(Icon("Icons/Menu/Pet"), _textCount = Outlined(), Spring(), Node.Create(new ScrollButtons(_scroller, isRow: true)))
                    .Gap(8)),
            _companion = Node.Create<ImageRefresher>().Sized(112).At(Anchor.BottomLeft, 168, 14).With(new Animator(Motion.Bob)),
            GoldText("ペット").At(Anchor.TopLeft, 384, -28),
            Pill(_textCompanion = Line()).Wide(288).At(Anchor.BottomLeft, 312, 24));
    }

    private Node Nest() => Column(
        Showcase(Picture("Textures/Egg/Normal", 160, 160).With(new Animator(Motion.Bob))),
        _textEmpty = Paragraph().Tinted(Theme.Muted)).Wide(520);

    /// <summary>
    /// Five parameters of one type: the compiler would not notice two swapped tabs, so the order
    /// here has to match the order in Layout.
    /// </summary>
    private readonly record struct Components(
        Toggle ToggleAll, Toggle ToggleOne, Toggle ToggleTwo, Toggle ToggleThree, Toggle ToggleFavorite);
}
