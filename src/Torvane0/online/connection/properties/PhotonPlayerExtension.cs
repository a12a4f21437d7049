/*
 * Reads and writes a player's custom properties through typed accessors. The getters end in
 * GetProperty and the setters in SetProperty, which use the text of the PhotonDataKey as the
 * property name, so the names of those keys are what clients must agree on. All of it can be
 * called on a null player: a read then gives the default value and a write is logged and dropped.
 * Text that other clients supply for display is shortened as it is read, not as it is written.
 */
namespace Torvane0.Online;

/// <summary>The typed properties of a player. An absent player or value reads as 0, false or null.</summary>
public static class PhotonPlayerExtension
{
    /// <summary>
    /// The position in this array is the position in the id lists that GetGatiBattleSkinIds returns
    /// and SetGatiBattleSkinIds takes. Changing the order would hand callers the wrong skin for an
    /// index; index 3 must stay the blue one.
    /// </summary>
    private static readonly PhotonDataKey[] PartySkinKeys =
    [
        PhotonDataKey.GatiBattleSkinId1, PhotonDataKey.GatiBattleSkinId2, PhotonDataKey.GatiBattleSkinId3,
        PhotonDataKey.GatiBattleBlueSkinId,
    ];

    extension(RoomPlayer? player)
    {
        // Cut works on the reading side because another client writes its own name, and nothing
        // here can limit what it sends. The setter below stores the value whole.
        public string? GetPlayerName() => Cut(player.GetProperty<string>(PhotonDataKey.PlayerName));
        public void SetPlayerName(string? value) => player.SetProperty(PhotonDataKey.PlayerName, value);

        public int GetSkinId() => player.GetProperty<int>(PhotonDataKey.SkinId);
        public void SetSkinId(int value) => player.SetProperty(PhotonDataKey.SkinId, value);

        public int GetInfectionSkinId() => player.GetProperty<int>(PhotonDataKey.InfectionSkinId);
        public void SetInfectionSkinId(int value) => player.SetProperty(PhotonDataKey.InfectionSkinId, value);

        public bool GetIsSkinChange() => player.GetProperty<bool>(PhotonDataKey.IsSkinChange);
        public void SetIsSkinChange(bool value) => player.SetProperty(PhotonDataKey.IsSkinChange, value);

        public string? GetRankingImageId() => player.GetProperty<string>(PhotonDataKey.RankingImageId);
        public void SetRankingImageId(string? value) => player.SetProperty(PhotonDataKey.RankingImageId, value);

        public int GetExp() => player.GetProperty<int>(PhotonDataKey.Exp);
        public void SetExp(int value) => player.SetProperty(PhotonDataKey.Exp, value);

        // The accessor says infection but the stored key is HasVirus. IsMasterClientHasVirus reads
        // the same flag through this getter.
        public bool GetIsInfection() => player.GetProperty<bool>(PhotonDataKey.HasVirus);
        public void SetIsInfection(bool value) => player.SetProperty(PhotonDataKey.HasVirus, value);

        public int GetRank() => player.GetProperty<int>(PhotonDataKey.Rank);
        public void SetRank(int value) => player.SetProperty(PhotonDataKey.Rank, value);

        public string? GetZurezovTeam() => player.GetProperty<string>(PhotonDataKey.Team);
        public void SetZurezovTeam(string? value) => player.SetProperty(PhotonDataKey.Team, value);

        // Shortened on reading like the player name, to the same longest length.
        public string? GetZurezovTitle() => Cut(player.GetProperty<string>(PhotonDataKey.ZurezovTitle));
        public void SetZurezovTitle(string? value) => player.SetProperty(PhotonDataKey.ZurezovTitle, value);

        public int GetAuraType() => player.GetProperty<int>(PhotonDataKey.AuraType);
        public void SetAuraType(int value) => player.SetProperty(PhotonDataKey.AuraType, value);

        public int GetStartIndex() => player.GetProperty<int>(PhotonDataKey.StartIndex);
        public void SetStartIndex(int value) => player.SetProperty(PhotonDataKey.StartIndex, value);

