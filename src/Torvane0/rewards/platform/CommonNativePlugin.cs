namespace Torvane0.Core;

/// <summary>Asks the device about other applications, and shares values with the sister application.</summary>
public static class CommonNativePlugin
{
    public static bool IsInstalledApp(string appKey) => CheckInstalledPackage(appKey);

    public static bool IsInstalledAppByBundleId(string bundleId) => CheckInstalledPackage(bundleId);

    public static bool CheckInstalledPackage(string packageName) => !string.IsNullOrEmpty(packageName)
        && (packageName == BuildDatas.ANDROID_BUNDLE_IDENTIFIER || Device.OtherApps.InstalledPackages.Contains(packageName));

    /// <param name="auth">The application that stores the value. A desktop has one store for all of them.</param>
    public static string GetGroupUserDefaultString(string groupId, string auth, string key)
    {
        Debug.Log($"GetGroupUserDefaultString groupId = {groupId}, key = {key}");
        return Device.OtherApps.GetSharedValue(groupId, key);
    }

    public static void SetGroupUserDefaultString(string groupId, string key, string value)
    {
        Debug.Log($"SetGroupUserDefaultString groupId = {groupId}, key = {key}, value = {value}");
        Device.OtherApps.SetSharedValue(groupId, key, value);
    }
}
