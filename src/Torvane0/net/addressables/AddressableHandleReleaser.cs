namespace Torvane0.Dispatchers;

/// <summary>Holds its node's one addressable asset until the node is destroyed or another takes its place.</summary>
public sealed class AddressableHandleReleaser : Component
{
    public AssetHandle? Handle { get; private set; }

    public string Address { get; private set; } = "";

    /// <summary>False when the owner is gone; the handle is then still the caller's to release.</summary>
    public static bool Register(Node? owner, AssetHandle handle, string address)
    {
        if (!owner.IsAlive)
        {
            Log.Warning($"owner is null: {address}");
            return false;
        }

        var releaser = owner.GetComponent<AddressableHandleReleaser>() ?? AddTo(owner);
        releaser.Handle?.Release();
        (releaser.Handle, releaser.Address) = (handle, address);
        return true;
    }

    // The lifetime also ends for a node that was never active, which gets no destruction hook.
    private static AddressableHandleReleaser AddTo(Node owner)
    {
        var releaser = owner.AddComponent<AddressableHandleReleaser>();
        owner.Lifetime.Register(() => releaser.Handle?.Release());
        return releaser;
    }
}
