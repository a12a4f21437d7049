namespace Torvane0.Online;

/// <summary>Ties a node to the room's object that it stands for. Networked creation puts it on the root before any hook runs.</summary>
public sealed partial class NetworkView : Component, IObjectCopy
{
    /// <summary>Another player must not be able to open a popup or a scene here by naming its template.</summary>
    private const string TemplateFolder = "Prefabs/Ingame/";

    /// <summary>Whether this client drives the object: its owner, or the master for a room's object.</summary>
    public bool IsMine => Shared?.IsMine ?? true;

    public bool IsMadeHere => Shared?.IsMadeHere ?? true;

    /// <summary>The player who drives the object.</summary>
    public RoomPlayer? Owner => Shared is null ? Multiplayer.LocalPlayer : Shared.Controller;

    internal RoomObject? Shared { get; private set; }

    private int _receivedCount;

    internal static Template? FindTemplate(string path)
    {
        var template = path.StartsWith(TemplateFolder, StringComparison.OrdinalIgnoreCase) ? Templates.Find(path) : null;
        if (template is null)
            Log.Error($"\"{path}\" is not a template under {TemplateFolder}, so it cannot be networked.");
        return template;
    }

    internal static Node? Spawn(RoomObject shared) => FindTemplate(shared.Path) is { } template
        ? (template with { Layout = () => Bind(template.Layout(), shared) }).Instantiate()
        : null;

    void IObjectCopy.OnStream(StateStream stream)
    {
        if (IsDestroying || (!stream.IsWriting && IsLostForDebug()))
            return;
        var components = Node.Components;
        for (int i = 0; i < components.Count; i++)
            (components[i] as INetworkStreamed)?.OnStream(stream);
    }

    void IObjectCopy.OnDestroyed() => Node.Destroy();

    private bool IsLostForDebug() =>
        DebugService.Photon.LossPerCountOnPhotonSerialize is > 1 and var period && ++_receivedCount % period != 0;

    private static Node Bind(Node root, RoomObject shared)
    {
        var view = root.GetOrAddComponent<NetworkView>();
        (view.Shared, shared.Copy) = (shared, view);
        return root;
    }
}
