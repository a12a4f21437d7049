namespace Torvane0.Database;

/// <summary>The values of the version row that apply to this platform.</summary>
public static class VersionEntityExtension
{
    public static string MinVersion(this VersionEntity versionEntity) => versionEntity.MinVersionAndroid;

    public static string ForceUpdateLink(this VersionEntity versionEntity) => versionEntity.ForceUpdateLinkAndroid;
}
