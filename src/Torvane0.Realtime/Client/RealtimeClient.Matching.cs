namespace Torvane0.Realtime;

partial class RealtimeClient
{
    private readonly List<RoomPlayer> _foundInRoom = [];
    private readonly HashSet<string> _writtenWhileJoining = [];
    private ClientState _stateOutsideRoom;

    /// <summary>Given to every room that this client creates.</summary>
    public RoomRules Rules { get; init; } = RoomRules.None;

    private bool IsOutsideRoom => State is ClientState.OnMasterServer or ClientState.JoiningLobby or ClientState.InLobby;

    /// <summary>A repeat is reported as joined again.</summary>
    public bool JoinLobby()
    {
        if (!IsOutsideRoom)
            return false;
        if (State == ClientState.OnMasterServer)
            State = ClientState.JoiningLobby;
        return Send(_writer.Begin(Op.JoinLobby));
    }

    public bool JoinRoom(string name) => RequestRoom(JoinKind.Join, name, null, null);

    /// <summary>Without a name, the room gets a unique one.</summary>
    public bool CreateRoom(string? name, RoomOptions? options = null, LobbyId? lobby = null) =>
        RequestRoom(JoinKind.Create, string.IsNullOrEmpty(name) ? Guid.NewGuid().ToString() : name, options, lobby);

    /// <summary>Atomic: of several clients that ask at once, one creates and the others join.</summary>
    /// <param name="name">Of the room to join or create.</param>
    /// <param name="options">For a new room.</param>
    /// <param name="lobby">Of a new room, and of one in its place.</param>
    /// <param name="substitute">Before a room is created, one is sought with this <see cref="LobbyFilter"/>.</param>
    public bool JoinOrCreateRoom(string name, RoomOptions? options = null, LobbyId? lobby = null, string? substitute = null) =>
        RequestRoom(JoinKind.JoinOrCreate, name, options, lobby, substitute);

    /// <summary>Joins the oldest room of the lobby that has a free seat and passes the <see cref="LobbyFilter"/>.</summary>
    public bool JoinRandomRoom(string filter = "", LobbyId? lobby = null) => RequestRoom(JoinKind.Random, filter, null, lobby);

    /// <summary>Back to the master server, still connected.</summary>
    public bool LeaveRoom()
    {
        if (State != ClientState.InRoom)
            return false;
        State = ClientState.LeavingRoom;
        return Send(_writer.Begin(Op.Leave));
    }

    private bool RequestRoom(JoinKind kind, string target, RoomOptions? options, LobbyId? lobby, string? substitute = null)
    {
        if (!IsOutsideRoom)
            return false;
        var profile = new Profile(LocalPlayer.NickName, LocalPlayer.UserId, LocalPlayer.Properties);
        var request = new JoinRequest(kind, target, lobby ?? LobbyId.Default, options ?? new(), Rules, profile, substitute);
        Send(request.Write(_writer.Begin(Op.Join)));
        _stateOutsideRoom = State == ClientState.OnMasterServer ? State : ClientState.InLobby;
        State = ClientState.JoiningRoom;
        _writtenWhileJoining.Clear();
        return true;
    }

    private void OnWelcome()
    {
        if (IsOffline)
            return;
        (PlayersOnline, State) = (_reader.ReadInt(), ClientState.OnMasterServer);
        Notify(static listener => listener.OnConnectedToMaster());
    }

    private void OnLobbyJoined()
    {
        if (!IsOffline)
            PlayersOnline = _reader.ReadInt();
        if (State == ClientState.JoiningLobby)
            State = ClientState.InLobby;
        Notify(static listener => listener.OnJoinedLobby());
    }

    private void OnJoined()
    {
        var (isCreator, number, master) = (_reader.ReadBool(), _reader.ReadInt(), _reader.ReadInt());
        var room = new Room(this, _reader.ReadName(), _reader.ReadByte(), _reader.ReadTable());
        LocalPlayer.Number = number;
        room.SetPlayers([.. _foundInRoom, LocalPlayer]);
        room.Master = room.Find(master);
        (CurrentRoom, State) = (room, ClientState.InRoom);
        foreach (var key in _writtenWhileJoining)
            LocalPlayer.SetCustomProperty(key, LocalPlayer.Properties.GetValueOrDefault(key));

        if (isCreator)
            Notify(static listener => listener.OnCreatedRoom());
        Notify(static listener => listener.OnJoinedRoom());
    }

    private void OnJoinFailed()
    {
        var (kind, code) = ((JoinKind)_reader.ReadInt(), (short)_reader.ReadInt());
        string message = JoinError.Describe(code);
        State = _stateOutsideRoom;
        Notify(kind switch
        {
            JoinKind.Create => listener => listener.OnCreateRoomFailed(code, message),
            JoinKind.Random => listener => listener.OnJoinRandomFailed(code, message),
            _ => listener => listener.OnJoinRoomFailed(code, message),
        });
    }

    private void OnLeft()
    {
        State = ClientState.OnMasterServer;
        ForgetRoom();
        Notify(static listener => listener.OnLeftRoom());
    }

    private void ForgetRoom()
    {
        (CurrentRoom, LocalPlayer.Number) = (null, -1);
        LocalPlayer.ForgetUnconfirmed();
        _foundInRoom.Clear();
        DropObjects(static _ => true);
    }
}
