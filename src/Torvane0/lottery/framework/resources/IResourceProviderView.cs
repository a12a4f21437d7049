namespace Fenmoor.Shared.Resource.Provider;

/// <summary>Where a <see cref="ResourceProvider"/> reports.</summary>
public interface IResourceProviderView
{
    void ShowViewFailResourceLoad(string failedResourcePath);

    void ShowViewInvalidAccess();
}

public sealed class DebugLogResourceProviderView : IResourceProviderView
{
    public void ShowViewFailResourceLoad(string failedResourcePath) => Log.Error($"fail load resource, path -> {failedResourcePath}");

    public void ShowViewInvalidAccess() => Log.Error("fail access, view is null");
}
