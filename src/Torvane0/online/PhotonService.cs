namespace Torvane0.Database.Service;

/// <summary>The send rate and traffic counters of multiplayer rooms.</summary>
public static partial class PhotonService
{
    // TODO(online): SendRate and the traffic counters
    public static int DefaultSendRate { get; private set; }

    public static void Init() => DefaultSendRate = (int)MasterDatas.GetParam("photon_sendrate_normal", 4);
}
