/*
 * Asks for the go-ahead before a game and offers one of two buttons, a plain start or a start
 * after a video. Show opens the popup and hands it an owner and its data, from which Refresh sets
 * the texts and buttons. Both buttons report to the owner with the same data, and it is the owner
 * that starts the game.
 */
namespace Torvane0.Outgame.Gacha.ConsecutiveTap.PopupStart;

public readonly record struct PopupRendaStartData(string Title, string Description, bool CanShowVideo, bool CanShowTips);

public interface IPopupRendaStartDelegate
{
    void PopupRendaStartOkTapped(PopupRendaStartData data);

    void PopupRendaStartVideoButtonTapped(PopupRendaStartData data);
}

/// <summary>Asks whether the player is ready for one of the gacha games, which starts free or after a video.</summary>
public sealed class PopupRendaStart : BasePopup, IPopupConsecutiveTap, IPopupEntry
{
    private Label _textTips = null!;
    private Button _buttonVideo = null!;

    public IPopupRendaStartDelegate? Delegate { get; set; }
    public ReactiveProperty<PopupRendaStartData> Data { get; } = new(new("", "", false, false));

    public static void Show(PopupRendaStartData data, IPopupRendaStartDelegate owner)
    {
        // If no popup opens, nothing is asked and the owner hears nothing.
        if (Open<PopupRendaStart>() is { } popup)
            (popup.Delegate, popup.Data.Value) = (owner, data);
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading(),
        body: Column(
            Showcase(Icon("Icons/Menu/Clock", 128), 208),
            _Description = Paragraph(),
            _textTips = Paragraph("最高記録は開催期間が終わるまで残ります", Theme.TextSmall).Tinted(Theme.Muted)),
        buttons: [_OkButton = PrimaryButton("スタート"), _buttonVideo = VideoButton("動画を見て挑戦")],
        close: _NoButton = CloseButton());

    protected override void OnCreate()
    {
        base.OnCreate();
        OkEvent += () => Delegate?.PopupRendaStartOkTapped(Data.Value);
        // This button is not one of the base popup's own, so it hides the popup itself once the
        // owner has been told.
        _buttonVideo.OnClick.RefreshListenerWithSE(() =>
        {
            Delegate?.PopupRendaStartVideoButtonTapped(Data.Value);
            Hide();
        });
        Data.Subscribe(Refresh).AddTo(this);
    }

    private void Refresh(PopupRendaStartData data)
    {
        (_Title.Text, _Description.Text) = (data.Title, data.Description);
        _textTips.SetActive(data.CanShowTips);
        _buttonVideo.SetActive(data.CanShowVideo);
        // The two buttons exclude each other: with CanShowVideo true the plain start is gone, and
        // the video is the only way in.
        _OkButton.SetActive(!data.CanShowVideo);
    }
}
