namespace Torvane0.Outgame.Popup;

public enum PopupAttackSelectDungeonLevelResult
{
    Waiting,
    Cancel,
    Success,
    Failed,
}

/// <summary>One level of a dungeon, with its rewards and the player's record in it.</summary>
public readonly record struct AttackDungeonDetailData(
    AttackDungeonDetailEntity DungeonDetail,
    List<AttackDungeonDetailWinRewardEntity> WinRewards,
    PlayerAttackAllOutWarDetailEntity PlayerAllOutWarDetail)
{
    /// <summary>Each clear has its reward, and the last one repeats.</summary>
    public AttackDungeonDetailWinRewardEntity? NextReward =>
        WinRewards.ElementAtOrDefault(PlayerAllOutWarDetail.ClearCountTotal) ?? WinRewards.LastOrDefault();

    public static AttackDungeonDetailData Of(AttackDungeonDetailEntity level) => new(
        level,
        MasterDatas.List<AttackDungeonDetailWinRewardEntity>().FindAll(reward => reward.dungeon_detail_id == level.id),
        PlayerDatas.List<PlayerAttackAllOutWarDetailEntity>().Get(level.id));
}

/// <summary>A dungeon's levels and the one chosen. <paramref name="CanFlushUI"/> makes the reward flash.</summary>
public readonly record struct PopupAttackSelectDungeonLevelData(
    AttackDungeonEntity Dungeon,
    List<AttackDungeonDetailData> DungeonDetailDatas,
    int CurrentIndex,
    bool CanFlushUI,
    PlayerAttackDungeonEntity PlayerDungeon)
{
    /// <summary>An index outside the list stands for the last level.</summary>
    public int SelectedIndex => (uint)CurrentIndex < DungeonDetailDatas.Count ? CurrentIndex : DungeonDetailDatas.Count - 1;

    public AttackDungeonDetailData? Selected => DungeonDetailDatas is [_, ..] ? DungeonDetailDatas[SelectedIndex] : null;

    public int PlaysLeft => Math.Max(Dungeon.limit_count - PlayerDungeon.TodayClearCount, 0);
}
