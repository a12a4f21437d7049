/*
 * Numbers the maps by their place in the sequence and cuts them into rows. The player's records
 * are looked up by run, that number and mode, not by map id, so reordering the maps would attach
 * existing records to other stages.
 */
namespace Torvane0.Database.Service;

/// <summary>Lays stages out as a course map, on which each opens when the one before it is cleared.</summary>
public static class RunMapRowDataExtension
{
    private const int StagesPerRow = 5;

    /// <summary>
    /// Twelve maps make rows of 5, 5 and 2.
    /// </summary>
    public static IEnumerable<RunMapRowData> ToRunMapRowDatas(this IEnumerable<RunMapEntity> maps, RunEntity run, RunSelectMode mode) =>
        maps.Select((map, i) => ToStage(map, i + 1, run, mode)).Chunk(StagesPerRow).Select(stages => new RunMapRowData(stages));

    private static RunMapData ToStage(RunMapEntity map, int index, RunEntity run, RunSelectMode mode)
    {
        var records = PlayerDatas.List<PlayerRunMapEntity>();
        var record = records.Get(run.id, index, (int)mode);
        // Stage 1 has no predecessor and is always open; stage 4 needs stage 3 cleared in the same
        // run and mode.
        var isOpen = index == 1 || records.Get(run.id, index - 1, (int)mode).HasCleard();
        return new RunMapData(
            index, RunGameService.GroupOf(map), map, mode,
            HasLocked: !isOpen, HasBadged: isOpen && !record.HasCleard(), HasCompleted: record.HasCompleted(), IsValid: true);
    }
}
