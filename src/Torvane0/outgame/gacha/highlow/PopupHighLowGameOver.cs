/*
 * Shows the streak and the draws of a lost game and asks how to go on. The opener sets Delegate
 * and Data, from which Refresh fills the texts and shows one of the two retry buttons. Both
 * retries and the closing button go to the delegate, which restarts or closes the game.
 */
namespace Torvane0.Outgame.Popup;

public readonly record struct PopupHighLowGameOverData(bool CanShowVideo, int WinCount, int MaxWinCount, int GachaCount);

public interface IPopupHighLowGameOverDelegate
{
    void PopupHighLowGameOverRetryFreeTapped(PopupHighLowGameOverData data);

    /// <summary>
    /// Receives the popup instead of its data, because the retry depends on the video: the delegate
    /// hides the popup once the video has been watched.
    /// </summary>
    void PopupHighLowGameOverRetryVideoTapped(PopupHighLowGameOver popup);

    void PopupHighLowGameOverCloseTapped(PopupHighLowGameOverData data);
}

/// <summary>The streak of a lost high-low game, with another try for nothing or for a video.</summary>
public sealed class PopupHighLowGameOver : BasePopup, IPopupHighLow
{
    private Button _buttonRetryFree = null!;
    private Button _buttonRetryVideo = null!;
    private Label _textCount = null!;

    public IPopupHighLowGameOverDelegate? Delegate { get; set; }
    public ReactiveProperty<PopupHighLowGameOverData> Data { get; } = new();

    protected override Node Layout() => Dialog(
        title: _Title = Heading("ゲーム終了"),
        body: Column(
            Picture("Textures/Outgame/Gacha/highlow/Dealer", 176, 176),
            _Description = Outlined(size: 64),
            Well(Row(Icon("Textures/Outgame/Gacha/Stage/Capsule", 64), _textCount = GoldText(), Outlined("連ガチャ", Theme.TextLarge)))),
        buttons:
        [
            _buttonRetryFree = PrimaryButton("無料でもう一度").Wide(400),
            _buttonRetryVideo = VideoButton("動画でもう一度").Wide(400),
            _NoButton = QuietButton().Wide(400),
        ]);

    protected override void OnCreate()
    {
        base.OnCreate();
        // The quiet button is the base popup's No button, so leaving the game arrives as NoEvent.
        NoEvent += () => Delegate?.PopupHighLowGameOverCloseTapped(Data.Value);
        _buttonRetryVideo.OnClick.RefreshListenerWithSE(() => Delegate?.PopupHighLowGameOverRetryVideoTapped(this));
        // A free retry waits for nothing, so the popup hides itself right after the delegate has
        // been told.
        _buttonRetryFree.OnClick.RefreshListenerWithSE(() =>
        {
            Delegate?.PopupHighLowGameOverRetryFreeTapped(Data.Value);
            Hide();
        });
        Data.Subscribe(Refresh).AddTo(this);
    }

    private void Refresh(PopupHighLowGameOverData data)
    {
        _buttonRetryFree.SetActive(!data.CanShowVideo);
        _buttonRetryVideo.SetActive(data.CanShowVideo);
        _textCount.Text = $"{data.GachaCount}";
        // Sets the streak against the perfect one in smaller type, so 3 wins of 10 read 3連勝/10連勝.
        _Description.Text = $"{data.WinCount}連勝" + $"/{data.MaxWinCount}連勝".Size(30);
    }
}
