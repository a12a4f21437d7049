using System.Diagnostics.CodeAnalysis;

namespace Torvane0.Database;

partial class MasterDatas
{
    private const int ShortestTimeOfDay = 7; // "H:mm:ss"

    /// <summary>The one validity rule: the row's term, minimum version and daily window are all open now.</summary>
    public static bool IsUnlock([NotNullWhen(true)] CommonUnlockEntity? entity) =>
        entity != null && IsUnlock(entity, MWUtil.Time.GetNowDateTime());

    public static bool IsUnlock(CommonUnlockEntity entity, DateTime now) =>
        MWUtil.Time.IsDuringTerm(entity.StartDateTime, entity.EndDateTime, now) && entity.IsVersionReached() && IsInWindow(entity, now);

    /// <summary>A map is also bounded above: it is playable up to and including its last version.</summary>
    public static bool IsUnlock([NotNullWhen(true)] MapEntity? map) =>
        IsUnlock((CommonUnlockEntity?)map)
        && (map.LastVersion == CommonService.CurrentAppVersion
            || !MWUtil.Time.IsUnlockTargetAppVer(map.LastVersion, CommonService.CurrentAppVersion));

    /// <summary>The first row of a table that is open now.</summary>
    public static T? FirstUnlocked<T>() where T : CommonUnlockEntity => List<T>().Find(IsUnlock);

    /// <summary>Whether a named feature switch is open.</summary>
    public static bool IsUnlock(string title) => GetUnlock(title) != null;

    public static UnlockEntity? GetUnlock(string title)
    {
        foreach (var row in List<UnlockEntity>())
        {
            if (row.Title == title && IsUnlock(row))
                return row;
        }

        return null;
    }

    public static bool IsUnlockDotMode() => IsUnlock("is_dot_mode");

    public static bool[] GetEnableContinuousRewards() =>
        [IsUnlock("enable_continuous_reward_1"), IsUnlock("enable_continuous_reward_2"), IsUnlock("enable_continuous_reward_3")];

    /// <summary>A window lies within one calendar day, so one that would cross midnight never opens.</summary>
    private static bool IsInWindow(CommonUnlockEntity entity, DateTime now)
    {
        if (entity is not { StartTime.Length: >= ShortestTimeOfDay, EndTime.Length: >= ShortestTimeOfDay })
            return true;
        var hasBegun = !CommonUnlockEntityExt.TryParseTimeOfDay(entity.StartTime, out var start) || start <= now.TimeOfDay;
        return hasBegun && CommonUnlockEntityExt.TryParseTimeOfDay(entity.EndTime, out var end) && now.TimeOfDay <= end;
    }
}
