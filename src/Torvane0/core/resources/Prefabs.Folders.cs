/*
 * Maps template types to folders, written as rows of one folder with its types and turned, when
 * the class is initialised, into a list indexed by the enum's number. PrefabsExtension.ObtainPath
 * joins "Prefabs/", the folder and the value's name, and PrefabAttribute registers templates under
 * that same path, so moving a type to another row moves registration and lookup together. Nothing
 * is inserted between folder and name, so a folder must end in a slash: "Loading/" and
 * LoadingDebug give "Prefabs/Loading/LoadingDebug". A new PrefabsType value needs a place in one
 * row, under the folder where its template is found.
 */
namespace Torvane0.PrefabUtil;

// Inside the namespace, so that these names win over classes that share them.
using static Torvane0.PrefabUtil.PrefabsType;

public static partial class Prefabs
{
    /// <summary>The folder of each template, indexed by <see cref="PrefabsType"/>.</summary>
    public static readonly IReadOnlyList<string> ResourcePaths = IndexByType(
    [
        (PathAttack,
        [
            AttackHome, AttackParty, AttackHpSlider, AttackDamageFloatingText, AttackVideoReward, AttackGameOver, AttackFloatingWindow,
            AttackHuman, AttackQuestList, AttackQuestListCell, AttackAllOutWarResult, AttackAllOutWarProgressViewRewardCell,
            AttackMyChara_Unit,
        ]),
        (PathAttack + "AttackParty/", [AttackBlueListRow]),
        (PathAttack + "Home/animation/Attack_BigBoss/", [AttackBigBossAppear, AttackBigBossDisappear, AttackBigBossNow]),
        (PathAttack + "Home/animation/cutin/", [AttackBossCutin, AttackBigBossCutin]),
        (PathCommon, [CommonCanvas]),
        (PathIngame,
        [
            IngameCanvas, RDLCanvas, InfectionTimer, TreasureTimer, TrolleyTimer, BigFlagTileBases, BigFlagTeamGauge, ingame_pet,
            GimmickGauge, ReviveTimer, SkillCheck, DravikFiveMember, IngameDebug, WordSelector, DarkLightCanvas, FieldOfView,
            SpeakBalloon, CharaName, BarrierTimer, PassiveStatusIcon, BlueKeyIcon, PlayerCharaGimmickGauge, ValveGimmickGauge,
            GatePanelGimmickGauge, TNT_Timer, GameOver, GameWin, GameWinEx, GameOverEx, IngameRain, IngameSpinFloatingTimer,
        ]),
        (PathIngameAura,
        [
            aura01, aura02, aura03, aura04, ParticleGritterHuman, auraBlueKey, ParticleSkinChangeIngameSsize,
            ParticleSkinChangeIngameMsize, ParticleSkinChangeIngameLsize,
        ]),
        (PathIngame + "ExStage/",
        [
            ExStageCanvas, chara_senjukannon, chara_senjukannon_hand_l, chara_senjukannon_hand_r, chara_senjukannon_hand_side_l,
            chara_senjukannon_hand_side_r,
        ]),
        (PathIngame + "GifImage/", [GifImageBalloon, GifImageExplosion]),
        (PathIngameGimmick,
        [
            gimmick_treasure, gimmick_treasure_gold, gimmick_locker, gimmick_slide_door, gimmick_statue, gimmick_switch,
            gimmick_bookshelf, gimmick_treasure_bluekey, gimmick_trolley, gimmick_door_boss, gimmick_treasure_exex, gimmick_big_flag,
            gimmick_floor_switch, gimmick_gate_panel, gimmick_valve, gimmick_goal_gate, gimmick_race_startgoal, gimmick_race_flag,
            gimmick_virus_box, SwitchConsole, gimmick_tnt, gimmick_fragile_statue, gimmick_spin_statue, gimmick_laser_statue,
        ]),
        (PathIngameHeader, [GatiParty, BlueCounter, RemainTime, MissionPanelLeft, WolfMissionPanelLeft]),
        (PathIngame + "IngameSnow/", [IngameSnow]),
        (PathIngameResultLose,
        [
            LabelTitleDravikFiveLose, LabelTitleBonus1Lose, LabelTitleGatiLose, LabelTitleZurezovLose, LabelTitleLose,
            LabelTitleTowerLose, LabelTitleWolfEnemyLose, LabelTitleWolfHumanLose, LabelTitleRaceLose, LabelTitleGPRaceLose,
        ]),
        (PathIngameResultWin,
        [
            LabelTitleDravikFiveWin, LabelTitleTowerWin, LabelTitleDailyWin, LabelTitleZurezovWin, LabelTitleGatiWin,
            LabelTitleWolfHumanWin, LabelTitleWolfEnemyWin, LabelTitleInfectionWin, LabelTitleWin, LabelTitleBonus1Win,
            LabelTitleBonus2Win, LabelTitleGPRaceWin, LabelTitleRaceWin,
        ]),
        (PathIngameStartCountDown, [StartCountDown, StartCountDownBlueKey, StartCountDownDailyEvent, StartCountDownWolf]),
        (PathIngame + "Tower/", [Bullet, Thunder, ThunderPoint, ThunderBall, FlamePillar]),
        (PathIngameWolf, [ButtonChangeToBlue, ButtonMeeting, MeetingPanel, CellMeetingPanel]),
        (PathIngame + "game_contoroller/", [game_controller]),
        (PathJump, [StartJumpCountDown]),
        ("Loading/", [LoadingDebug]),
        (PathOutgame, [CellGameLog]),
        (PathOutgameAodamaGacha, [AodamaGacha]),
        (PathOutgameAodamaGachaAodamaGachaResult, [AodamaGachaResult]),
        (PathOutgameAodamaGacha + "AodamaGachaTop/", [AodamaGachaLvHeader]),
        (PathOutgameBluePass, [BattlePassChallengeContent, BattlePass]),
        (PathOutgameChallenge, [ChallengeContent, ChallengeToggle, Challenge]),
        (PathOutgameCommon, [PageControlCell]),
        (PathOutgameCommonFooter, [OutgameCommonFooterCell]),
        (PathOutgameCommonHeader, [OutgameCommonHeaderMoneyCell]),
        (PathOutgameDebug, [ToggleDebug, InputFieldDebug, OutgameDebug, DummyBanners]),
        (PathOutgameEmotionWord, [EmotionWord]),
        (PathOutgameGachaGachaResult, [OldGachaResult, GachaResult, GachaResultCell]),
        (PathOutgameGachaGachaTop,
        [
            GachaTop, GachaContent, GachaContentPurchaseOnly, RendaGachaScreen, GachaContentRendaGachaHeader, GachaContentMedal,
            GachaContentAttack, GachaContentCoinFes, GachaContentPurchaseOnlyPink,
        ]),
        (PathOutgameGachaHighLow, [GachaContentHighLow, HighLowScreen, StartHighLowCountDown]),
        (PathOutgameGachaInfinite, [GachaContentInfinite]),
        (PathOutgameGather, [GatherMainRewardContent, GatherBonusCell]),
        (PathOutgame + "GatiBattle/", [GatiBattlePartySelectCell, MatchRoomPlayerCellGati, MatchRoomPlayerPairGatiBattle]),
        (PathOutgameHome, [Home]),
        (PathOutGameHomePack, [SkinPackListCell, Button_BeginnerPack, Button_SkinPack]),
        (PathOutGameHomePackAnimations, [BeginnerAnimation, PackAnimation]),
        (PathOutgameLoginBonus, [LoginThumbnail, LoginThumbRow, NormalLoginBonus, SpecialLoginBonus]),
        (PathOutgameLoginBonusDaily, [ContinuousLoginBonus]),
        (PathOutgameMaskList, [MaskTrio, MaskListThumbnail, MaskList]),
        (PathOutgameMatchRoom,
        [
            MatchRoomPlayerPair, MatchRoomPlayerCell, MatchRoomPlayerCellZurezov, MatchRoomPlayerCellDravikFive,
            MatchRoomPlayerPairDravikFive, MatchRoom, MatchRoomBannerContinuousWin, MatchRoomBannerDravikFive, MatchRoomBannerGati,
            MatchRoomBannerRace, MatchRoomBannerWolf,
        ]),
        (PathOutgameMenuList, [MenuList]),
        (PathOutgamePet, [PetTrio, PetThumb, PetList]),
        (PathOutgamePopup, [PopupCommonButton]),
        (PathOutgamePopup + "PopupCompensation/", [CompensationContent]),
        (PathOutgamePopup + "PopupConsecutiveWinsReward/", [ConsecutiveWinsRewardCell]),
        (PathOutgamePopup + "PopupGacha/",
        [
            GachaHistoryContent, GachaPercentageContent, GachaPercentageContentBig, GachaPercentageHeader,
        ]),
        (PathOutgamePopupPopupGachaAppeal, [CellGachaAppeal, ThumbGachaAppeal]),
        (PathOutgamePopup + "PopupInfoNewsMain/", [InformationContent]),
        (PathOutgamePopup + "PopupIngameSpin/", [CellPopupIngameSpin]),
        (PathOutgamePopup + "PopupReward/", [RewardText, RewardThumbnail]),
        (PathOutgamePopup + "PopupWordSelect/", [WordContent, WordContentDeco]),
        (PathOutgamePopup + "PopupZurezovReward/", [RewardZurezovPersonal]),
        (PathOutgameQuestSelect, [QuestList]),
        (PathOutgameRace,
        [
            RaceRewardContent, StartRaceCountDown, RaceFlagSearch, RaceExitSearch, RaceStatus, RaceItemButton, GameRaceWin, End,
            ParticleSpeedUpHuman, ParticleConfusionHuman, ParticleSpeedDownHuman, RaceMain, GameRaceGameOver,
        ]),
        (PathOutgameRaceGP, [MatchRoomPlayerPairGPRace, MatchRoomPlayerCellGPRace, StartGPRaceCountDown, GPRaceWin, GPRaceGameOver]),
        (PathOutgameRanking, [RankingProfile, Ranking]),
        (PathOutgameRankingDetail, [RankingDetail]),
        (PathOutgameScratch, [ScratchRewardCell]),
        (PathOutgameSetting, [Setting]),
        (PathOutgameSkinShop, [SkinShopContent, SkinShopEggContent, GemShopContent, SkinShop, EggAnimatorGolden, EggAnimatorRainbow]),
        (PathOutgameStamp, [GachaStampSheetCell]),
        (PathOutgameTower,
        [
            TowerBg, TowerHighest, TowerLowest, TowerCell, RuinHighest, RuinLowest, RuinCell, CellTowerSelect, RuinBg, TobrikBg,
            QuellinBg, MonsterBg, Tower,
        ]),
        (PathOutgameTowerDaily, [TowerDaily]),
        (PathOutgameTowerSelect, [TowerList]),
        (PathOutgameTreasureTower, [TreasureTower]),
        (PathOutgame + "ZurezovRank/", [ZurezovRankingTeamProfile, ZurezovRankingProfile]),
        ("PhotonCheck/", [PhotonCheckLogCell]),
        (PathRun, [StartRunCountDown, LabelTitleRun, DummyInterstitialAd]),
        ("SingletonManager/", [PrefabsType.MWAudioManager]),
    ]);

