using System.Globalization;

namespace Torvane0.Core;

public static partial class MWUtil
{
    public static partial class Time
    {
        /// <summary>Both ends belong to the term.</summary>
        public static bool IsDuringTerm(DateTime start, DateTime end, DateTime now) => start <= now && now <= end;

        public static bool IsDuringTerm(DateTime start, DateTime end) => IsDuringTerm(start, end, GetNowDateTime());

        /// <summary>An empty text leaves that end open. A bad start counts as begun, a bad end as ended.</summary>
        public static bool IsDuringTerm(string? startDateString, string? endDateString, DateTime now)
        {
            var hasBegun = !TryParse(startDateString, out var start) || start <= now;
            return hasBegun && (string.IsNullOrEmpty(endDateString) || (TryParse(endDateString, out var end) && now <= end));
        }

        public static bool IsDuringTerm(string? startDate, string? endDate) => IsDuringTerm(startDate, endDate, GetNowDateTime());

        /// <summary>Whether the end is past, or at most <paramref name="diffSeconds"/> ahead.</summary>
        public static bool HasPassed(DateTime endDate, double diffSeconds = 0) => (endDate - GetNowDateTime()).TotalSeconds <= diffSeconds;

        /// <summary>Whether an end is past by the running clock, even if a hold still stands before it.</summary>
        public static bool HasPassedMeanwhile(DateTime endDate) => endDate < GetDateTime(GetRunningNow());

        /// <summary>An empty end never passes; one that does not parse has passed.</summary>
        public static bool HasPassed(string? endDateString, double diffSeconds = 0) =>
            !string.IsNullOrEmpty(endDateString) && (!TryParse(endDateString, out var end) || HasPassed(end, diffSeconds));

        /// <summary>True at most once per interval: a true answer stamps the preference <paramref name="key"/>.</summary>
        public static bool IsCompletedInterval(string key, float displayInterval)
        {
            var last = long.TryParse(Preferences.GetString(key, ""), out var stamp) ? stamp : 0;
            var now = GetRunningNow();
            if (now - last >= 0 && now - last < displayInterval)
            {
                return false;
            }

            Preferences.SetString(key, $"{(long)now}");
            Preferences.Save();
            return true;
        }

        /// <summary>A period such as "2024 03/05 10:00 〜 03/20 23:59".</summary>
        public static string ConvertDateToString(DateTime startDateTime, DateTime endDateTime, TimeFormatType timeFormatType)
        {
            var type = timeFormatType;
            var pattern = type.MonthDay() + type.Space() + type.HourMinute() + type.Second();
            var start = startDateTime.ToString(type.Item1Year() + pattern);
            var end = endDateTime.ToString(type.Item2Year(startDateTime, endDateTime) + pattern);
            return $"{start} 〜 {end}";
        }

        /// <summary>Empty when either end is open.</summary>
        public static string ConvertDateToString(string? startDate, string? endDate, TimeFormatType formatType) =>
            string.IsNullOrEmpty(startDate) || string.IsNullOrEmpty(endDate)
                ? ""
                : ConvertDateToString(Parse(startDate), Parse(endDate), formatType);

        private static DateTime Parse(string dateString) => DateTime.ParseExact(dateString, DateFormat, CultureInfo.InvariantCulture);
    }
}
