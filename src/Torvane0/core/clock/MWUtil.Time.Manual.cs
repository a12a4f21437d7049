/*
 * Lets the debug menu shift the game clock by a stored number of seconds. GetRunningNow adds
 * ManualDiffTime only while IsManualDateTime is set, and both values are saved on change. Init
 * reads the flag back at once, but leaves the difference to the first read of ManualDiffTime.
 */
namespace Torvane0.Core;

public static partial class MWUtil
{
    public static partial class Time
    {
        public const string IsManualDateTimeKey = "isManualDateTime";
        public const string ManualDiffTimeKey = "manualDiffTime";
        public const string DebugMenuHeaderDateTimeFormat = "yyyy/MM/dd HH:mm:ss ddd";

        private static bool _isManualDateTime;
        private static bool _isInitializedManualDiffTime;
        private static double _manualDiffTime;

        /// <summary>Whether the debug menu has moved the clock. It lasts across runs.</summary>
        public static bool IsManualDateTime
        {
            get => _isManualDateTime;
            set
            {
                if (value == _isManualDateTime)
                {
                    return;
                }

                _isManualDateTime = value;
                EasySaveUtility.Save(IsManualDateTimeKey, value);
                if (!value)
                {
                    // Goes through the property, so that the stored difference and the held moment
                    // are reset too.
                    ManualDiffTime = 0;
                }
            }
        }

        public static double ManualDiffTime
        {
            get
            {
                if (!_isInitializedManualDiffTime)
                {
                    _manualDiffTime = EasySaveUtility.Load(ManualDiffTimeKey, 0L);
                    _isInitializedManualDiffTime = true;
                }

                return _manualDiffTime;
            }
            set
            {
                _manualDiffTime = value;
                _isInitializedManualDiffTime = true;
                // The saved value loses its fraction: 90.7 is used until the next load, which
                // gives 90.
                EasySaveUtility.Save(ManualDiffTimeKey, (long)value);
                // A hold that is open would keep GetNow at the moment before the change, so its
                // start moves to the new time.
                _heldAt = GetRunningNow();
            }
        }

        public static void Init()
        {
            _isInitializedManualDiffTime = false;
            _manualDiffTime = 0;
            _isManualDateTime = EasySaveUtility.Get(IsManualDateTimeKey, false);
        }

        /// <summary>Lets the clock run on from <paramref name="now"/>.</summary>
        public static void UpdateManualTime(DateTime now)
        {
            IsManualDateTime = true;
            // The flag must be set first, or the setter would take the held moment without the
            // difference. With the server-corrected clock at 10:00 and a target of 12:00, the
            // difference is 7200.
            ManualDiffTime = GetUnixTime(now) - GetAdjustedUnixTime(GetUnixTime(WallClock.Now));
        }

        public static string GetDateTimeString(DateTime now) => now.ToString(DebugMenuHeaderDateTimeFormat);

        public static string GetDebugMenuHeaderDateTimeString()
        {
            var now = GetDateTimeString(GetNowDateTime());
            return IsManualDateTime ? $"{now} (Manual)".SetColor(RichTextColor.Lime) : $"{now} (Server)";
        }
    }
}
