/*
 * Builds the debug menu of the out-game scene and owns a text window for showing a screen's state.
 * SetTopMenu names one page method per entry, and SetCategoryOthers adds a second level for the
 * rarer pages. AddQuickSwitches puts its switches straight into the top menu. Overlay creates the
 * window hidden, and ActivateWindowText then shows, hides and fills it until the user closes it.
 */
namespace Torvane0.Debugging;

/// <summary>The debug menu of the out-game scene, and its text window. Each page is a method in a partial file.</summary>
[Prefab(PrefabsType.OutgameDebug)]
public sealed partial class OutgameDebugController : Torvane0BaseDebugController
{
    /// <summary>
    /// Set by Overlay, which must have run before ActivateWindowText is called.
    /// </summary>
    private OutgameDebugWindowText _windowText = null!;

    /// <summary>
    /// Lets a screen show or hide the window and replace its whole text. The text is also written
    /// when isActive is false, so a hidden window still holds the latest state.
    /// </summary>
    public void ActivateWindowText(bool isActive, string text)
    {
        // Once the user has closed the window, further calls change neither its visibility nor its
        // text. Without this a screen that reports often would reopen it at once.
        if (_windowText.IsTappedCloseButton)
            return;
        _windowText.SetActive(isActive);
        _windowText.text = text;
    }

    /// <summary>
    /// Starts hidden and appears with the first call that passes isActive as true.
    /// </summary>
    protected override Node Overlay() => _windowText = Node.Create<OutgameDebugWindowText>().Hidden();

    /// <summary>
    /// The order of the calls is the order of the entries. The page methods are only handed over
    /// here; filling a page is their own work.
    /// </summary>
    protected override void SetTopMenu()
    {
        var menu = _mwDebugMenu.TopMenuList;
        menu.AddCategoryItem("マスタ", SetCategoryMaster);
        menu.AddCategoryItem("アプリ時刻設定", SetCategoryAppDateTime);
        menu.AddCategoryItem("アプリ設定", SetCategoryAppSetting);
        menu.AddCategoryItem("プレーヤーデータ", SetCategoryPlayerData);
        menu.AddCategoryItem("DB閲覧", SetCategoryDB);
        menu.AddCategoryItem("補填", SetCategoryCompensation);
        menu.AddCategoryItem("イベント", SetCategoryEvent);
        // These switches sit between the pages, so they can be reached without opening one.
        AddQuickSwitches(menu);
        menu.AddCategoryItem("ギャザ", SetCategoryGather);
        menu.AddCategoryItem("広告", SetCategoryAd);
        menu.AddCategoryItem("インゲーム", SetCategoryInGame);
        menu.AddCategoryItem("マップ", SetCategoryMap);
        menu.AddCategoryItem("塔", SetCategoryTower);
        menu.AddCategoryItem("ガチャ", SetCategoryGacha);
        menu.AddCategoryItem("スキン", SetCategorySkin);
        menu.AddCategoryItem("ペット", SetCategoryPet);
        menu.AddCategoryItem("スクラッチ", SetCategoryScratch);
        menu.AddCategoryItem("クイズ", SetCategoryQuiz);
        menu.AddCategoryItem("ジャンケン", SetCategoryJyanken);
        menu.AddCategoryItem("ワード", SetCategoryWord);
        menu.AddCategoryItem("ログインボーナス", SetCategoryLoginBonus);
        menu.AddCategoryItem("チャレンジ", SetCategoryChallenge);
        menu.AddCategoryItem("ショップ", SetCategorySkinShop);
        menu.AddCategoryItem("パス", SetCategoryPass);
        menu.AddCategoryItem("ラン", SetCategoryRun);
        menu.AddCategoryItem("くじ", SetCategoryLottery);
        menu.AddCategoryItem("ビンゴ", SetCategoryBingo);
        menu.AddCategoryItem("ドラヴィクV", SetCategoryDravikFive);
        menu.AddCategoryItem("レース", SetCategoryRace);
        menu.AddCategoryItem("ガチ", SetCategoryGati);
        menu.AddCategoryItem("人狼", SetCategoryWolf);
        // The export page is offered in the editor and in dev builds only.
        if (ApplicationExtension.IsEditor || ApplicationExtension.IsDev)
            menu.AddCategoryItem(".csv出力", SetCategoryCsv);
        menu.AddCategoryItem("その他", SetCategoryOthers);
    }

    private static void AddQuickSwitches(MWDebugMenuList menu)
    {
        // Infection is a property of the player and not a DebugService flag, so this switch
        // changes the player's own state.
        menu.AddSwitch("ヴォルゲウイルス所持", () => Player.IsInfection);
        // Goes through a helper that takes the stage type, since the right belongs to one
        // ExStageType.
        AddExStageRight(menu, "通常裏ステージ挑戦権所持", ExStageType.Normal);
        menu.AddSwitch("インステスキップ", () => DebugService.Ad.CanSkipInterstitialAd);
        menu.AddSwitch("レクタングルスピードアップ", () => DebugService.Ad.CanSpeedUpRectangleAd);
        menu.AddSwitch("すべてのアニメーションを高速化", () => DebugService.Ingame.CanSpeedUpCountDown);
    }

    /// <summary>
    /// Two ways to fail on purpose: an exception thrown inside the tap handler, which code further
    /// up may still catch, and the crash call of App.
    /// </summary>
    private static void SetCategoryCrash(MWDebugMenuList menu)
    {
        // The player name in the message helps to find this exception again among others in a log.
        menu.AddItem("Exception", () => throw new InvalidOperationException($"任意クラッシュ: {Player.PlayerName}"));
        menu.AddItem("ForceCrash", App.ForceCrash);
    }

    /// <summary>
    /// The second level of the menu. Its entries work like those of the top menu, one page method
    /// each.
    /// </summary>
    private void SetCategoryOthers(MWDebugMenuList menu)
    {
        menu.AddCategoryItem("裏ステージ", SetCategoryExStage);
        menu.AddCategoryItem("平日イベント", SetCategoryWeekday);
        menu.AddCategoryItem("降臨", SetCategoryAdvent);
        menu.AddCategoryItem("青旗", SetCategoryEventBlueFlag);
        menu.AddCategoryItem("スペシャルチャンス", SetCategorySpecialChance);
        menu.AddCategoryItem("ホラー", SetCategoryHorror);
        menu.AddCategoryItem("チュートリアル確認", SetCategoryTutorial);
        menu.AddCategoryItem("名前報酬", SetCategoryNameReward);
        menu.AddCategoryItem("マッチング", SetCategoryMatching);
        menu.AddCategoryItem("通知", SetCategoryNotification);
        menu.AddCategoryItem("ヴォルゲ図鑑", SetCategoryBlueBook);
        menu.AddCategoryItem("オートパイロット", SetCategoryAutoPilot);
        menu.AddCategoryItem("クラッシュさせる", SetCategoryCrash);
    }
}
