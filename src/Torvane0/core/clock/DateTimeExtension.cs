/*
 * Turns dates and time spans into texts and seconds, with "now" and the epoch taken from
 * MWUtil.Time. The remaining-time texts drop fractions instead of rounding them.
 */
namespace Torvane0.Core;

/// <summary>Date and remaining-time texts.</summary>
public static class DateTimeExtension
{
    private const int LongestMinSec = 59 * 60 + 59;

    public static long ToUnixTime(this DateTime date) => (long)MWUtil.Time.GetUnixTime(date);

    /// <summary>
    /// Nothing is rounded to two digits: 1234 ms gives 1.234. MWUtil.Time.GetUnixTime relies on
    /// this fraction.
    /// </summary>
    public static double TotalSecondsWithDot2(this TimeSpan timeSpan) => timeSpan.TotalMilliseconds / 1000;

    /// <summary>
    /// With a margin of 0, the exact moment of the date already counts as passed.
    /// </summary>
    public static bool HasPassed(this DateTime date) => MWUtil.Time.HasPassed(date, 0);

    /// <summary>"2024-03-05 07:08:09", which parses in <see cref="MWUtil.Time.DateFormat"/>.</summary>
    public static string ToDateString(this DateTime date) =>
        $"{date.Year}-{date.Month:00}-{date.Day:00} {date.Hour:00}:{date.Minute:00}:{date.Second:00}";

    public static string ToRemainTimeStringMinSecOnly(this TimeSpan remain) => remain.TotalSeconds.ToRemainTimeStringMinSecOnly();

    /// <summary>From "00:00" to "59:59".</summary>
    public static string ToRemainTimeStringMinSecOnly(this double second)
    {
        // Clamping keeps both parts at two digits: 125.9 gives 125 and "02:05", -3 gives "00:00",
        // and 4000 gives "59:59".
        var whole = Math.Clamp((int)second, 0, LongestMinSec);
        return $"{whole / 60:00}:{whole % 60:00}";
    }

    /// <summary>"05:07" or "30:15:09": the hours go on past a day.</summary>
    public static string ToRemainTimeStringWithColon(this TimeSpan remain, bool withSeconds = false)
    {
        // TotalHours carries the days along, where Hours would restart at 24: 1 day 6 hours 15
        // minutes gives "30:15".
        var text = $"{(int)remain.TotalHours:00}:{remain.Minutes:00}";
        return withSeconds ? $"{text}:{remain.Seconds:00}" : text;
    }

    /// <summary>"1日0時間5分", "2時間0分", "5分3秒" or "42秒".</summary>
    public static string ToRemainTimeString(this TimeSpan remain) => (remain < TimeSpan.Zero ? TimeSpan.Zero : remain) switch
    {
        { Days: > 0 } left => $"{left.Days}日{left.Hours}時間{left.Minutes}分",
        { Hours: > 0 } left => $"{left.Hours}時間{left.Minutes}分",
        { Minutes: > 0 } left => $"{left.Minutes}分{left.Seconds}秒",
        var left => $"{left.Seconds}秒",
    };
}
