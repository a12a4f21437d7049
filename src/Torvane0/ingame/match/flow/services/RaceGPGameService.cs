namespace Torvane0.Service;

/// <summary>Enters a grand prix.</summary>
public static class RaceGPGameService
{
    /// <summary>A bet of no tickets enters the qualifier.</summary>
    public static void StartGPRace(int ticket)
    {
        RaceGPService.BetTickets = ticket;
        Multiplayer.LocalPlayer.SetTicket(ticket);
        OutgameMatchingService.JoinMatchingRoomIfEnable(ticket > 0 ? VorgelGameMode.RaceGP : VorgelGameMode.RaceGPYosen).Forget();
    }
}
