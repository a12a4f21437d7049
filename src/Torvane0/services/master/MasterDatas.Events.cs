/*
 * Decides which special content applies at this moment: the advent map, the horror name, the match
 * news, an event and a boss stage. GetMatchNews relies on IsAdventEventNow, which in turn combines
 * the map's event group, the player's skin and the kind of match. The answers depend on the clock,
 * player and game mode, so they can change between calls.
 */
namespace Torvane0.Database;

partial class MasterDatas
{
    private static readonly string[] AdventSkinParams = ["advent_skin_id_1", "advent_skin_id_2", "advent_skin_id_3"];

    public static bool IsAdventMapEnable() => AdventMapId != 0;

    public static bool IsAdventSkin() =>
        !PlayerDatas.PlayerEntity.IsInfection
        && Array.Exists(AdventSkinParams, key => (int)GetParam(key, 0) == PlayerDatas.PlayerEntity.SkinId);

    /// <summary>Whether this player's next match is played on the advent map.</summary>
    public static bool IsAdventEventNow() =>
        IngameService.IsOrdinarySurvival
        && SpecialEventService.IsSpecialEventGroupNow(GetMap(AdventMapId).SpecialEventGroupId)
        && IsAdventSkin()
        && !Multiplayer.LocalPlayer.GetIsInfection()
        && !FriendMatchService.IsNow()
        && !IsHorror(PlayerDatas.PlayerEntity.PlayerName);

    /// <summary>
    /// The hour has to be equal, so a parameter of 2 holds from 2:00 to 2:59.
    /// </summary>
    public static bool IsHorror(string? charaName) =>
        IngameService.IsOrdinarySurvival
        && IsUnlock("horror")
        && MWUtil.Time.GetNowDateTime().Hour == GetParam("time_horror", 0)
        && charaName == GetWord("player_name_horror");

    /// <summary>The news line of the match room; a blank row when there is none.</summary>
    public static MatchNewsEntity GetMatchNews()
    {
        if (Multiplayer.IsMasterClient && PhotonNetworkExtension.IsMasterClientHasVirus())
            return new MatchNewsEntity();

        var news = List<MatchNewsEntity>();
        var mode = IngameService.CurrentGameMode;
        if (IsAdventEventNow())
        {
            // The advent line goes ahead of the priority order, and its row is not tested for game
            // mode or unlocking.
            var adventGroup = GetMap(AdventMapId).SpecialEventGroupId;
            if (news.Find(row => row.SpecialEventGroupId == adventGroup) is { } adventNews)
                return adventNews;
        }

        // Find takes the first match, so the highest Priority has to come first. Rows of equal
        // priority have no guaranteed order.
        news.Sort((a, b) => b.Priority.CompareTo(a.Priority));
        return news.Find(row => IsGroupOpen(row.SpecialEventGroupId) && row.GameModes.Contains(mode) && IsUnlock(row)) ?? new();
    }

    /// <summary>The event with an id, open or not; the running event for an id below 1.</summary>
    public static EventEntity GetEventOrNowEvent(int eventId) =>
        eventId < 1 ? EventGameService.GetNowEventInfo() : List<EventEntity>().Get(eventId);

    /// <summary>
    /// Last-spurt and ordinary stages are drawn apart, and a stage with a lot of 0 is never drawn.
    /// </summary>
    public static BossStageEntity GenerateBossStage(bool isLastSpurt) =>
        List<BossStageEntity>().Where(row => row.IsLastSpurt == isLastSpurt && IsUnlock(row)).DrawByLot(row => row.Lot) ?? new();
}
