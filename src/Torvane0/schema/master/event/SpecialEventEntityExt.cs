namespace Torvane0.Database;

/// <summary>Queries over the running special events of one kind.</summary>
public static class SpecialEventEntityExt
{
    /// <summary>The id of the first row of each distinct parameter; a single 0 when no event runs.</summary>
    public static List<int> EventIds(this List<SpecialEventEntity> events) =>
        events.Count == 0 ? [0] : [.. events.DistinctBy(row => row.ParamId).Select(row => row.id)];

    public static int EventId(this List<SpecialEventEntity> events) => events.FirstOrDefault()?.id ?? 0;

    public static int ParamId(this List<SpecialEventEntity> events) => events.FirstOrDefault()?.ParamId ?? 0;

    public static int RewardGroupId(this List<SpecialEventEntity> events) =>
        events.Count == 0 ? 0 : MasterDatas.List<RaceDetailEntity>().Get(events.ParamId()).reward_group_id;
}
