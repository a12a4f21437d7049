namespace Torvane0.Playtest;

/// <summary>Reaches terms of the repeating calendar, whatever the day of the run.</summary>
internal static class CalendarCommands
{
    [ScriptCommand("clock-to-streak", "moves the wall clock on to noon of the first day of the next login streak")]
    private static void ClockToStreak(ScriptRun run)
    {
        var now = MWUtil.Time.GetNowDateTime();
        var starts = MasterDatas.List<LoginBonusEntity>().Where(bonus => bonus.IsContinuous).Select(bonus => bonus.StartDateTime);
        WallClock.Advance(starts.Where(start => start > now).Min().AddHours(12) - now);
    }
}
