namespace Torvane0.Utils.DeviceUtil;

/// <summary>What kind of screen the game is on.</summary>
public static class DeviceUtil
{
    /// <summary>Width to height of a 640 by 1136 phone.</summary>
    private const float PhoneAspect = 0.5633803f;

    public static bool IsTablet() => (float)Screen.Width / Screen.Height > PhoneAspect;
}
