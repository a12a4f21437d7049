namespace Torvane0.Service;

/// <summary>Matches among friends, who meet in a room named by a short number.</summary>
public static partial class FriendMatchService
{
    public const string RoomIdPrefix = "friend_";
    public const int UpperLimitCCU = 5000;

    /// <summary>The matching window of a friend room that has not been opened: in effect, for ever.</summary>
    public const int ClosedRoomSeconds = 999999;

    public static int RoomIdDigits => (int)MasterDatas.GetParam("publish_roomid_digit", 6);

    public static IRandomIDCreater RandomIDCreator => field ??= new RandomIDCreator(RoomIdPrefix, RoomIdDigits, 1);

    public static MatchingAgent Agent => new();

    public static bool IsFriendMatchRoom => Multiplayer.CurrentRoom?.Name.Contains(RoomIdPrefix) ?? false;

    public static int LimitedCCU => PhotonManager.Release?.CcuMax ?? UpperLimitCCU;

    public static bool CanCreateRoom =>
        Multiplayer.IsConnected && (MasterDatas.GetParam("is_photon_ccu_limit_mode") == 0 || Multiplayer.PlayersOnline < LimitedCCU);

    /// <summary>Whether the match last started is a friend match.</summary>
    public static bool IsNow() => PlayerDatas.AnalyticsEntity.LastMatchType == nameof(Database.MatchType.Friend);

    public static void SaveLastMatchType(Database.MatchType type)
    {
        if (PlayerDatas.AnalyticsEntity.LastMatchType == type.ToString())
            return;
        PlayerDatas.AnalyticsEntity.LastMatchType = type.ToString();
        PlayerDatas.SaveAsync<PlayerAnalyticsEntity>().Forget();
    }

    public static string ConvertPrefixedId(string pureId) => RoomIdPrefix + pureId;

    public static string ConvertPureId(string prefixedId) => prefixedId.Replace(RoomIdPrefix, "");

    /// <summary>Whether a member came by the room's number, not by random matching.</summary>
    public static bool IsFriendMatchPlayer(string? playerId) =>
        Array.Find(Multiplayer.Players, player => player.NickName == playerId).GetIsFriendMatchPlayer();

    /// <summary>Like any room of the mode, but hidden from random matching and without a time limit.</summary>
    public static RoomOptions FriendMatchRoomOption(string roomName)
    {
        var options = PhotonNetworkExtension.DefaultRoomOptions(roomName);
        options.Properties[PhotonConstant.LIMIT_TIME_PROP_KEY] = MWUtil.Time.GetUtcNow() + ClosedRoomSeconds;
        options.Properties[PhotonConstant.VISIBLE_PROP_KEY] = 0;
        return options;
    }

    public static void ShareRoomId(string id, Action? afterEvent)
    {
        if (!ApplicationExtension.IsEditor)
        {
            Device.Share.Share(MasterDatas.GetWord("share_roomid_text") + id);
            if (!ApplicationExtension.IsAndroid)
                return;
            AnaLogType.EventShareOther.LogEvent();
        }

        afterEvent?.Invoke();
    }
}
