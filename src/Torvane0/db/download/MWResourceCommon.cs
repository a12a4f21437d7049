namespace Torvane0.Database;

/// <summary>The state of the resource download.</summary>
public static partial class MWResourceCommon
{
    // TODO(content): whether the bundles are all there
    public static bool DownloadCompleted => false;
}
