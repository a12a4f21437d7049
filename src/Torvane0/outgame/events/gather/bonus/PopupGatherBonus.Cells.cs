/*
 * Turns bonus rows into card data and finds the event they belong to. Init first asks CurrentEvent
 * for the period, title and group, then maps the group's rows with Unit in an all-out war and with
 * Skin otherwise. Both build their gauge through Progress.
 */
namespace Torvane0.Gather.Popup;

partial class PopupGatherBonus
{
    /// <summary>
    /// Here the row's skin_id is the id of a unit, and the picture is found through that unit's own
    /// skin_blue_id.
    /// </summary>
    private static GatherBonusCellData Unit(GatherBonusEntity row)
    {
        var unit = MasterDatas.List<AttackBlueEntity>().Get(row.skin_id);
        var owned = BonusEventType.AllOutWar.OwnedCount(row);
        var canLevelUp = AttackPartyService.I.CurrentAttackBlueDTOList.Any(dto => dto.AttackBlueEntity?.id == unit.id && dto.CanLevelUp);
        return new(
            row.skin_id, unit.id, SkinService.ThumbnailPath(new SkinEntity(MasterDatas.List<BlueEntity>().Get(unit.skin_blue_id))),
            IsDisabled: owned == 0, row.GetRate(owned), Progress(canLevelUp ? SkinGaugeState.Maxed : SkinGaugeState.ToMax, owned, row));
    }

    /// <summary>
    /// The gauge's goal is the last entry of owned_counts: with 1, 3 and 5, a player with two
    /// copies stands at 2 of 5. An empty list would throw.
    /// </summary>
    private static SkinGaugeData Progress(SkinGaugeState state, int owned, GatherBonusEntity row) =>
        new(state, owned, row.owned_counts.IntArray()[^1]);

    private GatherBonusCellData Skin(GatherBonusEntity row)
    {
        var playerSkin = SkinService.GetPlayerSkin(row.skin_id);
        var (shownId, owned) = (SkinService.GetSkinIdInUseWithPlayerSkin(playerSkin), playerSkin.OwnedCount());
        var shown = SkinService.GetSkin(shownId);
        // A run measures the gauge by the skin in use, other events by its original skin. The
        // picture shows the skin in use either way.
        var gauged = BonusEventType == BonusEventType.Run ? shown : SkinService.GetOriginalSkin(shownId);
        var state = SkinGaugeStateExtension.Get(gauged, playerSkin);
        return new(
            shownId, AttackBlueId: 0, SkinService.ThumbnailPath(shown), IsDisabled: row.GetRate(owned) < 1,
            row.GetRate(owned, canGetMinimum: true), Progress(state, owned, row));
    }

    /// <summary>
    /// Null means that no such event is open. A war counts only with a bonus group above 0, and a
    /// value outside the enum throws.
    /// </summary>
    private (CommonUnlockEntity Term, string Title, int GroupId)? CurrentEvent() => BonusEventType switch
    {
        BonusEventType.Gather => GatherEntityExtension.Current is { } gather ? (gather, gather.title, gather.bonus_group_id) : null,
        BonusEventType.Run => MasterDatas.FirstUnlocked<RunEntity>() is { } run ? (run, "ヴォルゲラン", run.bonus_group_id) : null,
        BonusEventType.AllOutWar =>
            MasterDatas.List<AttackDungeonEntity>().Find(row => row.gather_bonus_group_id > 0 && MasterDatas.IsUnlock(row)) is { } war
                ? (war, war.title, war.gather_bonus_group_id)
                : null,
        _ => throw new ArgumentOutOfRangeException(nameof(BonusEventType), BonusEventType, null),
    };
}
