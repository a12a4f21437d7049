/*
 * Indexes a Sunday-first table by the DayOfWeek number; a value outside 0 to 6 gives "".
 */
namespace Torvane0.Extension.DayOfWeekExtension;

/// <summary>Japanese weekday characters.</summary>
public static class DayOfWeekExt
{
    private static readonly string[] Names = ["日", "月", "火", "水", "木", "金", "土"];

    public static string Jp(this DayOfWeek dayOfWeek) => Names.Safe((int)dayOfWeek, "");
}
