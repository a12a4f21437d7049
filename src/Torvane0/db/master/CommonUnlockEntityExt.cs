namespace Torvane0.Database;

/// <summary>Turns the terms of rows into concrete windows of time.</summary>
public static class CommonUnlockEntityExt
{
    private const int MaxWindowsPerRow = 401;

    /// <summary>A time of day ("H:mm:ss") on a date; the epoch when it does not parse.</summary>
    public static DateTime JoinTimeToDate(string time, DateTime date) =>
        TryParseTimeOfDay(time, out var timeOfDay) ? date.Date + timeOfDay : MWUtil.Time.UnixEpoch;

    public static DateTime StartTimeOfDate(this CommonUnlockEntity entity, DateTime date) => JoinTimeToDate(entity.StartTime, date);

    public static DateTime EndTimeOfDate(this CommonUnlockEntity entity, DateTime date) => JoinTimeToDate(entity.EndTime, date);

    public static bool IsTimeFilled(this CommonUnlockEntity entity) =>
        !string.IsNullOrEmpty(entity.StartTime) && !string.IsNullOrEmpty(entity.EndTime);

    /// <summary>Every daily window of the rows, earliest first. The first row without a window ends the list, unsorted.</summary>
    public static List<(DateTime Start, DateTime End)> UnlockedTimeTupleList(this IEnumerable<CommonUnlockEntity> entities)
    {
        var windows = new List<(DateTime Start, DateTime End)>();
        foreach (var entity in entities)
        {
            if (!entity.IsTimeFilled())
                return windows;

            var day = entity.StartDateTime;
            for (var count = 0; count < MaxWindowsPerRow && day <= entity.EndDateTime; count++, day = day.AddDays(1))
                windows.Add((entity.StartTimeOfDate(day), entity.EndTimeOfDate(day)));
        }

        windows.Sort((a, b) => a.Start.CompareTo(b.Start));
        return windows;
    }

    /// <summary>From the start of the first window to the end of the last.</summary>
    public static (DateTime Start, DateTime End) TermDateTupleFromTimeList(this IEnumerable<CommonUnlockEntity> entities) =>
        entities.UnlockedTimeTupleList() is { Count: > 0 } windows ? (windows[0].Start, windows[^1].End) : default;

    public static bool IsValid(this (DateTime Start, DateTime End) tuple) => tuple != default;

    /// <summary>The first window that has not ended.</summary>
    public static (DateTime Start, DateTime End) NextTermTuple(this IEnumerable<CommonUnlockEntity> entities) =>
        entities.UnlockedTimeTupleList().Find(window => !MWUtil.Time.HasPassed(window.End, 0));

    /// <summary>Today's window.</summary>
    public static (DateTime Start, DateTime End) NowTermTuple(this CommonUnlockEntity entity)
    {
        var now = MWUtil.Time.GetNowDateTime();
        return (entity.StartTimeOfDate(now), entity.EndTimeOfDate(now));
    }

    public static string TermString(this (DateTime Start, DateTime End) tuple, TimeFormatType timeFormatType) =>
        MWUtil.Time.ConvertDateToString(tuple.Start, tuple.End, timeFormatType);

    /// <summary>The term and version test without the daily window.</summary>
    public static bool IsUnlockWithIgnoringRepeatTime(this CommonUnlockEntity entity) =>
        MWUtil.Time.IsDuringTerm(entity.StartDate, entity.EndDate, MWUtil.Time.GetNowDateTime()) && entity.IsVersionReached();

    public static bool HasPastEndDate(this CommonUnlockEntity entity, int diffSeconds = 0) =>
        MWUtil.Time.HasPassed(entity.EndDate, diffSeconds);

    internal static bool IsVersionReached(this CommonUnlockEntity entity) =>
        MWUtil.Time.IsUnlockTargetAppVer(entity.Version, CommonService.CurrentAppVersion);

    internal static bool TryParseTimeOfDay(string time, out TimeSpan timeOfDay) =>
        TimeSpan.TryParseExact(time, @"h\:mm\:ss", null, out timeOfDay);
}
