/*
 * Builds the quiz view's nodes and keeps in fields the labels, slider, images and answer cells
 * that the refresh methods write to. The same tree carries the canvas group that lets touches
 * through or blocks them, and the component that hangs the answer signs.
 */
namespace Torvane0.Database.Service;

partial class QuizView
{
    private const int Answers = 4;
    private const float Height = 520;

    private static readonly Clip Blink = new Clip("Blink", 1, Ease.InOutSine).Alpha("", 1, 0.2f, 1).Looping();

    private Label _textTitle = null!;
    private Label _textFloorTitle = null!;
    private Label _textProgress = null!;
    private Label _textContent = null!;
    private Slider _slider = null!;
    private Label _textSlider = null!;
    private Image _imageAlertEffect = null!;
    private ImageRefresher _imageRefresher = null!;
    private QuizAnswerCell[] _quizAnswerCells = [];

    protected override Node Layout()
    {
        // Made before the tree, because the grid takes their nodes. An array index is a place on
        // the grid, not an answer's number; RefreshAnswers decides which answer goes where.
        _quizAnswerCells = [.. Enumerable.Range(0, Answers).Select(_ => Node.Create<QuizAnswerCell>())];
        return Column(
                Sliced("UI/Kit/Dialog").Filling(new Insets(-4, -40, -4, 0)),
                Row(
                    Icon("Outgame/Quiz/Icon", 56),
                    _textTitle = GoldText(),
                    _textFloorTitle = Caption().Aligned(Anchor.Left).Growing(),
                    Pill(_textProgress = Outlined())).Gap(12),
                Row(Icon("Icons/Menu/Clock", 40), _slider = Gauge().Growing(), _textSlider = Outlined(size: Theme.TextTitle).Wide(56))
                    .Gap(8).Tall(44),
                Question().Growing(),
                GridOf(2, new Vector2(288, 76), [.. _quizAnswerCells.Select(cell => cell.Node)]).Gap(8))
            .Gap(8).Padded(new Insets(28, 12, 28, 36)).Across(Anchor.Top, Height)
            .With(new CanvasGroup { BlocksRaycasts = DebugService.Quiz.CanTouchQuestionCell })
            .With(new QuizAnswerSigns());
    }

    /// <summary>
    /// RefreshPicture switches the parent node of _imageRefresher, so another node put between it
    /// and its tile would change what gets hidden. The highlight's active state also decides
    /// whether the alert sound plays.
    /// </summary>
    private Node Question() => Well(
        Row(
            RewardTile(_imageRefresher = Node.Create<ImageRefresher>().Sized(124), size: 144).Hidden(),
            _textContent = Paragraph(size: Theme.TextLarge).Tall(148).Growing()),
        _imageAlertEffect = Highlight().Tinted(Theme.Rose).With(new Animator(Blink)).Hidden());
}
