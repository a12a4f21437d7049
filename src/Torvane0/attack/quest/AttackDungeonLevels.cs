namespace Torvane0.Outgame;

/// <summary>How a dungeon's levels, waves and rewards belong together.</summary>
public static class AttackDungeonLevels
{
    public static bool IsAllOutWar(this AttackDungeonEntity dungeon) =>
        dungeon.DungeonType().ToAttackBossTimeType() == AttackBossTimeType.AllOutWar;

    public static bool IsLimited(this AttackDungeonEntity dungeon) =>
        dungeon.DungeonType() == AttackQuestListCellType.AttackQuestListCellType_LimitedAllOutWar;

    public static bool IsLocked(this AttackDungeonEntity dungeon) => dungeon.UnlockType().CanShowLockMask(dungeon.unlock_stage);

    public static string BannerPath(this AttackDungeonEntity dungeon) =>
        $"Textures/Attack/Dungeon/Thumbnail/Dungeon{dungeon.banner_id:000}";

    /// <summary>Whether the player can still go in today. The count of an earlier day stands until the list is next opened.</summary>
    public static bool HasPlaysLeft(this AttackDungeonEntity dungeon, PlayerAttackDungeonEntity mine) => dungeon.IsLimited()
        ? dungeon.Levels().Exists(level => level.need_ticket <= mine.TicketCount)
        : mine.TodayClearCount < dungeon.limit_count || !MWUtil.Time.IsToday15H(mine.LastClearedAt);

    public static List<AttackDungeonDetailEntity> Levels(this AttackDungeonEntity dungeon) =>
        MasterDatas.List<AttackDungeonDetailEntity>().FindAll(level => level.dungeon_id == dungeon.id);

    /// <summary>The level whose wave the party stands in; the main dungeon has none.</summary>
    public static AttackDungeonDetailEntity? CurrentLevel(this PlayerAttackDungeonEntity mine)
    {
        if (mine.DungeonId <= AttackDungeonEntity.MainId)
            return null;

        var stage = MasterDatas.List<AttackWaveEntity>().Get(mine.WaveId).stage_id;
        return MasterDatas.List<AttackDungeonDetailEntity>().Find(level => level.dungeon_id == mine.DungeonId && level.level == stage);
    }

    public static AttackWaveEntity? StartWave(this AttackDungeonDetailEntity level) =>
        MasterDatas.List<AttackWaveEntity>().Find(wave => wave.dungeon_id == level.dungeon_id && wave.stage_id == level.level);

    /// <summary>The damage rewards of a level; those that the boss's health has already fallen past count as taken.</summary>
    public static AttackAllOutWarProgressViewRewardCellData[] RewardMarks(
        this AttackDungeonDetailEntity level, BigInteger maxHp, BigInteger hp) =>
    [
        .. MasterDatas.List<AttackAllOutWarProgressRewardEntity>().Where(row => row.dungeon_detail_id == level.id).Select(row =>
            new AttackAllOutWarProgressViewRewardCellData
            {
                State = CalcAttackAllOutWarProgressViewRewardCellState(maxHp, hp, row.hp_remain_rate),
                RewardTypeInt = row.reward_type_int,
                RewardParam = row.reward_params.IntArray().Safe(0),
                ProgressRate = row.hp_remain_rate,
            }),
    ];

    private static AttackAllOutWarProgressViewRewardCellState CalcAttackAllOutWarProgressViewRewardCellState(
        BigInteger maxValue, BigInteger currentValue, int targetRate) => maxValue > 0 && currentValue * 100 / maxValue < targetRate
        ? AttackAllOutWarProgressViewRewardCellState.OldGet
        : AttackAllOutWarProgressViewRewardCellState.Open;
}
