/*
 * Lists the floors of a quiz term and passes every tap on to its delegate. New Data runs Refresh,
 * which selects the quiz's tower, rebuilds the cells and updates the mission badge and the header
 * picture. Cells report to this popup, which forwards them with their floor and state. The
 * selected tower is shared state: it is set when data arrives and cleared again when NoEvent is
 * raised.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The floors of the quiz tower.</summary>
public sealed class PopupQuizFloor : BasePopup, IPopupQuiz, IQuizFloorCellDelegate
{
    private Button _buttonHelp = null!;
    private Button _buttonChallenge = null!;
    private Label _textTerm = null!;
    private Node _contentScroll = null!;
    private Image _imageBadgeChallenge = null!;
    private ImageRefresher _imageRefresher = null!;

    public ReactiveProperty<PopupQuizFloorData> Data { get; } = new();

    public IPopupQuizFloorDelegate? Delegate { get; set; }

    /// <summary>A player who comes home from a floor is shown the floors again.</summary>
    public static void ShowOnOutgameLaunchIfNeeded()
    {
        // Nothing opens unless the quiz data says that a quiz is on.
        if (!QuizService.Data.Value.IsNow())
            return;
        // The data is emptied before the popup opens, so the next launch does not show it again
        // for the same floor.
        QuizService.Data.Value = new();
        // Inactive objects are searched too, so a hidden button is also found. Without a button
        // nothing opens.
        Scene.Find<ButtonHomeQuiz>(includeInactive: true)?.ShowFloorPopup();
    }

    public void QuizFloorCellTapped(
        QuizTermEntity quizTerm, QuizFloorEntity quizFloor, TowerDetailEntity towerDetail, TowerCellStateType towerCellStateTypeCell) =>
        Delegate?.PopupQuizFloorCellTapped(quizTerm, quizFloor, towerDetail, towerCellStateTypeCell);

    protected override Node Layout() => Dialog(
        title: _Title = Heading("クイズの塔"),
        body: Column(
            _imageRefresher = Node.Create<ImageRefresher>().Sized(504, 144)
                .Holding(_buttonHelp = IconButton("Help", size: Theme.TouchSize).At(Anchor.TopRight, -10, -10)),
            _textTerm = Caption(),
            ScrollColumn(_contentScroll = Column().Padded(0, 8)).Fixed(540)).Gap(4),
        buttons:
        [
            _NoButton = QuietButton(),
            _buttonChallenge = SecondButton("ミッション").Holding(_imageBadgeChallenge = Badge().Hidden()),
        ]);

    protected override void OnStart()
    {
        base.OnStart();

        // While the quiz tower stays selected, any stage that starts is played as a quiz.
        NoEvent += () => TowerService.SelectedTower = null;
        _buttonHelp.OnClick.RefreshListenerWithSE(() => Delegate?.PopupQuizFloorHelpButtonTapped(Data.Value));
        _buttonChallenge.OnClick.RefreshListenerWithSE(() =>
        {
            Delegate?.PopupQuizFloorChallengeButtonTapped(Data.Value);
            // Raising NoEvent after the delegate takes the same way out as the No button, so the
            // selected tower is cleared here as well.
            NoEvent?.Invoke();
        });
        // Data may still hold its default value when the subscription starts; Refresh ignores it.
        Data.Subscribe(Refresh).AddTo(this);
    }

    private void Refresh(PopupQuizFloorData data)
    {
        // The default value has no term, and its quiz and floors are null too, so nothing below
        // may run on it.
        if (data is not ({ } term, var quiz, var floors))
            return;
        _textTerm.Text = term.TermText();
        // This has to come before the cells are added: AddCell looks up floors by the selected
        // tower's id, and each cell works out its state from the selected tower.
        TowerService.SelectedTower = TowerService.GetTower(quiz.tower_id);
        // Old cells are removed first, so setting Data again replaces the list and does not
        // lengthen it. The copy is needed because destroying a cell changes the children.
        foreach (var cell in _contentScroll.Children.ToArray())
            cell.Hidden().Destroy();
        // Floor numbers start at 1, so index 0 becomes floor 1.
        foreach (var (index, floor) in floors.Index())
            AddCell(term, floor, index + 1);
        var missions = MasterDatas.List<ChallengeEntity>().Get(quiz.challenge_id);
        _imageBadgeChallenge.SetActive(missions.HasCanReceives(ChallengeService.PlayerDic));
        _imageRefresher.RefreshAddressablesAsync(Node, $"Textures/Quiz/QuizHeader/{quiz.image_id:000}").Forget();
    }

    private void AddCell(QuizTermEntity term, QuizFloorEntity floor, int number)
    {
        // If the template or its cell component is missing, this floor is left out and the others
        // are still added.
        if (MWResourceLoad.Load<Template>(QuizFloorCell.Path)?.Instantiate().GetComponent<QuizFloorCell>() is not { } cell)
            return;
        cell.Node.SetParentDefault(_contentScroll);
        // TowerDetail goes before Data, because its setter works out the lock state that the
        // cell's free badge depends on.
        cell.TowerDetail = TowerService.GetTowerDetail(TowerService.SelectedTowerId, number);
        (cell.Data.Value, cell.Delegate) = (new(term, floor, ButtonHomeQuiz.IsFree(term, number)), this);
    }
}
