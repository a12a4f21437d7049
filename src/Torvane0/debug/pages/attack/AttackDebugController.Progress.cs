/*
 * Edits the player's progress in missions and dungeons. Missions are rebuilt from nothing by
 * SkipToMission, while dungeon rows are changed one at a time and written back with Store.
 */
namespace Torvane0.Debugging;

partial class AttackDebugController
{
    private const int FinishedProgress = 10000;

    private static void SetCategoryMission(MWDebugMenuList menu)
    {
        // With 0 the loop does not run, so what remains is the wipe, the new current mission and
        // the save.
        menu.AddItem("全削除", () => SkipToMission(0));
        menu.AddInputItem("指定idまで進める", 0, SkipToMission);
    }

    /// <summary>
    /// Finishes the ids below the given one: 3 completes 0, 1 and 2. The last master id caps the
    /// loop, so 500 with a last id of 40 stops after 40. DefaultIfEmpty keeps Max from throwing on
    /// an empty table.
    /// </summary>
    private static void SkipToMission(int id)
    {
        Wipe<PlayerAttackMissionEntity>();
        var lastId = MasterDatas.List<AttackMissionEntity>().Select(mission => mission.id).DefaultIfEmpty().Max();
        for (var done = 0; done < id && done <= lastId; done++)
        {
            var row = PlayerDatas.GetOrAdd<PlayerAttackMissionEntity>(done);
            (row.Progress, row.ReceivedAt) = (FinishedProgress, NowSeconds);
        }
        // Worked out after the rows are in place, since it depends on which missions are done.
        AttackMissionService.I.PlayerAttackMissionEntity.Value = PlayerDatas.GetNextAttackMission();
        Save<PlayerAttackMissionEntity>();
    }

    private static void SetCategoryDungeon(MWDebugMenuList menu) => menu.AddCategoryItem("チケット", page =>
    {
        foreach (var dungeon in Unlocked<AttackDungeonEntity>().Where(dungeon => dungeon.IsLimited()))
        {
            var record = RowOf<PlayerAttackDungeonEntity>(dungeon.id);
            page.AddField(dungeon.title, () => record.TicketCount, () => Store(record));
        }
    });

    private static void ListWaves(MWDebugMenuList menu, AttackDungeonEntity dungeon)
    {
        var record = RowOf<PlayerAttackDungeonEntity>(dungeon.id);
        menu.AddInputItem("現在waveID", record.WaveId, wave =>
        {
            // Waves start at 1, so 0 or a negative input becomes 1.
            record.WaveId = Math.Max(wave, 1);
            Store(record);
            // Sent after the store, so that listeners reload the new wave and not the old one.
            GlobalEventDispatcher.Invoke(DispatchEventType.ReloadPlayerAttackDatas);
            GlobalEventDispatcher.Invoke(DispatchEventType.ReloadAttackSpawner);
        });
        menu.AddInputItem("過去最高waveID", record.MaxWaveId, wave =>
        {
            record.MaxWaveId = Math.Max(wave, 1);
            Store(record);
        });
    }
}
