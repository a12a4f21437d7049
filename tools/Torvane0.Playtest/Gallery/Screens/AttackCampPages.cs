/*
 * Opens the attack mode's screens and popups with a made-up camp. Recruit gives the player
 * progress, units and a party, and the pages that work on the player's units call it first.
 * ShowLevels opens the level choice for one type of dungeon. The other popups get their values as
 * arguments or from rewards applied just before they open.
 */
using Torvane0.Attack.Main.Idle;
using Torvane0.Attack.Main.Party;
using Torvane0.Attack.Main.Party.Popup;

namespace Torvane0.Playtest;

/// <summary>The attack mode's menus.</summary>
internal static class AttackCampPages
{
    [Gallery("camp/party")]
    public static void Party(ScriptRun run)
    {
        Recruit();
        UiPages.Show(Node.Create<AttackPartyScreen>());
    }

    [Gallery("camp/party-change")]
    public static void Change(ScriptRun run)
    {
        Party(run);
        // Posted instead of called directly, so that the search for AttackParty does not run in
        // the middle of showing the screen. Unit 11 comes from Recruit.
        MainThread.Post(() => Scene.Find<AttackParty>()!.EnterPartyMemberChangeMode(AttackPartyService.GetAttackBlueDto(11)));
    }

    [Gallery("camp/quests")]
    public static void Quests(ScriptRun run)
    {
        Recruit();
        // Marks the tutorial as already shown, which has to happen before the screen is created.
        Preferences.SetInt("has_shown_first_all_out_war_tutorial", 1);
        UiPages.Show(Node.Create<AttackQuestListScreen>());
    }

    [Gallery("camp/level")]
    public static void Level(ScriptRun run) => ShowLevels(AttackQuestListCellType.AttackQuestListCellType_Gem);

    [Gallery("camp/level-war")]
    public static void War(ScriptRun run) => ShowLevels(AttackQuestListCellType.AttackQuestListCellType_LimitedAllOutWar);

    [Gallery("camp/unit")]
    public static void Unit(ScriptRun run)
    {
        Recruit();
        BasePopup.Open<PopupAttackEnhanceDetail>()!.SetUp(AttackPartyService.GetAttackBlueDto(11));
    }

    /// <summary>
    /// The second pair is the first with 1,120 added to both numbers.
    /// </summary>
    [Gallery("camp/power")]
    public static void Power(ScriptRun run) => BasePopup.Open<PopupAttackChangedPowerInfo>()!.SetUp(true, (980, 12_400), (2100, 13_520));

    [Gallery("camp/enhance-all")]
    public static void EnhanceAll(ScriptRun run)
    {
        Recruit();
        // Needs the units that Recruit has just added; its three results go straight into the
        // popup.
        AttackPartyService.I.EnhanceAllAttackBlue(out var units, out var party, out var total);
        BasePopup.Open<PopupAttackAllEnhanceResult>()!.SetUp(units, party, total);
    }

    [Gallery("camp/idle")]
    public static void Idle(ScriptRun run) => PopupAttackIdleReward.ShowAsync(new(48_200, TimeSpan.FromMinutes(325)), default).Forget();

    [Gallery("camp/chance")]
    public static void Chance(ScriptRun run) => PopupAttackAdSpecialChance.ShowAsync(12_800, default).Forget();

    [Gallery("camp/bonuses")]
    public static void Bonuses(ScriptRun run)
    {
        PlayerDatas.ApplyReward((int)RewardType.AttackTimeBonus_Attack, 1);
        PlayerDatas.ApplyReward((int)RewardType.AttackAdSkipPass, 3600);
        BasePopup.Open<AttackVideoReward>();
    }

    private static void Recruit()
    {
        PlayerDatas.GetOrAdd<PlayerAttackDungeonEntity>(AttackDungeonEntity.MainId).MaxWaveId = 51;
        PlayerDatas.GetOrAdd<PlayerAttackDungeonEntity>(AttackDungeonEntity.MainId).MaxWaveId = 40;
        // Numbers may repeat, and 11 must stay for the pages that look it up. The party saved next
        // uses 15, 5 and 1, so the units are added first.
        AttackPartyService.I.AddAttackBlue(1, 1, 1, 2, 5, 5, 5, 6, 6, 9, 11, 11, 12, 12, 15, 15, 16);
        AttackPartyService.SaveParty([15, 5, 1, 0, 0]).Forget();
    }

    private static void ShowLevels(AttackQuestListCellType type)
    {
        // Takes the first dungeon of this type and throws if the quest list has none.
        var dungeon = AttackQuestList.GenerateDatas().Select(data => data.Dungeon!).First(row => row.DungeonType() == type);
        // Made by hand and passed straight to the popup, so the page does not depend on the
        // player's stored progress.
        var mine = new PlayerAttackDungeonEntity { MaxCleardLv = 2, TodayClearCount = 1, TicketCount = 4 };
        var levels = dungeon.Levels().ConvertAll(AttackDungeonDetailData.Of);
        PopupAttackSelectDungeonLevel.ShowAsync(new(dungeon, levels, 1, false, mine), default).Forget();
    }
}
