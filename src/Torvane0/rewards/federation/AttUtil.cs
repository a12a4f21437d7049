namespace Torvane0.Core;

/// <summary>The identifiers of the sister application.</summary>
public static class AttUtil
{
    public static string GetBundleIdForAppFederation() => "example.torvane.sister";

    public static string GetGroupIdForAppFederation() => "group.example.torvane";
}
