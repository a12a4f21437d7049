namespace Torvane0.Online;

// Who is in the lobby, and the parts that the master hands out.
partial class MatchRoomService
{
    private const int LobbySize = 100;
    private const int NpcSkinCount = 300;
    private const int DefaultEventSize = 30000;

    /// <summary>The computer players who may fill the lobby, in the order of their arrival.</summary>
    public static MatchRoomPlayerData[] NPCList { get; private set; } = [];

    /// <summary>Everyone who came out of the lobby, also those who have left since.</summary>
    public static RoomPlayer[] Members { get; set; } = [];

    public static void InitNpcList()
    {
        var names = MasterDatas.List<NpcEntity>().ConvertAll(npc => npc.Name);
        var skinIds = MasterDatas.GetNpcSkinList(NpcSkinCount).ConvertAll(skin => skin.id);
        var eventSize = EventGameService.PlayerEventEntityInOneGame is { Pn: > 0 and var pn } ? pn : DefaultEventSize;
        var maxExp = (int)MasterDatas.GetParam("max_npc_exp", 20000);
        var bonusRates = NpcBonusRates();
        NPCList = [.. Enumerable.Range(0, LobbySize).Select(_ => new MatchRoomPlayerData
        {
            Name = Draw(names, "ぬまお"),
            PlayerId = "",
            RankingImageId = "",
            SkinId = Draw(skinIds, 1),
            Exp = Rng.Range(0, maxExp),
            // The first place is a person's, however few are ranked.
            Rank = Rng.Range(Math.Max(eventSize / 2, 2), eventSize),
            Pn = eventSize,
            GatherBonus = Draw(bonusRates, 0),
        })];
    }

    /// <summary>The players, except an infected host, and the computer players who have arrived by now.</summary>
    public static MatchRoomPlayerData[] GetMatchRoomPlayerDatas()
    {
        var hidesHost = PhotonNetworkExtension.IsMasterClientHasVirus();
        var players = Multiplayer.IsOffline
            ? [Multiplayer.LocalPlayer]
            : Array.FindAll(Multiplayer.Players, player => !(hidesHost && player.IsMasterClient));
        var npcCount = CurrentState == MatchRoomState.ClosedRoom || IngameService.CurrentGameMode.IsOnlineOnly()
            ? 0
            : (int)(Math.Clamp((MWUtil.Time.GetUtcNow() - RoomCreatedAt) / MatchingSeconds, 0, 1) * (LobbySize - players.Length));
        return [.. players.Select(player => new MatchRoomPlayerData(player)), .. NPCList.Take(npcCount)];
    }

    /// <summary>The master takes start slot 0 and gives the others theirs in the order of joining.</summary>
    public static void RefreshStartIndex()
    {
        if (!Multiplayer.IsMasterClient)
            return;
        foreach (var (index, player) in Multiplayer.OtherPlayers.Prepend(Multiplayer.LocalPlayer).Index())
            player.SetStartIndex(index);
    }

    public static void RefreshWolfs()
    {
        if (!Multiplayer.IsMasterClient)
            return;
        string[] ids = [.. Multiplayer.Players.Select(player => player.NickName).Where(id => id != "")];
        Rng.Shuffle<string>(ids);
        Multiplayer.CurrentRoom.SetWolfPlayerIds(ids.Take((int)MasterDatas.GetParam("wolf_count_of_wolf", 1)));
    }

    private static List<int> NpcBonusRates() => OutgameMatchingService.CurrentGather is { } gather
        ? [.. MasterDatas.List<GatherLimitedTimeParamEntity>()
            .Where(row => row.gather_id == gather.id && row.param_type == (int)GatherLimitedTimeParamType.NPC_GatherBonusRate)
            .Select(row => row.param_value)]
        : [];

    private static T Draw<T>(List<T> choices, T fallback) => choices.Count > 0 ? choices[Rng.Range(0, choices.Count)] : fallback;
}
