namespace Fenmoor.Shared.Resource.Provider;

/// <summary>Where a <see cref="ResourceProvider"/> reports.</summary>
public interface IResourceProviderView
{
    void ShowViewFailResourceLoad(string failedResourcePath);

    void ShowViewInvalidAccess();
}
