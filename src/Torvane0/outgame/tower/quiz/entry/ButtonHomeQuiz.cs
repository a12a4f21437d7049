/*
 * Shows the way into the quiz tower as a small tappable box on the home screen. Refresh looks up
 * the current term and quiz, hides the button without them, and otherwise sets the badge, the
 * period and the banner. A tap runs ShowFloorPopup, which gives the popup the quiz's floors and
 * makes this object its delegate. The banner loads on its own and reaches the picture through the
 * Data of each image refresher.
 */
namespace Torvane0.Outgame;

/// <summary>The home screen's way into the quiz tower, with a badge while some floor is still free today.</summary>
public sealed partial class ButtonHomeQuiz : BaseRefresher
{
    /// <summary>
    /// The smallest font size the period label may shrink to, so that its two lines can fit a box
    /// of 96 by 34.
    /// </summary>
    private const float SmallestTerm = 9;

    private Button _button = null!;
    private Image _imageBadge = null!;
    private Label _textTerm = null!;
    private HomeQuizBannerImage[] _imageRefreshers = [];
    /// <summary>
    /// Remembers which banner was last asked for; Refresh loads one just when the quiz's image id
    /// differs.
    /// </summary>
    private int _shownImageId;

    /// <summary>
    /// Needs both an unlocked term and a quiz with the id in main_id; if either is missing, it is
    /// null.
    /// </summary>
    private static (QuizTermEntity Term, QuizEntity Quiz)? Current =>
        MasterDatas.FirstUnlocked<QuizTermEntity>() is { } term && MasterDatas.List<QuizEntity>().FindById(term.main_id) is { } quiz
            ? (term, quiz)
            : null;

    /// <summary>
    /// Each place in the floor list counts, from 1 up to its length, whether or not the floor is
    /// locked. An empty list gives false.
    /// </summary>
    public static bool CanFreeChallenge(QuizTermEntity term, QuizEntity quiz) =>
        Enumerable.Range(1, quiz.quiz_floor_ids.IntArray().Length).Any(floor => IsFree(term, floor));

    /// <summary>Each floor can be tried once a game day without a video.</summary>
    public static bool IsFree(QuizTermEntity term, int floor) => !PlayerDatas.List<PlayerQuizFloorEntity>()
        .Exists(row => row.QuizTermId == term.id && row.QuizFloorId == floor && MWUtil.Time.IsToday15H(row.LastChallengedAt));

    public override void Refresh()
    {
        SetActive(Current is not null);
        if (Current is not var (term, quiz))
            return;
        _imageBadge.SetActive(CanFreeChallenge(term, quiz));
        // The line is broken before the "〜", which puts the end of the period under its start in
        // the narrow label. A text without " 〜" stays as it is.
        _textTerm.Text = term.TermText().Replace(" 〜", "\n〜");
        // Storing the id as part of the call keeps a refresh during the load from starting the
        // same load again.
        if (_shownImageId != quiz.image_id)
            LoadBannerAsync(_shownImageId = quiz.image_id).Forget();
    }

    public void ShowFloorPopup()
    {
        if (Current is not var (term, quiz) || BasePopup.Open<PopupQuizFloor>() is not { } popup)
            return;
        // Rows keep the order of the ids, and the popup numbers its floors by that order.
        var floors = Array.ConvertAll(quiz.quiz_floor_ids.IntArray(), id => MasterDatas.List<QuizFloorEntity>().Get(id));
        (popup.Data.Value, popup.Delegate) = (new(term, quiz, floors), this);
    }

    protected override Node Layout()
    {
        // The image is created first because the box below takes it as its lowest layer, with the
        // texts and the badge over it.
        _imageRefreshers = [Node.Create<HomeQuizBannerImage>().Filling()];
        return _button = Tappable(Box(
            160, 72,
            _imageRefreshers[0],
            Outlined("クイズの塔", Theme.TextSmall).Sized(96, 26).At(Anchor.TopRight, -8, -6),
            _textTerm = Outlined(size: Theme.TextSmall).Sized(96, 34).At(Anchor.BottomRight, -8, 7),
            _imageBadge = Badge().Hidden()));
    }

    protected override void OnCreate()
    {
        _textTerm.MinFontSize = SmallestTerm;
        _button.OnClick.RefreshListenerWithSE(ShowFloorPopup);
    }

    private async Task LoadBannerAsync(int imageId)
    {
        // An id of 12 loads "012". The images stay as they were until the load ends.
        var banner = await Node.LoadAsync<Texture>($"Textures/Quiz/QuizBanner/{imageId:000}");
        foreach (var image in _imageRefreshers)
            image.Data.Value = new(banner);
    }
}
