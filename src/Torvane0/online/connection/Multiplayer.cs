namespace Torvane0.Online;

/// <summary>The game's way to the relay, on the main thread. A request is accepted at once; its outcome comes later.</summary>
public static partial class Multiplayer
{
    /// <summary>For as long as nobody waits for this player.</summary>
    public const int LongKeepAliveSeconds = 60;

    private static RealtimeClient? _client;

    public static ClientState State => Client.State;

    /// <summary>From the connect request until the disconnect has finished, and while offline.</summary>
    public static bool IsConnected => Client.IsConnected;

    public static bool IsConnectedAndReady => Client.IsConnectedAndReady;

    public static bool InLobby => State == ClientState.InLobby;

    public static bool InRoom => Client.InRoom;

    /// <inheritdoc cref="RealtimeClient.IsOffline"/>
    public static bool IsOffline
    {
        get => Client.IsOffline;
        set => Pumped().IsOffline = value;
    }

    /// <inheritdoc cref="PhotonNetworkCommonExtension.IsMasterClient"/>
    public static bool IsMasterClient => PhotonNetworkCommonExtension.IsMasterClient;

    public static RoomPlayer LocalPlayer => Client.LocalPlayer;

    /// <summary>The local player's id, by which the others know him.</summary>
    public static string NickName
    {
        get => LocalPlayer.NickName;
        set => LocalPlayer.NickName = value;
    }

    /// <summary>The property accessors accept a null room, so they need no check.</summary>
    public static Room? CurrentRoom => Client.CurrentRoom;

    public static RoomPlayer? MasterClient => CurrentRoom?.Master;

    /// <summary>In the order of joining; empty outside a room, also offline.</summary>
    public static RoomPlayer[] Players => CurrentRoom?.Players ?? [];

    public static RoomPlayer[] OtherPlayers => CurrentRoom?.OtherPlayers ?? [];

    /// <inheritdoc cref="RealtimeClient.PlayersOnline"/>
    public static int PlayersOnline => Client.PlayersOnline;

    /// <inheritdoc cref="RealtimeClient.Channel"/>
    public static string Channel
    {
        get => Client.Channel;
        set => Client.Channel = value;
    }

    /// <inheritdoc cref="RealtimeClient.IsDispatching"/>
    public static bool IsDispatching
    {
        get => Client.IsDispatching;
        set => Client.IsDispatching = value;
    }

    /// <summary>How often a second the streams of this client's objects are sent. Everything else leaves in the frame it is sent.</summary>
    public static int SendRate { get; set; } = 4;

    /// <summary>How long the connection outlives a frame loop that has stopped. A match shortens it for the connection that it uses.</summary>
    public static int KeepAliveSeconds { get; set; } = LongKeepAliveSeconds;

    /// <summary>Opens the link of each connection; a test can put a hub of its own here.</summary>
    public static Func<Inbox, ILink> Dial { get; set; } = DialRelay;

    internal static RealtimeClient Client => _client ??= new RealtimeClient
    {
        Rules = PhotonConstant.RoomRules,
        OnError = Log.Exception,
        OnObjectCreated = OnObjectCreated,
    };

    /// <summary>Every receiver hears every notification. A component stops hearing when it is destroyed.</summary>
    public static void AddListener(IRealtimeListener listener)
    {
        var client = Pumped();
        client.AddListener(listener);
        (listener as SceneObject)?.Lifetime.Register(() => client.RemoveListener(listener));
    }

    /// <inheritdoc cref="RealtimeClient.Connect"/>
    public static bool Connect()
    {
        KeepAliveSeconds = LongKeepAliveSeconds;
        return Pumped().Connect(Dial);
    }

    /// <summary>Also ends the offline mode, and destroys every networked object here.</summary>
    public static void Disconnect() => Client.Disconnect();

    /// <inheritdoc cref="RealtimeClient.CatchUp"/>
    public static void CatchUp() => _client?.CatchUp();

    /// <summary>A character that arrives before the match's scene waits for it, with all the news behind it.</summary>
    private static void OnObjectCreated(RoomObject shared)
    {
        if (SceneType.Outgame.IsNow())
            IsDispatching = false;
        else
            NetworkView.Spawn(shared);
    }

    private static RealtimeClient Pumped()
    {
        _ = MultiplayerPump.I;
        return Client;
    }

    private static UdpLink DialRelay(Inbox inbox)
    {
        var servers = ServerSettings.Current;
        return new UdpLink(new LinkOptions(servers.RelayHost, servers.RelayPort, servers.RelayKey) { KeepAlive = KeepAlive }, inbox);
    }

    // On the virtual clock a long real pause between two frames is no time at all.
    private static TimeSpan KeepAlive() => GameLoop.IsVirtual ? TimeSpan.MaxValue : TimeSpan.FromSeconds(KeepAliveSeconds);
}
