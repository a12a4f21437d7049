namespace Torvane0.Outgame;

/// <summary>The extra points that certain monsters earn in the limited all-out war.</summary>
internal static class AttackWarBonus
{
    /// <summary>Whether such a war is on, and the player may enter it.</summary>
    public static bool IsOpen => MasterDatas.List<AttackDungeonEntity>()
        .Exists(war => war.IsLimited() && war.gather_bonus_group_id > 0 && MasterDatas.IsUnlock(war) && !war.IsLocked());

    /// <summary>A row with the player's total, which opens the list of those monsters.</summary>
    public static GatherBonusAppeal Appeal()
    {
        var appeal = Node.Create(new GatherBonusAppeal(GachaBonusAppealType.Mini, isTotal: true))
            .Named("Bonus").Padded(Theme.Gap, 0).Tall(76);
        appeal.BonusEventType = BonusEventType.AllOutWar;
        appeal.OnTap = () => PopupGatherBonus.Show(BonusEventType.AllOutWar);
        return appeal;
    }
}
