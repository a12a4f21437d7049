/*
 * Reads and writes the room's custom properties through typed accessors, with the same defaults
 * for a missing room or value as those of a player. Keys come either as PhotonDataKey or as plain
 * strings from PhotonConstant, and the first kind is turned into text and passed to the string
 * overloads. All writes meet in the last SetProperty, which checks the connection and the right to
 * write before it sends anything. Reads have no such checks.
 */
namespace Torvane0.Online;

/// <summary>The typed properties of a room. <see cref="PhotonConstant.RoomRules"/> lists those that only the master can write.</summary>
public static class PhotonRoomExtension
{
    extension(Room? room)
    {
        public double GetGameStartTime() => room.GetProperty<double>(PhotonDataKey.GameStartTime);
        public void SetGameStartTime(double value) => room.SetProperty(PhotonDataKey.GameStartTime, value);

        public int GetMapId() => room.GetProperty<int>(PhotonDataKey.MapId);
        public void SetMapId(int value) => room.SetProperty(PhotonDataKey.MapId, value);

        public bool GetIsInitedNPCs() => room.GetProperty<bool>(PhotonDataKey.IsInitedNPCs);
        public void SetIsInitedNPCs(bool value) => room.SetProperty(PhotonDataKey.IsInitedNPCs, value);

        public double GetRoomCreatedAt() => room.GetProperty<double>(PhotonDataKey.RoomCreatedAt);
        public void SetRoomCreatedAt(double value) => room.SetProperty(PhotonDataKey.RoomCreatedAt, value);

        // For a friend room, FriendMatchRoomOption fills this key at creation with the current UTC
        // time plus 999999, so the limit lies far ahead.
        public double GetRoomLimitedAt() => room.GetProperty<double>(PhotonConstant.LIMIT_TIME_PROP_KEY);
        public void SetRoomLimitedAt(double value) => room.SetProperty(PhotonConstant.LIMIT_TIME_PROP_KEY, value);

        // Asked for as int? so that "no box selected yet" reads as null and stays apart from a box
        // whose id is 0. The setter takes a plain int, so it can't put the null back.
        public int? GetSelectedBlueKeyBoxId() => room.GetProperty<int?>(PhotonDataKey.SelectedBlueKeyBoxId);
        public void SetSelectedBlueKeyBoxId(int value) => room.SetProperty(PhotonDataKey.SelectedBlueKeyBoxId, value);

        public int GetActiveBigFlagId() => room.GetProperty<int>(PhotonDataKey.ActiveBigFlagId);
        public void SetActiveBigFlagId(int value) => room.SetProperty(PhotonDataKey.ActiveBigFlagId, value);

        public int GetMatchRoomState() => room.GetProperty<int>(PhotonDataKey.MatchRoomState);
        public void SetMatchRoomState(int value) => room.SetProperty(PhotonDataKey.MatchRoomState, value);

        public int GetBarrierCenterListIndex() => room.GetProperty<int>(PhotonDataKey.BarrierCenterListIndex);
        public void SetBarrierCenterListIndex(int value) => room.SetProperty(PhotonDataKey.BarrierCenterListIndex, value);

        public string? GetSourceWolfPlayerIds() => room.GetProperty<string>(PhotonDataKey.WolfSourcePlayerIds);
        public void SetSourceWolfPlayerIds(string? value) => room.SetProperty(PhotonDataKey.WolfSourcePlayerIds, value);

        public string? GetRegameRoomId() => room.GetProperty<string>(PhotonDataKey.RegameRoomId);
        public void SetRegameRoomId(string? value) => room.SetProperty(PhotonDataKey.RegameRoomId, value);

        // The ids are kept as one text joined by commas: "a" and "b" are stored as "a,b" and split
        // again here. An id must therefore hold no comma. A room without the value gives an empty
        // array, so callers can loop without a null test.
        public string[] GetWolfPlayerIds() => room.GetSourceWolfPlayerIds()?.Split(',') ?? [];
        public void SetWolfPlayerIds(IEnumerable<string> ids) => room.SetSourceWolfPlayerIds(string.Join(',', ids));

        // Kept as 1 or 0, and only 1 counts as visible, so an absent value reads as hidden. A
        // friend room is created with 0 under this key.
        public bool GetIsVisible() => room.GetProperty<int>(PhotonConstant.VISIBLE_PROP_KEY) == 1;
        public void SetIsVisible(bool value) => room.SetProperty(PhotonConstant.VISIBLE_PROP_KEY, value ? 1 : 0);

        // Encoded like visibility: an absent value reads as closed.
        public bool GetIsOpen() => room.GetProperty<int>(PhotonConstant.OPEN_PROP_KEY) == 1;
        public void SetIsOpen(bool value) => room.SetProperty(PhotonConstant.OPEN_PROP_KEY, value ? 1 : 0);

        public void SetPhotonSendRate(int value) => room.SetProperty(PhotonDataKey.PhotonSendRate, value);

        /// <summary>This client is master and nobody else is there.</summary>
        public bool IsLonely() => Multiplayer.IsMasterClient && room is not { PlayerCount: >= 2 };

        public T? GetProperty<T>(PhotonDataKey keyType) => room.GetProperty<T>(keyType.ToString());

        public T? GetProperty<T>(string key) => room is null ? default : room.Properties.Get<T>(key);

        // The flag isMasterOnly can only add a restriction. Leaving it false does not free a key
        // that the room rules already reserve for the master.
        public void SetProperty<T>(PhotonDataKey keyType, T value, bool isMasterOnly = false) =>
            room.SetProperty(keyType.ToString(), value, isMasterOnly);

        // Drops a write without an exception or a return value in each case that it refuses, so a
        // caller that depends on the value must read it back or check beforehand.
        public void SetProperty<T>(string key, T value, bool isMasterOnly = false)
        {
            // This runs before the master test, so a write without a room or a ready connection
            // vanishes without a log line.
            if (room is null || !Multiplayer.IsConnectedAndReady)
                return;
            // Either source is enough to reserve the key: the caller's flag or the list in
            // RoomRules. A client that isn't master then only logs; for other keys it may write
            // like anyone else.
            if ((isMasterOnly || PhotonConstant.RoomRules.MasterOnlyKeys.Contains(key)) && !Multiplayer.IsMasterClient)
                Debug.Log("SetProperty: photon set property warning : This Client is not Master. Update failed.");
            else
                room.SetCustomProperty(key, value);
        }
    }
}
