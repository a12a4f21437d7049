namespace Torvane0.Outgame.Popup;

/// <summary>The universal dialog.</summary>
// TODO(ui): the dialog itself; until then its texts go to the log
public class PopupCommon : Component
{
    public static PopupCommon? Show(string title, string desc, string no, Action? onNoCb) => Show(title, desc, no, "", null, onNoCb);

    public static PopupCommon? Show(string title, string desc, string no, string yes, Action? onYesCb, Action? onNoCb)
    {
        Log.Error($"{title}: {desc}");
        return null;
    }

    public static Task<bool> ShowAlertForceUpdateAppIfNeeded() => Task.FromResult(false);

    public static void ShowPopupDownloadFailed() => Show("通信エラー", "通信に失敗しました。", "閉じる", null);

    public static void ShowPopupRefreshMasterData() => MWGameManager.FetchMasterDatas().Forget();
}
