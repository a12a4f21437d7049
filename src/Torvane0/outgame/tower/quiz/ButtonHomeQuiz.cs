/*
 * Draws the home screen's quiz button and opens the floor popup from it. Current finds the
 * unlocked term and its quiz, and both Refresh and ShowFloorPopup do their work just when it has a
 * value. Refresh updates the badge, the period and the banner, and ShowFloorPopup hands the popup
 * its floors and this object as delegate. IsFree serves the badge, the floor cells and the choice
 * popup alike, so they agree on what is free.
 */
namespace Torvane0.Outgame;

/// <summary>The home screen's way into the quiz tower, with a badge while some open floor is still free today.</summary>
public sealed partial class ButtonHomeQuiz : BaseRefresher
{
    private Button _button = null!;
    private Image _imageBadge = null!;
    private Label _textTerm = null!;
    private HomeQuizBannerImage[] _imageRefreshers = [];
    /// <summary>
    /// The id of the banner last asked for, kept so that a refresh does not load the same picture
    /// again.
    /// </summary>
    private int _shownImageId;

    /// <summary>
    /// Null when no term is unlocked, or when the term's main_id matches no quiz.
    /// </summary>
    private static (QuizTermEntity Term, QuizEntity Quiz)? Current =>
        MasterDatas.FirstUnlocked<QuizTermEntity>() is { } term && MasterDatas.List<QuizEntity>().FindById(term.main_id) is { } quiz
            ? (term, quiz)
            : null;

    /// <summary>
    /// Floors go by their place in the list and not by the ids in it: five ids give floors 1 to 5.
    /// One floor that is both free and not locked is enough for the badge.
    /// </summary>
    public static bool CanFreeChallenge(QuizTermEntity term, QuizEntity quiz) =>
        Enumerable.Range(1, quiz.quiz_floor_ids.IntArray().Length).Any(floor => IsFree(term, floor)
            && TowerService.GetFloorState(TowerService.GetCurrentTerm().id, TowerService.GetTower(quiz.tower_id), floor)
                != TowerCellStateType.Locked);

    /// <summary>Each floor can be tried once a game day without a video.</summary>
    public static bool IsFree(QuizTermEntity term, int floor) => !PlayerDatas.List<PlayerQuizFloorEntity>()
        .Exists(row => row.QuizTermId == term.id && row.QuizFloorId == floor && MWUtil.Time.IsToday15H(row.LastChallengedAt));

    public override void Refresh()
    {
        SetActive(Current is not null);
        if (Current is not var (term, quiz))
            return;
        _imageBadge.SetActive(CanFreeChallenge(term, quiz));
        _textTerm.Text = EventCard.Period(term.StartDateTime, term.EndDateTime);
        // The id is stored before the load starts, so a refresh during the load does not start a
        // second one.
        if (_shownImageId != quiz.image_id)
            LoadBannerAsync(_shownImageId = quiz.image_id).Forget();
    }

    public void ShowFloorPopup()
    {
        // The popup is opened in the second half of the condition, so it does not open when there
        // is no current quiz.
        if (Current is not var (term, quiz) || BasePopup.Open<PopupQuizFloor>() is not { } popup)
            return;
        // The order of the ids is kept, so the row at index 0 is floor 1.
        var floors = Array.ConvertAll(quiz.quiz_floor_ids.IntArray(), id => MasterDatas.List<QuizFloorEntity>().Get(id));
        (popup.Data.Value, popup.Delegate) = (new(term, quiz, floors), this);
    }

    protected override Node Layout()
    {
        _imageRefreshers = [Node.Create<HomeQuizBannerImage>()];
        return _button = EventCard.Of("Quiz", _imageRefreshers[0], "クイズの塔", out _textTerm).Holding(_imageBadge = Badge().Hidden());
    }

    protected override void OnCreate() => _button.OnClick.RefreshListenerWithSE(ShowFloorPopup);

    private async Task LoadBannerAsync(int imageId)
    {
        // The id is padded to three digits: 7 loads "007".
        var banner = await Node.LoadAsync<Texture>($"Textures/Quiz/QuizBanner/{imageId:000}");
        foreach (var image in _imageRefreshers)
            image.Data.Value = new(banner);
    }
}
