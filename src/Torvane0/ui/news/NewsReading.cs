namespace Torvane0.Outgame.Popup;

/// <summary>What the news list, the collaboration popup and the arrival chain share about an article.</summary>
public static class NewsReading
{
    public static void MarkRead(params IEnumerable<int> newsIds)
    {
        foreach (var id in newsIds)
            PlayerDatas.AddIfEnable(PlayerDatas.List<PlayerInfoNewsEntity>().Get(id));
        PlayerDatas.SaveAsync<PlayerInfoNewsEntity>().Forget();
    }

    /// <summary>Opens the article as a picture if it has one, else as text, and marks it read.</summary>
    public static BasePopup? Open(InfoNewsData news)
    {
        BasePopup? popup = news.FileName.Length > 0 ? BasePopup.Open<PopupImageInformation>() : BasePopup.Open<PopupInfoNewsDetail>();
        (popup as PopupImageInformation)?.Refresh(news);
        (popup as PopupInfoNewsDetail)?.Refresh(news);
        return popup;
    }

    /// <summary>The OK button opens the link and leaves the popup open.</summary>
    internal static void ShowLink(this BasePopup popup, string link)
    {
        popup.OkText!.Text = "開く";
        popup.OkEvent = () => Device.OpenUrl(link);
        popup.OkButton.SetActive(link.Length > 0);
    }
}
