namespace Torvane0.Realtime;

/// <summary>
/// One player's connection to a relay. A request answers at once whether it was accepted; its outcome reaches the listeners from a
/// later <see cref="Dispatch"/>, never from inside the call. It belongs to one thread.
/// </summary>
public sealed partial class RealtimeClient : IDisposable
{
    private readonly MessageWriter _writer = new();
    private Connection? _connection;

    public RealtimeClient() => LocalPlayer = new RoomPlayer(this, -1, new Profile("", Guid.NewGuid().ToString(), []));

    public ClientState State { get; private set; }

    public RoomPlayer LocalPlayer { get; }

    public Room? CurrentRoom { get; private set; }

    /// <summary>Clients only meet within one channel. It is read once the link opens, so it may be set just after connecting.</summary>
    public string Channel { get; set; } = "";

    /// <summary>Over all channels, as of the last connect or lobby join; 0 before the first.</summary>
    public int PlayersOnline { get; private set; }

    /// <summary>False holds back every message, in order, while the link stays up. Connecting and disconnecting set it again.</summary>
    public bool IsDispatching { get; set; } = true;

    /// <summary>
    /// Offline, the client is connected to a relay of its own and is master, with or without a room. It can only be switched on while
    /// disconnected, and switching raises no notification.
    /// </summary>
    public bool IsOffline
    {
        get => _connection is { IsOffline: true };
        set
        {
            if (value && State == ClientState.Disconnected)
                GoOffline();
            else if (!value && IsOffline)
                TearDown();
        }
    }

    /// <summary>True from the connect request until the disconnect has finished.</summary>
    public bool IsConnected => State != ClientState.Disconnected;

    public bool IsConnectedAndReady => IsOffline || State is ClientState.OnMasterServer or ClientState.InLobby or ClientState.InRoom;

    public bool IsMasterClient => IsOffline || LocalPlayer.IsMasterClient;

    /// <summary>Ends the offline mode; refused while another connection stands.</summary>
    public bool Connect(Func<Inbox, ILink> dial)
    {
        IsOffline = false;
        if (IsConnected)
            return false;
        Open(new Connection(dial), ClientState.Connecting);
        return true;
    }

    /// <summary>What was sent before still reaches the room. The offline mode ends inside the call.</summary>
    public void Disconnect()
    {
        if (IsOffline)
        {
            TearDown();
            _owedNotice = static listener => listener.OnDisconnected(DisconnectCause.ClosedByClient);
        }
        else if (_connection is { } connection && State != ClientState.Disconnecting)
        {
            connection.SayGoodbye(_writer);
            State = ClientState.Disconnecting;
        }
    }

    /// <summary>Drops the connection at once, and tells no listener.</summary>
    public void Dispose() => TearDown();

    private void GoOffline()
    {
        var connection = new Connection(inbox => new LocalLink(new RelayHub(), inbox)) { IsOffline = true };
        Open(connection, ClientState.OnMasterServer);
        connection.SayHello(_writer, Channel);
    }

    private void Open(Connection connection, ClientState state) =>
        (_connection, State, IsDispatching, _owedNotice) = (connection, state, true, null);

    private void TearDown()
    {
        _connection?.Link.Close();
        (_connection, State, IsDispatching) = (null, ClientState.Disconnected, true);
        ForgetRoom();
    }

    private bool Send(MessageWriter message)
    {
        if (message.Length > Limits.MessageBytes)
            throw new ArgumentException($"A message of {message.Length} bytes is too long to send.");
        _connection!.Send(message);
        return true;
    }
}
