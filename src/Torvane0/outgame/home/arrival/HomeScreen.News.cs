/*
 * Tells the player about match errors, news and unsaved debug data. The error alert is awaited
 * directly before the arrival choices, while the others are steps of the popup chain. Forced
 * articles and banners come one after another, each opened when the last is closed. What stops the
 * repetition differs: articles go by their read state, banners by a list for this arrival and a
 * saved list of hidden ids.
 */
namespace Torvane0.Outgame;

partial class HomeScreen
{
    private const string HiddenNewsKey = "ignore_news";

    /// <summary>Tells why the match has ended, if it was by an error.</summary>
    private static async Task ShowIngameResultErrorPopIfNeeded(CancellationToken cancellationToken)
    {
        var result = IngameResultService.IngameResultInfo;
        if (!result.HasError)
            return;

        // Replaced before the alert opens, so the same error is not told again on the next
        // arrival. The local variable still holds the old result for the text.
        IngameResultService.IngameResultInfo = new IngameResult();
        var isRead = false;
        var text = $"{result.Content()} -{result.ErrorType.ErrorCode()}";
        PopupCommon.ShowAlertPop(GlobalWord.ServerErrorTitleDefault, text, () => isRead = true);
        await Wait.Until(() => isRead, cancellationToken);
    }

    /// <summary>Every unread forced article, the last in the table first.</summary>
    private static void ShowForceInfoDetail(Action onCloseCb)
    {
        var article = MasterDatas.List<InfoNewsEntity>().FindLast(news =>
            news.IsForce && MasterDatas.IsUnlock(news) && !MWUtil.Time.HasPassed(news.ForceEndDate) && !PlayerDatas.HasRead(news.id));
        // Closing an article searches again, which relies on HasRead being true for it by then.
        // Otherwise the same one would open once more.
        if (article is not null && MasterDatas.IsUnlock("new_info") && NewsReading.Open(new InfoNewsData(article)) is { } popup)
            popup.NoEvent += () => ShowForceInfoDetail(onCloseCb);
        else
            onCloseCb();
    }

    private static void ShowNewsPopupIfNeededWithConsiderInterval(Action onCloseCb)
    {
        if (PlayerDatas.AnalyticsEntity.TotalMatchCount() <= 1
            || MWUtil.Time.GetRemainTime(MasterDatas.GetParam("interval_news", 3600), Player.LastDisplayedNewsAt) > 0)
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
        // Ids are compared as whole strings, so a hidden 12 does not hide 1.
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
                // Adds this banner to the ids read when it opened: "3,7" and banner 9 give
                // "3,7,9". The ignore list is not saved.
                Preferences.SetString(HiddenNewsKey, string.Join(',', hidden.Append($"{banner.id}")));
                Preferences.Save();
            }

            ShowNewsPopIfNeeded(onCloseCb, [.. ignoreList, $"{banner.id}"]);
        });
        return true;
    }

    private static void ShowDebugSaveWarningIfNeeded(Action onCloseCb)
    {
        // The pattern with var always matches and just names the list. The warning needs the skin
        // table among the unsaved ones, but then names them all.
        if (!ApplicationExtension.IsPrd && PlayerDatas.GetNotSavedTableNames() is var tables && tables.Contains(typeof(PlayerSkinEntity).FullName!))
            PopupInfoNewsDetail.ShowText("未セーブデータ検知", string.Join('\n', tables), onCloseCb);
        else
            onCloseCb();
    }
}
