/*
 * Offers the debug functions that are of use before the game proper starts: resource version,
 * master refresh, app clock and backup. The debug button calls InitUI, which opens the menu, and
 * SetTopMenu fills it. Unlike the match menu there is no check for loaded master data, so an item
 * added here must not count on them.
 */
namespace Torvane0.Debugging;

/// <summary>The debug menu of the first scene, which opens even before the master data are there.</summary>
[Prefab(PrefabsType.LoadingDebug, BuiltIn = true)]
public sealed class LoadingDebugController : Torvane0BaseDebugController
{
    /// <summary>So long ago that a backup is due, but not 0, which means never.</summary>
    private const double LongAgo = 100;

    protected override int HeaderRefreshFrames => 1;

    /// <summary>
    /// Public so that other code can open the menu by the same path as the button.
    /// </summary>
    public void InitUI() => OpenMenu();

    protected override void OnCreate() => _btnDebug.OnClick.RefreshListenerWithSE(InitUI);

    protected override void SetTopMenu()
    {
        var menu = _mwDebugMenu.TopMenuList;
        menu.AddCategoryItem("リソースDL", SetCategoryResourceDL);
        menu.AddCategoryItem("マスタ", AddForcedMasterRefresh);
        menu.AddCategoryItem("アプリ時刻設定", SetCategoryAppDateTime);
        AddMediationDebugger(menu);
        menu.AddSwitch("画像ダウンロードを強制的に失敗させる", () => DebugService.IsForceFailImageDownload);
        menu.AddCategoryItem("バックアップ機能", SetCategoryBackup);
        menu.AddItem("レーティング導線表示", () => RatingService.Show(null));
        menu.AddToggleItemInvisibleIngameDebugMenu();
    }

    private void SetCategoryResourceDL(MWDebugMenuList menu)
    {
        menu.AddInputItem("リソースバージョン変更", AssetBundleUtil.DummyDownloadVersion, version =>
        {
            // Compared before the assignment, because afterwards the two would be equal. Entering
            // the present version again therefore asks for no restart.
            var isChanged = version != AssetBundleUtil.DummyDownloadVersion;
            AssetBundleUtil.DummyDownloadVersion = version;
            if (isChanged)
                Confirm("リソース変更後は再起動が必要です\nアプリを終了しますか？", App.Quit);
        });
        menu.AddSwitch("Prdのリソースを見る？", () => DebugService.IsPrdResource);
    }

    private void SetCategoryBackup(MWDebugMenuList menu)
    {
        var backup = DataRestoreManager.I;
        menu.AddItem("RestoreData 受信", () => backup.Restore());
        menu.AddItem("RestoreData 送信", () => backup.UpdateRestoreData());
        menu.AddItem("RestoreData 更新日チェック", () => backup.CheckRestoreDataPeriod());
        // Stores 100 as the time of the last update. As that is above 0, the last-update item
        // below shows a date for it and not ありません.
        menu.AddItem("RestoreData 更新期間にする", () => backup.SaveRestoreDataUpdateTime(LongAgo));
        // The file name is asked for only when this is not the first restore; otherwise the
        // message says there is none.
        menu.AddItem("RestoreDataのファイル名を取得する", () => Notify(backup.IsFirstRestore() ? "ありません" : backup.GetRestoreDataFileName()));
        menu.AddItem("RestoreDataのファイル名を破棄する", () => backup.SaveRestoreFileName(""));
        // The pattern reads the time once, and formats it only if it is above 0. A value of 0 or
        // less shows ありません.
        menu.AddItem("RestoreDataの最終更新日を取得する", () => Notify(
            backup.GetRestoreDataLastUpdateTime() is > 0 and var time ? MWUtil.Time.GetDateTime(time).ToDateString() : "ありません"));
    }
}
