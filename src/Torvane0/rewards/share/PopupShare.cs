/*
 * Shows a screenshot with one button to share and one to save. Both lead to Share, which calls the
 * device's share function, logs the type that tells the buttons apart, and lets ShareAfterEvent
 * run the bonus and close the popup.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Previews a screenshot before it is shared or saved.</summary>
public sealed class PopupShare : BasePopup
{
    /// <summary>
    /// The width follows from the screen's proportions: at 1080 by 2340, a height of 520 gives a
    /// width of 240.
    /// </summary>
    private const float PreviewHeight = 520;

    private Button ShareButton = null!;
    private Button SaveButton = null!;
    private Label InsentiveText = null!;
    private Image ScreenShot = null!;
    private Action? SuccessEvent;

    /// <param name="successEvent">The bonus for sharing, if one is to be had.</param>
    public void Init(Sprite? sprite, Action? successEvent)
    {
        (ScreenShot.Sprite, SuccessEvent) = (sprite, successEvent);
        InsentiveText.Text = $"シェアすると青銭{ShareService.GetShareBonusAmount()}枚ゲット！";
        InsentiveText.SetActive(successEvent is not null);
        // Subscriptions last as long as the popup, so a second Init would make one press share
        // twice.
        ShareButton.OnClickAsObservableWithSE().Subscribe(_ => Share(AnaLogType.EventShareLINE)).AddTo(this);
        SaveButton.OnClickAsObservableWithSE().Subscribe(_ => Share(AnaLogType.EventShareOther)).AddTo(this);
    }

    public void ShareAfterEvent()
    {
        SuccessEvent?.Invoke();
        Hide();
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading("シェア"),
        body: Column(
            Well(ScreenShot = Picture(null, PreviewHeight * Screen.Width / Screen.Height, PreviewHeight)).Snug(),
            InsentiveText = GoldText(size: Theme.TextLarge)),
        buttons: [SaveButton = SecondButton("保存する"), ShareButton = PrimaryButton("シェアする")],
        close: _NoButton = CloseButton());

    private void Share(AnaLogType logType)
    {
        // What goes out is the file at ImagePath; the sprite serves as the preview.
        Device.Share.Share(MasterDatas.GetWord("share_text"), ShareService.ImagePath);
        logType.LogEvent();
        ShareAfterEvent();
    }
}
