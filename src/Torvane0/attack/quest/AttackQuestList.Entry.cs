/*
 * Takes the player from a tapped dungeon cell to the fight. The popup offers the dungeon's levels,
 * and only a successful choice goes on to Enter, which records the entry in the player's rows and
 * then fires the events that reload the data, the spawner and the screen.
 */
namespace Torvane0.Outgame;

partial class AttackQuestList
{
    private static async Task ShowPopupAttackSelectDungeonLevelAsync(AttackQuestListCellData cellData, CancellationToken cancellation)
    {
        if (cellData.Dungeon is not { } dungeon)
        {
            Log.Error("開放中のダンジョンマスタがありません");
            return;
        }

        // The fight counts for the day on which its price is shown.
        using var clockHold = MWUtil.Time.Hold();
        // Clears the counts of earlier days before the popup is given the player's row.
        ResetDailyCounts();
        var mine = PlayerDatas.GetOrAdd<PlayerAttackDungeonEntity>(dungeon.id);
        var levels = dungeon.Levels().ConvertAll(AttackDungeonDetailData.Of);
        // The index refers to the levels list passed in here, and is read only on success.
        var (result, index) =
            await PopupAttackSelectDungeonLevel.ShowAsync(new(dungeon, levels, mine.MaxCleardLv, CanFlushUI: false, mine), cancellation);
        if (result == PopupAttackSelectDungeonLevelResult.Success)
            Enter(dungeon, levels[index].DungeonDetail, mine);
    }

    private static void Enter(AttackDungeonEntity dungeon, AttackDungeonDetailEntity level, PlayerAttackDungeonEntity mine)
    {
        // Checked before anything is written, so a level without waves costs no ticket and leaves
        // the current dungeon as it was.
        if (level.StartWave() is not { } wave)
        {
            Log.Error($"開始ウェーブが取得できませんでした dungeonId:{dungeon.id} level:{level.level}");
            return;
        }

        var flags = AttackFlagService.I.Data;
        // ReloadRows picks the dungeon row by this id, so it must be set before the reload event
        // below.
        flags.Value = flags.Value with { CurrentDungeonId = dungeon.id };
        mine.WaveId = mine.MaxWaveId = wave.id;
        // Stamped on entry, which makes the row count as today's, so ResetDailyCounts leaves it
        // alone until the next game day.
        mine.LastClearedAt = (long)MWUtil.Time.GetNow();
        if (dungeon.IsAllOutWar())
        {
            PlayerDatas.GetOrAdd<PlayerAttackAllOutWarDetailEntity>(level.id).CurrentTurnChallengeCount++;
            mine.TicketCount -= level.need_ticket;
        }

        // The order matters: the rows are published first, so that the spawner and the home screen
        // start with the new dungeon.
        GlobalEventDispatcher.Invoke(DispatchEventType.ReloadPlayerAttackDatas);
        GlobalEventDispatcher.Invoke(DispatchEventType.ReloadAttackSpawner);
        GlobalEventDispatcher.Invoke(DispatchEventType.TransitionTo, OutgameScreenType.AttackHome);
        PlayerDatas.AddChallengeProgress(TaskChallenge.GoAttackDungeon, dungeon.id, 1);
        PlayerDatas.AddChallengeProgress(TaskChallenge.GoAttackDungeonDetail, level.id, 1);
        AnaLogType.GoAttackDungeonDetail.LogEvent(level.id);
    }
}
