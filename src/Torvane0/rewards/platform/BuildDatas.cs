namespace Torvane0.Core;

/// <summary>The application's store identifiers. It is not published for iOS, so those that a store would issue are empty.</summary>
public static class BuildDatas
{
    public const string IOS_BUNDLE_IDENTIFIER = "example.torvane.game";
    public const string IOS_PROVISIONING_PROFILE_ID = "";
    public const string ANDROID_BUNDLE_IDENTIFIER = "example.torvane.game";
    public const string APPLE_DEVELOPER_TEAM_ID = "";
}
