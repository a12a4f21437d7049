namespace Torvane0.Outgame.Popup;

public readonly record struct PopupQuizGameOverData(string Title, int CurrentIndex, int MaxIndex, int CurrentRetryCount, int MaxRetryCount);

public interface IPopupQuizGameOverDelegate
{
    void PopupQuizGameOverVideoButtonTapped();

    void PopupQuizGameOverCloseButtonTapped();
}

/// <summary>Offers a retry for a video, or the way home.</summary>
// TODO(quiz): the texts and the video button
public sealed class PopupQuizGameOver : BasePopup
{
    public ReactiveProperty<PopupQuizGameOverData> Data { get; } = new();
    public IPopupQuizGameOverDelegate? Delegate { get; set; }

    protected override Node Layout() => Dialog(title: _Title = Heading(), body: new Node(), buttons: [_NoButton = QuietButton()]);

    protected override void OnStart()
    {
        base.OnStart();
        NoEvent += () => Delegate?.PopupQuizGameOverCloseButtonTapped();
    }
}