        public float GetFPS() => player.GetProperty<float>(PhotonDataKey.FPS);
        public void SetFPS(float value) => player.SetProperty(PhotonDataKey.FPS, value);

        public bool GetRoomJoinState() => player.GetProperty<bool>(PhotonDataKey.RoomJoinState);
        public void SetRoomJoinState(bool value) => player.SetProperty(PhotonDataKey.RoomJoinState, value);

        public double GetScore() => player.GetProperty<double>(PhotonDataKey.Score);
        public void SetScore(double value) => player.SetProperty(PhotonDataKey.Score, value);

        public int GetTicket() => player.GetProperty<int>(PhotonDataKey.Ticket);
        public void SetTicket(int value) => player.SetProperty(PhotonDataKey.Ticket, value);

        public string? GetSourceVotedPlayerIds() => player.GetProperty<string>(PhotonDataKey.SourceVotedPlayerIds);
        public void SetSourceVotedPlayerIds(string? value) => player.SetProperty(PhotonDataKey.SourceVotedPlayerIds, value);

        public int GetGatherBonus() => player.GetProperty<int>(PhotonDataKey.GatherBonus);
        public void SetGatherBonus(int value) => player.SetProperty(PhotonDataKey.GatherBonus, value);

        // Stored as the number 1 or 0, not as a bool, so the getter must ask for an int. A player
        // without the key reads 0 and so counts as not having come by number.
        public bool GetIsFriendMatchPlayer() => player.GetProperty<int>(PhotonDataKey.IsFriendMatchPlayer) == 1;
        public void SetIsFriendMatchPlayer(bool value) => player.SetProperty(PhotonDataKey.IsFriendMatchPlayer, value ? 1 : 0);

        /// <summary>The three party skins, then the party monster's.</summary>
        public int[] GetGatiBattleSkinIds() => Array.ConvertAll(PartySkinKeys, key => player.GetProperty<int>(key));

        // Takes the ids in the order of PartySkinKeys: for 11, 12, 13, 40 the blue skin becomes
        // 40. The list itself must not be null.
        public void SetGatiBattleSkinIds(IReadOnlyList<int> ids)
        {
            // Zip stops at the shorter side. With two ids only the first two keys are written and
            // the other two keep their earlier values; a fifth id would be ignored. Each pair is a
            // property write of its own.
            foreach (var (key, id) in PartySkinKeys.Zip(ids))
                player.SetProperty(key, id);
        }

        // The default is that of T itself, so an int reads 0 and a bool false. A caller who must
        // tell "absent" from 0 has to ask for a nullable type, as in int?.
        public T? GetProperty<T>(PhotonDataKey keyType) => player is null ? default : player.Properties.Get<T>(keyType.ToString());

        // Nothing is returned or thrown when a write is dropped, so callers can't count on a value
        // being there afterwards. A null player and a client that is disconnecting are logged as
        // errors; when the debug switch turns syncing off, the write is dropped without a word.
        public void SetProperty<T>(PhotonDataKey keyType, T value)
        {
            // The null test comes first because the last branch calls a member on the player
            // itself.
            if (player is null)
                Debug.LogError("SetProperty skip :player is null.");
            else if (Multiplayer.State == ClientState.Disconnecting)
                Debug.LogError("SetProperty skip :disconnecting.");
            else if (!DebugService.IsDisableCustomPropertySync)
                player.SetCustomProperty(keyType.ToString(), value);
        }
    }

    /// <summary>
    /// The parentheses matter: they let GetIsInfection be called on a null result, which reads as
    /// false. Without them the null would skip the call and give a nullable bool. So a null list, a
    /// list without a master and a healthy master all give false.
    /// </summary>
    public static bool IsMasterClientHasVirus(this IEnumerable<RoomPlayer>? players) =>
        (players?.FirstOrDefault(player => player.IsMasterClient)).GetIsInfection();

    /// <summary>Others send what they like, and their words stand in rows that fit a name of the length that the menu allows.</summary>
    private static string? Cut(string? words) => words?[..Math.Min(words.Length, InputFieldUserName.Longest)];
}
