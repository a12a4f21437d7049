/*
 * Shows how far a failed quiz got and offers a retry for a video. The owner sets Data and
 * Delegate; Refresh turns the data into text and button state, and taps go back through the
 * delegate. The popup itself neither plays the video nor counts retries, so both are up to the
 * delegate.
 */
namespace Torvane0.Outgame.Popup;

public readonly record struct PopupQuizGameOverData(string Title, int CurrentIndex, int MaxIndex, int CurrentRetryCount, int MaxRetryCount);

public interface IPopupQuizGameOverDelegate
{
    void PopupQuizGameOverVideoButtonTapped();

    void PopupQuizGameOverCloseButtonTapped();
}

/// <summary>Offers a retry for a video, or the way home.</summary>
public sealed class PopupQuizGameOver : BasePopup, IPopupQuiz
{
    /// <summary>
    /// Passes its click handler a flag for whether it may be used, so a tap on the covered button
    /// still arrives.
    /// </summary>
    private ButtonCovered _buttonVideo = null!;
    private Label _textProgress = null!;
    private Label _textRetryNumber = null!;

    public ReactiveProperty<PopupQuizGameOverData> Data { get; } = new();

    public IPopupQuizGameOverDelegate? Delegate { get; set; }

    protected override Node Layout() => Dialog(
        title: _Title = Heading(),
        body: Column(
            Icon("Outgame/Quiz/Incorrect", 176),
            Row(
                Well(Caption("ここまで"), _textProgress = GoldText()).Gap(0).Wide(240),
                Well(Caption("のこりリトライ"), _textRetryNumber = Outlined(size: Theme.TextHuge)).Gap(0).Wide(240)),
            _buttonVideo = Node.Create(new ButtonCovered(VideoButton("この問題からやり直す")))),
        buttons: [_NoButton = QuietButton("ホームへ")]);

    protected override void OnStart()
    {
        base.OnStart();
        NoEvent += () => Delegate?.PopupQuizGameOverCloseButtonTapped();
        // Without a retry left the target becomes null and the tap does nothing.
        _buttonVideo.onClick.RefreshListenerWithSE(canRetry => (canRetry ? Delegate : null)?.PopupQuizGameOverVideoButtonTapped());
        Data.Subscribe(Refresh).AddTo(this);
    }

    private void Refresh(PopupQuizGameOverData data)
    {
        // A default record struct has a null Title despite its type, and Data starts out with one.
        _Title.Text = data.Title ?? "";
        // With 1 of 3 retries used the button works and the label below reads 2/3; at 3 of 3 it is
        // covered and reads 0/3.
        _buttonVideo.interactable = data.CurrentRetryCount < data.MaxRetryCount;
        // The index counts from 0, so index 3 of 10 reads 4/10.
        _textProgress.Text = $"{data.CurrentIndex + 1}/{data.MaxIndex}問";
        _textRetryNumber.Text = $"{data.MaxRetryCount - data.CurrentRetryCount}/{data.MaxRetryCount}";
    }
}