    /// <summary>
    /// Inverts the table in one pass, so that ObtainPath needs a single index access instead of a
    /// search through the rows. It runs inside the initialiser of ResourcePaths and must work from
    /// its argument and the enum alone: the field is assigned only after this method returns and
    /// would still be null if read here. An exception thrown here reaches whoever first touches the
    /// class as a TypeInitializationException, and the class stays unusable for the rest of the
    /// process, so a mistake in the table can show up far from it.
    /// </summary>
    private static string[] IndexByType((string Folder, PrefabsType[] Types)[] folders)
    {
        // The length is the count of names, not the highest number, so the enum's values must run
        // from 0 without gaps. Three names numbered 0, 1 and 2 give the slots 0 to 2; were the
        // last one numbered 5, writing its folder would throw IndexOutOfRangeException. Slots
        // start as null, and a type that no row lists keeps that null. Interpolation in ObtainPath
        // turns null into empty text, so such a type gets the path "Prefabs/" plus its name, and
        // no exception points to the forgotten row.
        var paths = new string[Enum.GetValues<PrefabsType>().Length];
        // The order of rows matters only if a type is listed twice: the later row then overwrites
        // the earlier one without notice. A folder may appear in several rows, since a row writes
        // nothing but the slots of its own types.
        foreach (var (folder, types) in folders)
        {
            // This cast must stay the same as the one in ObtainPath, as the number is the only
            // link between writing and reading. If LoadingDebug were number 7, its row would store
            // "Loading/" in slot 7, and ObtainPath would read slot 7 and append the name. The rows
            // use names, so reordering the enum moves the slots without any change to the table.
            // The types of one row share its folder string.
            types.ForEach(type => paths[(int)type] = folder);
        }

        // ResourcePaths exposes this very array through a read-only interface, which lets callers
        // index it but offers them no setter.
        return paths;
    }
}
