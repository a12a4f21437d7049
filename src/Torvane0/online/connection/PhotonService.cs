namespace Torvane0.Online;

/// <summary>The send rate and traffic counters of multiplayer rooms.</summary>
public static class PhotonService
{
    private const int FallbackSendRate = 4;

    public static int DefaultSendRate { get; private set; } = FallbackSendRate;

    public static int Count_OnPhotonSerializeView { get; set; }
    public static int Count_PlayerCustomProperties { get; set; }
    public static int Count_RoomCustomProperties { get; set; }
    public static int Count_RaiseEvent { get; set; }
    public static int Count_RPC { get; set; }

    /// <summary>The master writes it for the whole room; reading it makes any other client take the room's rate.</summary>
    public static int SendRate
    {
        get
        {
            if (!Multiplayer.IsMasterClient)
                Multiplayer.SendRate = Multiplayer.CurrentRoom?.GetPhotonSendRate() ?? DefaultSendRate;
            return Multiplayer.SendRate;
        }
        set
        {
            Multiplayer.CurrentRoom.SetPhotonSendRate(value);
            Multiplayer.SendRate = value;
        }
    }

    internal static int NormalSendRate =>
        DebugService.PhotonSendRate is > 0 and var rate ? rate : (int)MasterDatas.GetParam("photon_sendrate_normal", FallbackSendRate);

    public static void Init() => DefaultSendRate = NormalSendRate;

    public static void Clear() =>
        Count_OnPhotonSerializeView = Count_PlayerCustomProperties = Count_RoomCustomProperties = Count_RaiseEvent = Count_RPC = 0;

    /// <summary>Nothing reports the counters; they are there to be read in a debugger.</summary>
    public static void Dump() { }
}
