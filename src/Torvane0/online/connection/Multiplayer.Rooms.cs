namespace Torvane0.Online;

partial class Multiplayer
{
    /// <inheritdoc cref="RealtimeClient.JoinLobby"/>
    public static bool JoinLobby() => Client.JoinLobby();

    public static bool JoinRoom(string name) => Client.JoinRoom(name);

    /// <inheritdoc cref="RealtimeClient.CreateRoom"/>
    public static bool CreateRoom(string? name, RoomOptions? options = null, LobbyId? lobby = null) =>
        Client.CreateRoom(name, options, lobby);

    /// <inheritdoc cref="RealtimeClient.JoinOrCreateRoom"/>
    public static bool JoinOrCreateRoom(string name, RoomOptions? options = null, LobbyId? lobby = null, string? substitute = null) =>
        Client.JoinOrCreateRoom(name, options, lobby, substitute);

    /// <inheritdoc cref="RealtimeClient.JoinRandomRoom"/>
    public static bool JoinRandomRoom(string filter = "", LobbyId? lobby = null) => Client.JoinRandomRoom(filter, lobby);

    /// <inheritdoc cref="RealtimeClient.LeaveRoom"/>
    public static bool LeaveRoom() => Client.LeaveRoom();

    /// <inheritdoc cref="RealtimeClient.SetMasterClient"/>
    public static bool SetMasterClient(RoomPlayer player) => Client.SetMasterClient(player);

    /// <inheritdoc cref="RealtimeClient.RemovePlayer"/>
    public static bool RemovePlayer(RoomPlayer player) => Client.RemovePlayer(player);

    /// <summary>Makes a template on every client, late joiners too, as this player's own. Null unless in a room or offline.</summary>
    public static Node? Instantiate(string templatePath) => Create(templatePath, belongsToRoom: false);

    /// <summary>The same for an object that outlives its creator and is driven by whoever is master. Null on other clients.</summary>
    public static Node? InstantiateRoomObject(string templatePath) => Create(templatePath, belongsToRoom: true);

    /// <summary>Destroys an object on every client, if this one controls it. One that is not networked is simply destroyed.</summary>
    public static void Destroy(Node node)
    {
        if (node.GetComponent<NetworkView>()?.Shared is { } shared)
            Client.DestroyObject(shared);
        else
            node.Destroy();
    }

    /// <summary>Destroys every object of the room that was made from a template, if this client is master.</summary>
    public static void DestroyRoomObjects(string templatePath)
    {
        foreach (var shared in Client.Objects.Where(shared => shared.BelongsToRoom && shared.Path == templatePath).ToList())
            Client.DestroyObject(shared);
    }

    /// <summary>Whether a player has made anything of his own, as everybody does who has reached the match.</summary>
    public static bool HasObject(RoomPlayer player) =>
        Client.Objects.Any(shared => !shared.BelongsToRoom && shared.Controller == player);

    /// <summary>In the match's scene: goes on with the messages that were held back while it loaded.</summary>
    public static void ResumeDispatching()
    {
        foreach (var shared in Client.Objects.Where(shared => shared.Copy is null).ToList())
            NetworkView.Spawn(shared);
        IsDispatching = true;
    }

    private static Node? Create(string templatePath, bool belongsToRoom) =>
        NetworkView.FindTemplate(templatePath) is not null && Client.CreateObject(templatePath, belongsToRoom) is { } shared
            ? NetworkView.Spawn(shared)
            : null;
}
