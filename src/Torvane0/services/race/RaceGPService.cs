namespace Torvane0.Database.Service;

/// <summary>The tickets that a qualifier wins and a grand prix race stakes.</summary>
public static class RaceGPService
{
    public static int BetTickets { get; set; } = 1;
    public static int CurrentTicket => PlayerDatas.List<PlayerRaceEntity>().Get(SpecialEventId()).Ticket;
    public static int TicketWinReward => (int)MasterDatas.GetParam("yosen_gp_ticket_win", 1);
    public static int TicketLoseReward => (int)MasterDatas.GetParam("yosen_gp_ticket_lose", 0);

    public static int SpecialEventId() => RaceService.SpecialEventId(SpecialEventType.RaceGP);
}
