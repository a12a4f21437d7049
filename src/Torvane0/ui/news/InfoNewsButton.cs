/*
 * A tile button whose badge is set by Refresh, which runs both from the timer event and when the
 * news list opened by a tap has hidden.
 */
namespace Torvane0.UI;

/// <summary>Opens the news list, and wears a badge while an article is unread.</summary>
public sealed class InfoNewsButton(float size) : IntervalUpdateMonoBehaviour
{
    private Button _button = null!;
    private Image _imageNoti = null!;

    protected override Node Layout() =>
        _button = TileButton("Icons/Menu/News", "お知らせ", size).Holding(_imageNoti = Badge().Hidden());

    protected override void OnCreate()
    {
        _button.OnClick.RefreshListenerWithSE(() => BasePopup.Open<PopupInfoNewsMain>()?.OnHide = Refresh);
        _onTimerFrameEvent = Refresh;
    }

    private void Refresh()
    {
        // Refresh is also the popup's OnHide, which may come after this button is gone.
        if (this.IsAlive)
            _imageNoti.SetActive(InfoNewsService.HasUnread());
    }
}
