namespace Torvane0.Database;

/// <summary>The term of a treasure tower event, from its first tower's start to its last tower's end.</summary>
public static class TreasureTowerGroupEntityExtension
{
    public static DateTime StartDateTime(this TreasureTowerGroupEntity group) =>
        MasterDatas.List<TreasureTowerEntity>().Get(group.tower_start_id).StartDateTime;

    public static DateTime EndDateTime(this TreasureTowerGroupEntity group) =>
        MasterDatas.List<TreasureTowerEntity>().Get(group.tower_end_id).EndDateTime;

    public static bool IsUnlock(this TreasureTowerGroupEntity group) =>
        MWUtil.Time.IsDuringTerm(group.StartDateTime(), group.EndDateTime());
}
