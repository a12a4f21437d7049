using System.Text.RegularExpressions;

namespace Torvane0.Core;

public static partial class MWUtil
{
    public static partial class Time
    {
        /// <summary>
        /// Whether the application is at least version <paramref name="target"/>. A target that is no version asks for nothing.
        /// </summary>
        public static bool IsUnlockTargetAppVer(string? target, string? appVer = null)
        {
            if (string.IsNullOrEmpty(appVer))
            {
                appVer = CommonService.CurrentAppVersion;
            }

            if (string.IsNullOrEmpty(appVer))
            {
                return false;
            }

            return string.IsNullOrEmpty(target) || !VersionPattern().IsMatch(target) || ParseVer(appVer).CompareTo(ParseVer(target)) >= 0;
        }

        /// <summary>Missing parts are 0, further parts are ignored, and a part that is no integer is a format error.</summary>
        public static void ParseVer(string baseStr, out int major, out int minor, out int patch) =>
            (major, minor, patch) = ParseVer(baseStr);

        private static (int Major, int Minor, int Patch) ParseVer(string baseStr)
        {
            // Without allocating: unlock checks run every frame.
            var text = baseStr.AsSpan();
            var parts = text.Split('.');
            Span<int> numbers = stackalloc int[3];
            for (var i = 0; i < numbers.Length && parts.MoveNext(); i++)
            {
                numbers[i] = int.Parse(text[parts.Current]);
            }

            return (numbers[0], numbers[1], numbers[2]);
        }

        [GeneratedRegex("[0-9]..*[0-9]")]
        private static partial Regex VersionPattern();
    }
}
