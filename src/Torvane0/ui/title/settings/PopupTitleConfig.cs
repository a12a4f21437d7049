/*
 * Lists the title's side functions as rows and wires each to its action. Three rows open a popup
 * or a web page, the transfer row changes the scene, and the cache row asks before ClearCache
 * runs.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The title's menu: streaming, the official account, transfer, clearing the cache and deleting the account.</summary>
public sealed class PopupTitleConfig : BasePopup, IPopupTitle
{
    private Button _btnMirrative = null!;
    private Button _btnTwitter = null!;
    private Button _btnMigration = null!;
    private Button _btnCacheClear = null!;
    private Button _btnDeleteccount = null!;

    protected override Node Layout() => Dialog(
        title: _Title = Heading("メニュー"),
        body: Column(
            _btnMirrative = Entry("Icons/Menu/Camera", "ライブ配信"),
            _btnTwitter = Entry("Icons/Menu/Share", "公式SNS"),
            _btnMigration = Entry("Icons/Menu/Transfer", "データ引き継ぎ"),
            _btnCacheClear = Entry("Icons/Menu/Broom", "キャッシュクリア"),
            _btnDeleteccount = Entry("Icons/Menu/Delete", "アカウント削除")).Gap(8),
        close: _NoButton = CloseButton());

    protected override void OnCreate()
    {
        base.OnCreate();
        _btnMirrative.OnClick.RefreshListenerWithSE(() => Open<PopupMirrativ>());
        _btnTwitter.OnClick.RefreshListenerWithSE(() => Device.OpenUrl(MasterDatas.GetWord("url_twitter")));
        _btnMigration.OnClick.RefreshListenerWithSE(GoToMigration);
        _btnCacheClear.OnClick.RefreshListenerWithSE(ConfirmCacheClear);
        _btnDeleteccount.OnClick.RefreshListenerWithSE(() => Open<PopupAccountDeleteConfirm1>());
    }

    /// <summary>
    /// Makes a whole row tappable, not just its icon or text.
    /// </summary>
    private static Button Entry(string icon, string text) =>
        Tappable(ListRow(Icon(icon, 56), Line(text, Theme.TextLarge), Spring(), Icon("Right", 28)));

    private static void GoToMigration()
    {
        SceneType.DataMigration.Load();
        // Static, so it is still set when this popup is gone and the other scene is there to read
        // it.
        DataMigrationManager.BackToLoading = true;
    }

    private static void ConfirmCacheClear()
    {
        // Outside production the question also shows the player's current resource version.
        var version = ApplicationExtension.IsPrd ? "" : $"\n現在: {PlayerDatas.PlayerEntity.CurrentResourceVersion}";
        PopupCommon.Show("", MasterDatas.GetWord("cache_clear_confirm") + version, GlobalWord.Cancel, GlobalWord.OK, ClearCache);
    }

    /// <summary>
    /// Reached only through the OK button of the question. Cached files, loaded bundles and the
    /// manifest all go, so that no part of the old set stays in use beside a new one.
    /// </summary>
    private static void ClearCache()
    {
        AssetBundleUtil.DeleteLocalCache();
        AssetBundleResources.UnloadAllLoadedCache();
        AssetBundleResources.UnloadManifestBundle();
        Addressables.ClearCache();

        // The versions are forgotten before the fetch, which then can't rely on them. The fetch is
        // not awaited, so this method returns while it may still be running.
        GameMasterFile.ForgetLocalVersions();
        MWGameManager.FetchMasterDatas().Forget();
    }
}
