namespace Torvane0.Common.Enum;

/// <summary>Which parts a period text shows.</summary>
public enum TimeFormatType
{
    Full,
    YearMonthDay,
    HourMinute,
    YearMonthDayHourMinute,
}

/// <summary>The pieces of a period text's date pattern.</summary>
public static class TimeFormatTypeExtension
{
    public static string Convert(this TimeFormatType type, DateTime startDateTime, DateTime endDateTime) =>
        MWUtil.Time.ConvertDateToString(startDateTime, endDateTime, type);

    public static string Item1Year(this TimeFormatType type) => type == TimeFormatType.HourMinute ? "" : "yyyy ";

    /// <summary>The end repeats the year only when it differs from the start's.</summary>
    public static string Item2Year(this TimeFormatType type, DateTime startDateTime, DateTime endDateTime) =>
        startDateTime.Year == endDateTime.Year ? "" : type.Item1Year();

    public static string MonthDay(this TimeFormatType type) => type == TimeFormatType.HourMinute ? "" : "MM/dd";

    public static string Space(this TimeFormatType type) => type is TimeFormatType.Full or TimeFormatType.YearMonthDayHourMinute ? " " : "";

    public static string HourMinute(this TimeFormatType type) => type == TimeFormatType.YearMonthDay ? "" : "HH:mm";

    public static string Second(this TimeFormatType type) => type == TimeFormatType.Full ? ":ss" : "";
}
