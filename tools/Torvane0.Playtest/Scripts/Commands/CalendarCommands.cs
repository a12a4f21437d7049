/*
 * Moves the wall clock forward, never back, until the master data or the gacha service has the
 * wanted term.
 */
namespace Torvane0.Playtest;

/// <summary>Reaches terms of the repeating calendar, whatever the day of the run.</summary>
internal static class CalendarCommands
{
    [ScriptCommand("clock-to-streak", "moves the wall clock on to noon of the first day of the next login streak")]
    private static void ClockToStreak(ScriptRun run)
    {
        var now = MWUtil.Time.GetNowDateTime();
        var starts = MasterDatas.List<LoginBonusEntity>().Where(bonus => bonus.IsContinuous).Select(bonus => bonus.StartDateTime);
        // From the 5th at 18:00, with the next start on the 8th at 00:00, this advances 2 days and
        // 18 hours.
        WallClock.Advance(starts.Where(start => start > now).Min().AddHours(12) - now);
    }

    [ScriptCommand("clock-to-machine", "moves the wall clock on by days until a gacha machine is there: clock-to-machine \"引き放題ガチャ\"")]
    private static void ClockToMachine(ScriptRun run, string title)
    {
        const int CalendarDays = 13 * 7;
        // The present day is checked first, so the clock may not move at all. After 91 single days
        // without a match the script fails.
        for (int days = 0; !GachaService.GetCurrentGachaTerms().Exists(term => term.Title == title); days++)
            WallClock.Advance(days < CalendarDays ? TimeSpan.FromDays(1) : throw new ScriptException("that is not in the calendar"));
    }
}
