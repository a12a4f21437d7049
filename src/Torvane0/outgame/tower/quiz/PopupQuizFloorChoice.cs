/*
 * Asks the player to confirm a quiz floor. The opener sets Data, Refresh shows the floor's title
 * and one of two start buttons, and the tapped button gives the same data back to the delegate,
 * which does the actual start.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>
/// The first three are nullable because the default value, held until the opener sets one, has none
/// of them. CanShowVideo comes from the opener, which sets it when the floor's free try is used up.
/// </summary>
public readonly record struct PopupQuizFloorChoiceData(
    QuizFloorEntity? QuizFloor, TowerDetailEntity? TowerDetail, MapEntity? Map, bool CanShowVideo);

public interface IPopupQuizFloorChoiceDelegate
{
    void PopupQuizFloorChoiceVideoButtonTapped(PopupQuizFloorChoiceData data);

    void PopupQuizFloorChoiceFreeChallengeButtonTapped(PopupQuizFloorChoiceData data);
}

/// <summary>Starts a quiz floor: free once a day, and after that for a video.</summary>
public sealed class PopupQuizFloorChoice : BasePopup, IPopupQuiz, IPopupEntry
{
    private Button _buttonFreeChallenge = null!;
    private ButtonCovered _buttonVideoCovered = null!;
    private Label _textLvTitle = null!;

    public ReactiveProperty<PopupQuizFloorChoiceData> Data { get; } = new();

    public IPopupQuizFloorChoiceDelegate? Delegate { get; set; }

    protected override Node Layout() => Dialog(
        title: _Title = Heading("挑戦確認"),
        body: Column(
            Showcase(Icon("Outgame/Quiz/Icon", 144), 200),
            _textLvTitle = Outlined(size: Theme.TextTitle),
            Caption("どの階も1日1回は無料です（15時に更新）"),
            _buttonFreeChallenge = PrimaryButton("無料で挑戦"),
            _buttonVideoCovered = Node.Create(new ButtonCovered(VideoButton("動画を見て挑戦"))).Hidden()),
        buttons: [_NoButton = QuietButton("やめる")]);

    protected override void OnStart()
    {
        base.OnStart();
        // Data.Value is read at the tap and not when the listener is set, so the delegate gets the
        // floor now shown.
        _buttonFreeChallenge.OnClick.RefreshListenerWithSE(() => Delegate?.PopupQuizFloorChoiceFreeChallengeButtonTapped(Data.Value));
        // When the covered button reports that it cannot be used, the delegate is swapped for null
        // and the tap does nothing.
        _buttonVideoCovered.onClick.RefreshListenerWithSE(canUse =>
            (canUse ? Delegate : null)?.PopupQuizFloorChoiceVideoButtonTapped(Data.Value));
        Data.Subscribe(Refresh).AddTo(this);
    }

    private void Refresh(PopupQuizFloorChoiceData data)
    {
        // Without a floor the layout's first state stays: the free button visible and the video
        // button hidden.
        if (data.QuizFloor is not { } floor)
            return;
        _textLvTitle.Text = floor.FullTitle();
        // The two buttons take opposite values, so exactly one way to start is offered.
        _buttonVideoCovered.SetActive(data.CanShowVideo);
        _buttonFreeChallenge.SetActive(!data.CanShowVideo);
    }
}
