namespace Torvane0.AddressablesExtension;

/// <summary>Loads an asset by address and keeps it as long as its owner lives. An owner holds one asset at a time.</summary>
public static class AddressableAssetsExtension
{
    private const string ErrorPrefix = "AddressableLoadError: ";

    /// <summary>Set once the loader knows the content server; until then every load waits.</summary>
    public static bool HasInited { get; set; }

    /// <summary>Waits until the owner is shown. Null, and logged, when the asset cannot be had; cancelled with the owner.</summary>
    public static async Task<T?> LoadAsync<T>(this Node owner, string? address) where T : class
    {
        if (string.IsNullOrEmpty(address))
        {
            Log.Error(ErrorPrefix + "address is null");
            return null;
        }

        var lifetime = owner.Lifetime;
        while (!HasInited || (owner.IsAlive && !owner.ActiveInHierarchy))
            await Wait.NextFrame(lifetime);
        if (!owner.IsAlive)
            return GiveUp<T>($"owner is null - {address}");

        if (!await DownloadAsync(address))
            return null;
        if (!owner.IsAlive)
            return GiveUp<T>($"the dependency download completed after the cancellation - {address}");

        await Wait.NextFrame(lifetime);
        return await BindAsync<T>(owner, address);
    }

    /// <summary>Whether there is an asset at the address. It releases what the owner holds, and throws when the lookup fails.</summary>
    public static async Task<bool> Exists(this Node owner, string pathToAsset) =>
        AddressableHandleReleaser.Register(owner, new AssetHandle(), pathToAsset) && await Addressables.ExistsAsync(pathToAsset);

    private static async Task<bool> DownloadAsync(string address)
    {
        try
        {
            await Addressables.DownloadDependenciesAsync(address);
            return true;
        }
        catch (Exception error)
        {
            Log.Error($"{ErrorPrefix}Dependency download of {address} - {error.Message}");
            return false;
        }
    }

    private static async Task<T?> BindAsync<T>(Node owner, string address) where T : class
    {
        try
        {
            var (asset, handle) = await Addressables.LoadAsync<T>(address);
            if (AddressableHandleReleaser.Register(owner, handle, address))
                return asset;

            handle.Release();
            return GiveUp<T>($"the asset load completed after the cancellation - {address}");
        }
        catch (Exception error)
        {
            Log.Error($"{ErrorPrefix}Load Error - {error.Message}");
            return null;
        }
    }

    private static T? GiveUp<T>(string reason) where T : class
    {
        Log.Warning(ErrorPrefix + reason);
        return null;
    }
}
