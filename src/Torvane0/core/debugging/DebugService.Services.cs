namespace Torvane0.Core;

public static partial class DebugService
{
    public static PlayerDatasParam PlayerDatas { get; } = new();
    public static NetworkParams Network { get; } = new();
    public static PhotonParams Photon { get; } = new();
    public static AdParams Ad { get; } = new();

    public sealed class PlayerDatasParam
    {
        public string ForceOldPlayerId { get; set; } = "";
        public string ForceNewPlayerId { get; set; } = "";
    }

    public sealed class NetworkParams
    {
        public int WaitMilliSecondsForConnectRanking { get; set; }
        public bool IsSkipConnectRanking { get; set; }
        public bool IsForceMaintenanceNow { get; set; }
        public bool IsSkipFetchNtp { get; set; }
    }

    public sealed class PhotonParams
    {
        public bool IsSkipMasterSwitch { get; set; }
        public float RateCannotSendRPC { get; set; }
        public int LossPerCountOnPhotonSerialize { get; set; }
        public bool IsForceSkipJoinLobby { get; set; }
        public bool IsNamingIronBalls { get; set; }
        public string DummyChannel { get; set; } = "";
        public string Environment { get; set; } = "";
        public bool IsForceGuest { get; set; }
    }

    public sealed class AdParams
    {
        public bool CanSkipInterstitialAd { get; set; }
        public bool CanSpeedUpRectangleAd { get; set; }
        public bool IsInfiniteHomeVideo { get; set; }
        public bool IsInfiniteInterstitial { get; set; }
        public bool IsMovieBonusRateX3 { get; set; }
        public bool IsForceFailedInterstitial { get; set; }
        public bool IsForceFailedVideo { get; set; }
        public bool IsSkipVideoAdSuccessCallback { get; set; }
        public bool IsSkipVideoAdFailedCallback { get; set; }
        public bool IsSkipVideoAdCloseCallback { get; set; }
        public bool IsSkipVideoAd { get; set; }
        public bool CanShowDummyInterstitialAdForce { get; set; }
        public bool CanShowDummyInterstitialAdSpare { get; set; }
        public bool IsForceFailedMaxAd { get; set; }
    }
}
