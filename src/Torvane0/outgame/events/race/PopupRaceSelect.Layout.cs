/*
 * Builds the race popup and keeps the parts that the other half of the class fills. The teaser and
 * next-reward rows come from RaceKit, which hands their inner parts back through out parameters.
 * Texts that depend on the event start empty.
 */
namespace Torvane0.Outgame.Popup;

partial class PopupRaceSelect
{
    private Label _textTerm = null!;
    private Label _textTotalScore = null!;
    private Label _textScoreForNextReward = null!;
    private Label _textNextRacePreparing = null!;
    private Button _btnRewardList = null!;
    private Button _btnHelp = null!;
    private RewardThumbnail _rewardThumbnail = null!;
    /// <summary>
    /// Lies inside the join button and starts hidden; RefreshOpening shows it, with the preparing
    /// text, while no race is open.
    /// </summary>
    private Node _imageMaskNextRace = null!;
    private Image _imageRewardNoti = null!;
    private ImageRefresher _imageTeaser = null!;

    /// <summary>
    /// The join button's own label, hidden while the cover is up so the two texts don't overlap.
    /// </summary>
    private Label _textMainButton => _OkButton.Label!;

    protected override Node Layout() => Dialog(
        title: _Title = Heading("レース"),
        body: Column(
            RaceKit.Teaser(out _imageTeaser, out _textTerm),
            ListRow(Icon("Icons/Mode/Race"), _textTotalScore = Line().Growing()),
            RaceKit.NextReward(out _rewardThumbnail, out _textScoreForNextReward, out _btnRewardList, out _imageRewardNoti),
            _Description = Paragraph(size: Theme.TextSmall),
            _btnHelp = SmallButton("あそびかた", Tone.Violet).Wide(280).Named("Help")),
        buttons:
        [
            _OkButton = PrimaryButton().Wide(504).Named("Join").Holding(
                _imageMaskNextRace = Cover(_textNextRacePreparing = Outlined()).Hidden()),
        ],
        close: _NoButton = CloseButton());
}
