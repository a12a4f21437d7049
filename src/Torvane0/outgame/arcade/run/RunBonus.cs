namespace Torvane0.Run;

/// <summary>The extra coins that a season gives for owning certain skins.</summary>
public static class RunBonus
{
    /// <summary>None when the season has no bonus group.</summary>
    public static List<GatherBonusEntity> Bonuses(this RunEntity run) =>
        MasterDatas.List<GatherBonusGroupEntity>().FindById(run.bonus_group_id) is { } group
            ? MasterDatas.List<GatherBonusEntity>().FindAll(bonus => bonus.group_id == group.id)
            : [];

    /// <summary>In percent.</summary>
    public static int OwnedRate(GatherBonusEntity bonus) => bonus.GetRate(SkinService.GetPlayerSkin(bonus.skin_id).OwnedCount());
}
