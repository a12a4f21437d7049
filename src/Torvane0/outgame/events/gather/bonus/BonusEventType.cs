namespace Torvane0.Gather;

/// <summary>The events in which certain skins raise the earnings.</summary>
public enum BonusEventType
{
    Gather = 0,
    Run = 1,
    AllOutWar = 2,
}

/// <summary>Finds the running event of a kind, and its bonuses.</summary>
public static class BonusEventTypeExtension
{
    /// <summary>The bonus group of the running event; null while none runs.</summary>
    public static int? CurrentGroupId(this BonusEventType type) => type switch
    {
        BonusEventType.Gather => GatherEntityExtension.Current?.bonus_group_id,
        BonusEventType.Run => MasterDatas.FirstUnlocked<RunEntity>()?.bonus_group_id,
        BonusEventType.AllOutWar =>
            MasterDatas.List<AttackDungeonEntity>().Find(war => war.IsLimited() && MasterDatas.IsUnlock(war))?.gather_bonus_group_id,
        _ => null,
    };

    public static List<GatherBonusEntity> RowsOf(int groupId) =>
        MasterDatas.List<GatherBonusEntity>().FindAll(bonus => bonus.group_id == groupId);

    /// <summary>The player's copies of the row's skin or, in an all-out war, of its unit.</summary>
    public static int OwnedCount(this BonusEventType type, GatherBonusEntity bonus) => type == BonusEventType.AllOutWar
        ? AttackPartyService.GetPlayerAttackBlue(bonus.skin_id)?.Exp + 1 ?? 0
        : SkinService.GetPlayerSkin(bonus.skin_id).OwnedCount();
}
