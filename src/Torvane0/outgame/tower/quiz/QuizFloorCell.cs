/*
 * Turns a TowerCell into a row of the quiz popup. The cell makes itself the base class's delegate,
 * adds its quiz term and floor to the tap, and passes it to its own delegate. Lock state and
 * reward come from TowerDetail, the texts and the free badge from Data.
 */
namespace Torvane0.Outgame;

public readonly record struct QuizFloorCellData(QuizTermEntity QuizTerm, QuizFloorEntity? QuizFloor, bool CanShowFreeChallengeBadge);

public interface IQuizFloorCellDelegate
{
    void QuizFloorCellTapped(
        QuizTermEntity quizTerm, QuizFloorEntity quizFloor, TowerDetailEntity towerDetail, TowerCellStateType towerCellStateTypeCell);
}

/// <summary>A floor of the quiz tower. It costs no ticket, and its popup takes its taps.</summary>
[Template(Path)]
public sealed class QuizFloorCell : TowerCell, ITowerCellDelegate
{
    public const string Path = "Prefabs/Quiz/QuizfloorCell";

    private Label _textTitle = null!;
    private Label _textQuestions = null!;
    private Node _imageBadge = null!;

    public ReactiveProperty<QuizFloorCellData> Data { get; } = new();

    /// <summary>
    /// Hides the base property of the same name, so a cell holds two delegates: the base one
    /// receives the raw tap, and this one receives the tap with its quiz data.
    /// </summary>
    public new IQuizFloorCellDelegate? Delegate { get; set; }

    public void OnClickTowerCell(TowerDetailEntity towerDetail, TowerCellStateType towerCellStateTypeCell)
    {
        // A tap before Data has a floor is dropped.
        if (Data.Value is (var term, { } floor, _))
            Delegate?.QuizFloorCellTapped(term, floor, towerDetail, towerCellStateTypeCell);
    }

    protected override Node Layout() => base.Layout().Holding(
        _textTitle = Outlined().Aligned(Anchor.Left).Sized(208, 64).At(Anchor.TopLeft, 100, -20),
        Row(Pill(_textQuestions = Outlined(size: Theme.TextSmall)).Tall(36), _imageBadge = Chip("本日無料", Theme.Rose))
            .Gap(8).At(Anchor.BottomLeft, 14, 12));

    protected override void OnStart()
    {
        // The "base." is needed, since plain Delegate means the quiz delegate here.
        base.Delegate = this;
        _textTicket.Node.Parent!.Active = false;
        Data.Subscribe(Refresh).AddTo(this);
    }

    protected override void RefreshActivate()
    {
        base.RefreshActivate();
        // The base call shows the icon on locked floors, so it is turned off afterwards. The mask
        // still marks them as locked.
        _iconLock.SetActive(false);
    }

    private void Refresh(QuizFloorCellData data)
    {
        if (data.QuizFloor is not { } floor)
            return;
        (_textTitle.Text, _textQuestions.Text) = (floor.FullTitle(), $"全{floor.goal}問");
        // A locked floor shows no badge, even if its free try is unused.
        _imageBadge.Active = data.CanShowFreeChallengeBadge && _stateType != TowerCellStateType.Locked;
    }
}
