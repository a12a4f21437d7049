namespace Torvane0.Database.Service;

/// <summary>The special events that run now.</summary>
public static class SpecialEventService
{
    private static List<SpecialEventEntity> Events => MasterDatas.List<SpecialEventEntity>();

    /// <summary>The first event of a type that is open, daily window included; else a blank row of that type.</summary>
    public static SpecialEventEntity GetNowEventInfo(SpecialEventType type) => FindOpen(type) ?? new(type);

    /// <summary>The events of a type whose term runs, even while their daily window is shut.</summary>
    public static List<SpecialEventEntity> GetNowEventList(SpecialEventType type) =>
        Events.FindAll(row => row.SpecialEventType == type && row.IsUnlockWithIgnoringRepeatTime());

    public static bool IsNow(SpecialEventType type) => FindOpen(type)?.id > 0;

    public static SpecialEventEntity GetEvent(int specialEventId) => Events.FindById(specialEventId) ?? new();

    public static bool IsIgnoreNormalMapNow() => Events.Exists(row => row.IsIgnoreNormalMap && MasterDatas.IsUnlock(row));

    /// <summary>What the blue-key treasure box holds during an event group.</summary>
    public static TreasureReward? GetEventReward(int specialEventGroupId) =>
        MasterDatas.List<SpecialEventDetailEntity>().Find(row => row.SpecialEventGroupId == specialEventGroupId) is { } detail
            ? new() { Type = detail.RewardType, Amount = detail.RewardValue, Title = MasterDatas.GetWord("pop_title_get_blue_key_skin") }
            : null;

    public static bool IsSpecialEventGroupNow(int specialEventGroupId)
    {
        if (specialEventGroupId < 1)
            return false;

        // A plain loop, here and below: matches ask every frame.
        foreach (var row in Events)
        {
            if (row.GroupId == specialEventGroupId && MasterDatas.IsUnlock(row))
                return true;
        }
        return false;
    }

    private static SpecialEventEntity? FindOpen(SpecialEventType type)
    {
        foreach (var row in Events)
        {
            if (row.SpecialEventType == type && MasterDatas.IsUnlock(row))
                return row;
        }
        return null;
    }
}
