/*
 * Answers, for a given screen type, how the scene around it behaves. OutgameScreenManager asks
 * these rules during a transition: whether to push the screen, whether that empties the stack,
 * whether the mode changes and which music plays. Others choose the header's counters and buttons
 * and the footer's icons. Most depend on the type alone, but some also read the attack flag, the
 * gacha term on show or the unlocked master data, so their answer can change while the type stays
 * the same.
 */
namespace Torvane0.UI;

using static OutgameScreenType;

// What each screen means for the stack, the music, the header and the footer.
partial class OutgameScreenTypeExtension
{
    private const string FooterIconPrefix = "Textures/Outgame/Footer/footer_menu_icon_";

    /// <summary>
    /// Read afresh at each call, so an icon path or badge asked for before SwitchMode has run still
    /// follows the old mode.
    /// </summary>
    private static bool IsAttackMode => AttackFlagService.I.Data.Value.IsNow;

    /// <summary>Entering one of these starts a fresh stack.</summary>
    public static bool IsInGlobalMenu(this OutgameScreenType type) => type is Home or Gacha or Shop or TowerSelect or Menu or Challenge;

    /// <summary>
    /// These are shown without being pushed, so CurrentScreenType stays on the screen beneath and
    /// going back skips them.
    /// </summary>
    public static bool CanBackTo(this OutgameScreenType type) =>
        type is not (NormalLoginBonus or SpecialLoginBonus or ContinuousLoginBonus or GachaResult or BlueBallGachaResult);

    /// <summary>
    /// RefreshFooterBanner asks this of the stack's top. A login bonus over Home therefore gets
    /// Home's answer, and the banner may show.
    /// </summary>
    public static bool CanShowFooterBanner(this OutgameScreenType type) =>
        type is not (BattlePass or Tower or Gacha or Shop or GachaResult);

    /// <summary>
    /// SwitchMode compares this with the flag, so a new attack screen must be added here or
    /// entering it would end the mode.
    /// </summary>
    public static bool IsAttack(this OutgameScreenType type) => type is AttackHome or AttackParty or AttackQuestList;

    /// <summary>The attack mode shares these screens, so entering one keeps the mode that is on.</summary>
    public static bool KeepsMode(this OutgameScreenType type) => type is Shop or Gacha or Challenge or GachaResult;

    public static bool CanShowHeaderVideoButton(this OutgameScreenType type) => type is Home or Ranking or RankingDetail;

    public static bool CanShowHeaderRankingButton(this OutgameScreenType type) => type is QuestSelect;

    public static bool CanTapCommonFooterCell(this OutgameScreenType type) => true;

    /// <summary>
    /// The gacha screen has help when no term is showing, or when the term is of one of the kinds
    /// listed. Any other screen has it exactly when ToTutorialType names a tutorial for it.
    /// </summary>
    public static bool CanShowHeaderHelpButton(this OutgameScreenType type) => type is Gacha
        ? GachaTopScreen.GetShowingTerm() is not { } term || term.IsAodama() || term.RuleType().IsConsecutiveTap()
            || term.RuleType() is GachaRuleType.Infinite or GachaRuleType.Medal or GachaRuleType.HighLow
        : type.ToTutorialType() != TutorialType.Tutorial;

    /// <summary>
    /// The tower screens come first, so they keep their music even when the dot mode is unlocked.
    /// SwitchMode uses this only outside the attack mode, which has its own track.
    /// </summary>
    public static BgmType ToBgmType(this OutgameScreenType type) =>
        type is Tower or TowerDaily or TreasureTower ? BgmType.Tower : MasterDatas.IsUnlockDotMode() ? BgmType.Bit8 : BgmType.Main;

    /// <summary><see cref="TutorialType.Tutorial"/> for a screen that has none.</summary>
    public static TutorialType ToTutorialType(this OutgameScreenType type) => type switch
    {
        Pet => TutorialType.HowtoPet,
        Tower => TutorialType.Tower,
        TowerDaily => TutorialType.TowerDaily,
        Shop => TutorialType.SkinGemShop,
        Skin => TutorialType.SkinEvolution,
        Gacha => GachaTopScreen.CurrentTutorialType(),
        QuestSelect => TutorialType.QuestSelect,
        TreasureTower => TutorialType.TreasureTower,
        _ => TutorialType.Tutorial,
    };

    /// <summary>The header's counters, in order.</summary>
    public static PlayerDataType[] PlayerDataTypes(this OutgameScreenType type) => type switch
    {
        Home => [PlayerDataType.Coin, PlayerDataType.Gem],
        Shop => [PlayerDataType.Coin, PlayerDataType.Gem, PlayerDataType.EggCrack, PlayerDataType.SkinExchangeTicket],
        TowerSelect => [PlayerDataType.TowerTicket, PlayerDataType.TowerDailyTicket, PlayerDataType.TowerDailyPiece],
        Tower or TreasureTower => [PlayerDataType.TowerTicket],
        Skin => [PlayerDataType.EvolveBook],
        TowerDaily => [PlayerDataType.TowerDailyTicket, PlayerDataType.TowerDailyPiece],
        Challenge when !ApplicationExtension.IsPrd =>
            [PlayerDataType.Coin, PlayerDataType.Ball, PlayerDataType.Gem, PlayerDataType.EvolveBook],
        Gacha when HasMedalPortal() => [PlayerDataType.Coin, PlayerDataType.Ball, PlayerDataType.GachaPiece, PlayerDataType.GatherToken],
        Gacha => [PlayerDataType.Coin, PlayerDataType.Ball, PlayerDataType.GachaPiece],
        _ => [],
    };

    /// <summary>
    /// The enum member's name is part of the asset path: TowerSelect ends in "towerselect", so
    /// renaming a member means renaming its texture. In the attack mode Home, Gacha and Shop have
    /// icons of their own. Lowering the case invariantly keeps the path the same in every device
    /// language.
    /// </summary>
    public static string FooterIconPath(this OutgameScreenType type) => FooterIconPrefix + (type, IsAttackMode) switch
    {
        (Home, true) => "backhome",
        (Gacha, true) => "attackgacha",
        (Shop, true) => "attackshop",
        _ => type.ToString().ToLowerInvariant(),
    };

    /// <summary>
    /// The battle pass has no fixed option; it follows the pass type that is current when this is
    /// called.
    /// </summary>
    public static OutgameCommonFooterOptionUIType ToOutgameCommonFooterOptionUIType(this OutgameScreenType type) => type switch
    {
        Gacha => OutgameCommonFooterOptionUIType.Gacha,
        Tower => OutgameCommonFooterOptionUIType.Tower,
        BattlePass => BattlePassService.CurrentType.ToOutgameCommonFooterOptionUIType(),
        _ => OutgameCommonFooterOptionUIType.None,
    };

    /// <summary>
    /// One unlocked gather event with a medal portal is enough, and adds the GatherToken counter to
    /// the gacha screen's header.
    /// </summary>
    private static bool HasMedalPortal() =>
        MasterDatas.List<GatherEntity>().Exists(gather => gather.PortalType() == PortalType.Medal && MasterDatas.IsUnlock(gather));
}
