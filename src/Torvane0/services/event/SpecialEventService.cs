namespace Torvane0.Database.Service;

/// <summary>The special events that run now.</summary>
public static partial class SpecialEventService
{
    public static bool IsSpecialEventGroupNow(int groupId)
    {
        foreach (var row in MasterDatas.List<SpecialEventEntity>())
        {
            if (groupId > 0 && row.GroupId == groupId && MasterDatas.IsUnlock(row))
                return true;
        }

        return false;
    }

    // TODO(services): whether an event of the type runs
    public static bool IsNow(SpecialEventType type) => false;

    // TODO(services): whether an open event suspends the normal maps
    public static bool IsIgnoreNormalMapNow() => false;
}
