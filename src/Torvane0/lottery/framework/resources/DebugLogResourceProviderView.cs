/*
 * Turns each report into one error line in the log, and also serves ResourceProvider while that
 * has no view.
 */
namespace Fenmoor.Shared.Resource.Provider;

/// <summary>Reports failed loads to the log.</summary>
public sealed class DebugLogResourceProviderView : IResourceProviderView
{
    public void ShowViewFailResourceLoad(string failedResourcePath) => Log.Error($"fail load resource, path -> {failedResourcePath}");

    public void ShowViewInvalidAccess() => Log.Error("fail access, view is null");
}
