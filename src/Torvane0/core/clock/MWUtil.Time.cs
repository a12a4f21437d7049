using System.Globalization;

namespace Torvane0.Core;

public static partial class MWUtil
{
    /// <summary>
    /// The game clock: the device's wall clock, corrected by the server. Its "unix time" counts seconds of <em>local</em> time, and it
    /// knows two days: the calendar day, and the game day that changes at 15:00.
    /// </summary>
    public static partial class Time
    {
        /// <summary>The format of every date in master and player data.</summary>
        public const string DateFormat = "yyyy-M-d H:mm:ss";

        public const int OneDaySeconds = 86400;

        /// <summary>The time-out of long requests: bundle downloads and account transfer.</summary>
        public const int TimeOutSeconds = 900;

        private const int GameDayStartHour = 15;

        public static readonly DateTime UnixEpoch = new(1970, 1, 1);

        private static int _holds;
        private static int _exceptions;
        private static double _heldAt;

        /// <summary>For terms, days and stamps. While a match, a game or a video runs it gives the moment at which that began.</summary>
        public static double GetNow() =>
            _holds > 0 && _exceptions == 0 ? Math.Min(_heldAt, GetRunningNow()) : GetRunningNow();

        /// <summary>The game clock that no <see cref="Hold"/> stops, for countdowns and other real spans.</summary>
        public static double GetRunningNow() =>
            GetAdjustedUnixTime(GetUnixTime(WallClock.Now)) + (IsManualDateTime ? ManualDiffTime : 0);

        public static DateTime GetNowDateTime() => GetDateTime(GetNow());

        /// <summary>Stops <see cref="GetNow"/> until disposed of. A hold within another keeps the earlier moment.</summary>
        public static IDisposable Hold()
        {
            if (_holds++ == 0)
            {
                _heldAt = GetRunningNow();
            }

            return Disposable.Create(static () => _holds--);
        }

        /// <summary>Lets <see cref="GetNow"/> run in spite of any hold until disposed of, which must be within the same step.</summary>
        public static IDisposable ExceptFromHold()
        {
            _exceptions++;
            return Disposable.Create(static () => _exceptions--);
        }

        /// <summary>
        /// Seconds of UTC by the server's clock: the same number on every client, whatever its zone, and no hour is ever skipped or
        /// repeated, also when the device's clock is set. Times in a room and the durations within a match are taken from it.
        /// </summary>
        public static double GetUtcNow() => GetUnixTime(NTPClient.UtcNow);

        public static DateTime GetUtcNowDateTime() => GetDateTime(GetUtcNow());

        public static double GetAdjustedUnixTime(double now) => now + NTPClient.DiffTimeFromServer;

        public static double GetUnixTime(DateTime dateTime) => (dateTime - UnixEpoch).TotalSecondsWithDot2();

        public static DateTime GetDateTime(double unixTime) => UnixEpoch.AddSeconds(unixTime);

        /// <summary>Now for an empty text, the epoch for one that does not parse.</summary>
        public static DateTime GetDateTime(string? source) =>
            string.IsNullOrEmpty(source) ? GetNowDateTime() : GetDateTime(ConvertStringToDate(source));

        /// <summary>The unix time of a <see cref="DateFormat"/> text, or 0.</summary>
        public static double ConvertStringToDate(string? dateString) => TryParse(dateString, out var date) ? GetUnixTime(date) : 0;

        public static bool TryParse(string? dateString, out DateTime date) =>
            DateTime.TryParseExact(dateString, DateFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out date);

        /// <summary>Calendar days since the epoch.</summary>
        public static int GetNowDay() => (GetNowDateTime() - UnixEpoch).Days;

        /// <summary>The unix time of the next full <paramref name="targetHour"/>; on the hour itself, tomorrow's.</summary>
        public static double GetNextSwitchTimeDaily(int targetHour = GameDayStartHour)
        {
            var now = GetNowDateTime();
            return GetUnixTime(now.Date.AddDays(now.Hour < targetHour ? 0 : 1).AddHours(targetHour));
        }

        public static bool IsToday(double targetSeconds) => targetSeconds > 0 && GetDateTime(targetSeconds).Date == GetNowDateTime().Date;

        /// <summary>Whether a stamp lies strictly inside the current game day.</summary>
        public static bool IsToday15H(double targetSeconds)
        {
            if (targetSeconds < 1)
            {
                return false;
            }

            var end = GetNext15H();
            var target = GetDateTime(targetSeconds);
            return end.AddDays(-1) < target && target < end;
        }

        /// <summary>The end of the game day of <paramref name="now"/>, by default of the current one.</summary>
        public static DateTime GetNext15H(DateTime now = default)
        {
            if (now == default)
            {
                now = GetNowDateTime();
            }

            var boundary = now.Date.AddHours(GameDayStartHour);
            return now <= boundary ? boundary : boundary.AddDays(1);
        }

        /// <summary>
        /// Whether the time of a daily reset has come. One that lies more than a day or so ahead was stored while the clock was wrong.
        /// </summary>
        public static bool IsDailyResetDue(long resetAt) => resetAt - GetNow() is <= 0 or > 2 * OneDaySeconds;

        /// <summary>Seconds left of an interval; negative once it is over, or if it began in the future, while the clock was wrong.</summary>
        public static double GetRemainTime(double interval, double lastActedTimeAt) =>
            lastActedTimeAt - GetRunningNow() is <= 0 and var begun ? interval + begun : -1;
    }
}
