/*
 * Decides which badge a footer cell shows. GetBadgeId picks the cell's id from a badge entity,
 * while HasGlobalMenuBadge works out from the player's current data whether there is something to
 * collect, buy or improve. Checks that are heavy or need loaded data wait some frames first, so
 * the answer may come later than the footer itself. The gacha cell alone can give a badge other
 * than Default or None, and its rule depends on the attack mode.
 */
namespace Torvane0.UI;

using static OutgameScreenType;

// The badges of the footer's cells.
partial class OutgameScreenTypeExtension
{
    private const int AttackGachaGems = 3000;

    /// <summary>
    /// The order counts: HasMissionRewardsAsync checks the first tab without waiting a frame and
    /// stops at the first tab with something new.
    /// </summary>
    private static readonly TabTypeChallenge[] BadgedTabs = [TabTypeChallenge.Daily, TabTypeChallenge.Special, TabTypeChallenge.Total];

    public static int GetBadgeId(this OutgameScreenType type, GlobalMenuBadgeEntity badge) => type switch
    {
        Shop => badge.shop,
        Gacha => badge.gacha,
        TowerSelect => badge.tower,
        Challenge => badge.challenge,
        Menu => badge.menu,
        _ => 0,
    };

    public static async Task<GlobalBadgeType> HasGlobalMenuBadge(
        this OutgameScreenType type, CancellationToken cancellationToken = default) =>
        type switch
        {
            Shop => BadgeIf(SkinShopService.HasBadgeSkinShopTab()),
            Gacha => GachaBadge(),
            TowerSelect => BadgeIf(IsDailyTowerWaiting() || HasTreasureTowerRewards()),
            Challenge => BadgeIf(await HasMissionRewardsAsync(cancellationToken)),
            Menu => BadgeIf(InfoNewsService.HasUnread()),
            AttackHome => BadgeIf(HasAttackRewards()),
            AttackParty => BadgeIf(await CanImproveAttackPartyAsync(cancellationToken)),
            AttackQuestList => BadgeIf(HasOpenDungeon()),
            _ => GlobalBadgeType.None,
        };

    private static GlobalBadgeType BadgeIf(bool isShown) => isShown ? GlobalBadgeType.Default : GlobalBadgeType.None;

    // The plain badge anywhere wins; else the special one nearest to the front.
    private static GlobalBadgeType GachaBadge()
    {
        // In the attack mode the gems alone decide: 2999 show nothing, 3000 show the badge.
        // Without attack data the normal gacha terms below are used.
        if (IsAttackMode && AttackDataService.I.PlayerAttack.Value is { } attack)
            return BadgeIf(attack.Gem >= AttackGachaGems);

        var badges = GachaService.GetCurrentGachaTerms().Select(term => term.GetBadgeType()).ToList();
        // A Default in third place beats a special badge in first. If each term has None, Find
        // returns the enum's zero value.
        return badges.Contains(GlobalBadgeType.Default) ? GlobalBadgeType.Default : badges.Find(badge => badge != GlobalBadgeType.None);
    }

    private static bool IsDailyTowerWaiting() => MasterDatas.IsUnlock("tower_daily") && TowerService.CanShowTowerDailyCellNotificaiton();

    private static bool HasTreasureTowerRewards() =>
        MasterDatas.FirstUnlocked<TreasureTowerEntity>() is { } open && TowerService.HasTreasureTowerRewards(open);

    // One tab a frame, since each walks its whole list of missions.
    private static async Task<bool> HasMissionRewardsAsync(CancellationToken cancellationToken)
    {
        // The answer depends on the player's progress, so nothing is checked until that has
        // loaded.
        await Wait.Until(() => PlayerDatas.HasInit, cancellationToken);
        foreach (var tab in BadgedTabs)
        {
            if (tab != BadgedTabs[0])
                await Wait.NextFrame(cancellationToken);
            if (tab.HasNew(ChallengeService.PlayerDic))
                return true;
        }

        return false;
    }

    private static bool HasAttackRewards()
    {
        var flags = AttackFlagService.I.Data;
        // Asking for the badge also refreshes CanReceivePass in the shared flags;
        // CanReceiveMission is only read here.
        flags.Value = flags.Value with { CanReceivePass = BattlePassType.Attack.IsExistsNew() };
        return flags.Value.CanReceiveMission || flags.Value.CanReceivePass;
    }

    // Asking may start the party service, which the frames that build the screen have no room for.
    private static async Task<bool> CanImproveAttackPartyAsync(CancellationToken cancellationToken)
    {
        await Wait.Frames(5, cancellationToken);
        // True if a unit can be enhanced, or if an unused unit could fill a free slot. Ids of 0 or
        // less count as empty: two ids above 0 with three slots and one idle unit give a badge.
        return AttackPartyService.I.HasEnhanceableAttackBlue()
            || (AttackPartyService.I.CurrentAttackBlueDTOList.Any(unit => !unit.IsInUse)
                && AttackPartyService.CurrentPartyAttackBlueIds.Count(id => id > 0) < AttackPartyService.GetAvailablePartySlotsCount());
    }

    private static bool HasOpenDungeon()
    {
        var progress = PlayerDatas.List<PlayerAttackDungeonEntity>();
        if (progress.Count == 0)
            return false;

        // Dungeons with an id up to MainId are left out, so the main one never causes a badge.
        foreach (var dungeon in MasterDatas.List<AttackDungeonEntity>().Where(dungeon => dungeon.id > AttackDungeonEntity.MainId))
        {
            var row = progress.Get(dungeon.id);
            PlayerDatas.AddIfEnable(row);
            if (dungeon.HasPlaysLeft(row) && MasterDatas.IsUnlock(dungeon) && !dungeon.IsLocked())
                return true;
        }

        return false;
    }
}
