namespace Torvane0.Outgame;

partial class HomeScreen
{
    private const string HiddenNewsKey = "ignore_news";

    private static void ShowIngameResultErrorPopIfNeeded(Action onCloseCb)
    {
        var result = IngameResultService.IngameResultInfo;
        if (!result.HasError)
        {
            onCloseCb();
            return;
        }

        PopupCommon.ShowAlertPop(GlobalWord.ServerErrorTitleDefault, $"{result.Content()} -{result.ErrorType.ErrorCode()}", onCloseCb);
        IngameResultService.IngameResultInfo = new IngameResult();
    }

    /// <summary>Every unread forced article, the last in the table first.</summary>
    private static void ShowForceInfoDetail(Action onCloseCb)
    {
        var article = MasterDatas.List<InfoNewsEntity>().FindLast(news =>
            news.IsForce && MasterDatas.IsUnlock(news) && !MWUtil.Time.HasPassed(news.ForceEndDate) && !PlayerDatas.HasRead(news.id));
        if (article is not null && MasterDatas.IsUnlock("new_info") && NewsReading.Open(new InfoNewsData(article)) is { } popup)
            popup.NoEvent += () => ShowForceInfoDetail(onCloseCb);
        else
            onCloseCb();
    }

    private static void ShowNewsPopupIfNeededWithConsiderInterval(Action onCloseCb)
    {
        if (PlayerDatas.AnalyticsEntity.TotalMatchCount() <= 1
            || Now - Player.LastDisplayedNewsAt < MasterDatas.GetParam("interval_news", 3600))
        {
            onCloseCb();
        }
        else if (ShowNewsPopIfNeeded(onCloseCb, []))
        {
            Player.LastDisplayedNewsAt = Now;
            SavePlayer();
        }
    }

    /// <param name="ignoreList">The banners of this arrival so far. Only one that the player ticks is hidden for good.</param>
    private static bool ShowNewsPopIfNeeded(Action onCloseCb, string[] ignoreList)
    {
        var hidden = Preferences.GetString(HiddenNewsKey).Split(',', StringSplitOptions.RemoveEmptyEntries);
        var banner = MasterDatas.List<NewsEntity>()
            .Find(news => MasterDatas.IsUnlock(news) && !hidden.Concat(ignoreList).Contains($"{news.id}"));
        if (banner is not { id: > 0 } || BasePopup.Open<PopupEvent>() is not { } popup)
        {
            onCloseCb();
            return false;
        }

        popup.Init(banner.ImageName, () =>
        {
            if (popup.IsNeverShow)
            {
                Preferences.SetString(HiddenNewsKey, string.Join(',', hidden.Append($"{banner.id}")));
                Preferences.Save();
            }

            ShowNewsPopIfNeeded(onCloseCb, [.. ignoreList, $"{banner.id}"]);
        });
        return true;
    }

    private static void ShowDebugSaveWarningIfNeeded(Action onCloseCb)
    {
        if (!ApplicationExtension.IsPrd && PlayerDatas.GetNotSavedTableNames() is var tables && tables.Contains(typeof(PlayerSkinEntity).FullName!))
            PopupInfoNewsDetail.ShowText("未セーブデータ検知", string.Join('\n', tables), onCloseCb);
        else
            onCloseCb();
    }
}
