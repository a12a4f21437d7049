/*
 * Builds the top page of the attack mode's menu and shows the debug button while that mode is on.
 * SetTopMenu adds rows that open pages, and each page is filled by a method of this partial class
 * or of its base. Switches write straight to the flags under DebugService, whereas player data
 * goes through the Wipe, Save and Store helpers.
 */
namespace Torvane0.Debugging;

/// <summary>The debug menu of the attack mode. Its button stands above the out-game's while that mode shows.</summary>
public sealed partial class AttackDebugController : BaseDebugController
{
    protected override int TabSlot => -1;

    protected override void OnStart()
    {
        base.OnStart();
        _btnDebug.Named("AttackDebugButton").Tinted(Theme.Amber);
        // The subscription follows the mode for as long as this component lives; AddTo ends it
        // with the component.
        AttackFlagService.I.Data.Subscribe(mode => _btnDebug.SetActive(mode.IsNow)).AddTo(this);
    }

    protected override void SetTopMenu()
    {
        var menu = _mwDebugMenu.TopMenuList;
        menu.AddCategoryItem("アプリ時刻設定", SetCategoryAppDateTime);
        // Adds its row directly, without a page of its own, because the row asks for confirmation
        // itself.
        AddForcedMasterRefresh(menu);
        menu.AddCategoryItem("DB閲覧", SetCategoryDB);
        menu.AddSwitch("インステスキップ", () => DebugService.Ad.CanSkipInterstitialAd);
        menu.AddCategoryItem("所持金、ステージ進捗、基礎能力 他", SetCategoryPlayerAttack);
        menu.AddCategoryItem("ヴォルゲ所持数", SetCategoryAddBlueListItem);
        menu.AddCategoryItem("クエスト", SetCategoryMission);
        menu.AddCategoryItem("ダンジョン", SetCategoryDungeon);
        menu.AddCategoryItem("チャレンジ", SetCategoryChallenge);
        menu.AddCategoryItem("広告", SetCategoryAd);
        menu.AddCategoryItem("パス", SetCategoryAttackPass);
        menu.AddCategoryItem("デバッグ機能フラグ", SetCategoryIngame);
        // Hides the footer banner whenever the top menu is filled.
        AdService.HideFooterBanner();
    }

    /// <summary>
    /// The reset covers two tables, the pass and its details, so that no details outlive their
    /// pass.
    /// </summary>
    private static void SetCategoryAttackPass(MWDebugMenuList menu) => menu.AddItem("パスリセット", () =>
    {
        Wipe<PlayerAttackPassDetailEntity>();
        Wipe<PlayerAttackPassEntity>();
    });

    private static void SetCategoryIngame(MWDebugMenuList menu)
    {
        // The rows capture this object and not the DebugService.Attack expression, so for as long
        // as the page is open they read and write the same flags instance.
        var flags = DebugService.Attack;
        menu.AddSwitch("常にボスステージ", () => flags.IsAlwaysBossStage);
        menu.AddSwitch("合計攻撃力内訳表示", () => flags.CanShowTotalAttackPowerDetail);
        menu.AddSwitch("ドロップコイン量表示", () => flags.CanShowDropCoinAmount);
        menu.AddSwitch("黒マスク付きチュートリアル有効化", () => flags.CanShowMaskTutorial);
        menu.AddSwitch("敵情報ウィンドゥ表示", () => flags.CanShowEnemyInfoWindow);
        menu.AddSwitch("基礎値強化スピードアップ", () => flags.CanEnhanceSpeedy);
        menu.AddSwitch("クリティカル判定ログ表示", () => flags.CanLogCriticalDetail);
        menu.AddSwitch("被ダメージ減少", () => flags.BlockMyDamage);
        // This switch and the 5% one below set separate flags; turning one on does not turn the
        // other off.
        menu.AddSwitch("与ダメージが相手HPの100%", () => flags.Percent100AttackDamage);
        menu.AddSwitch("与ダメージが相手HPの5%", () => flags.Percent5AttackDamage);
        menu.AddSwitch("すぐタイムアップになる", () => flags.CanTimeUpSpeedy);
        menu.AddSwitch("総力戦登場演出スキップ", () => flags.CanSkipAllOutWarCutins);
        menu.AddSwitch("パーティメンバー原寸大表示", () => flags.CanShowSpritePartyMember);
    }
}
