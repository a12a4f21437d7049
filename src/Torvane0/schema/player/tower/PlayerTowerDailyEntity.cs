/*
 * Keeps the daily tower's ticket count valid for one day. GetTicket and SetTicket run the reset
 * before they touch DummyTicket, so they do not carry over an earlier day's count; using the field
 * directly skips that check.
 */
namespace Torvane0.Database;

/// <summary>The player's tickets, pieces and last clear in the daily tower.</summary>
public sealed class PlayerTowerDailyEntity : CommonPlayerEntity
{
    [Key] public int TowerDailyId;
    public int DummyTicket;
    public int Piece;
    public double LastReceivedAt;
    public double LastCleardAt;
    public double LastResetedTicketAt;

    public PlayerTowerDailyEntity() { }

    public PlayerTowerDailyEntity(int towerDailyId) => TowerDailyId = towerDailyId;

    /// <summary>Tickets expire at midnight.</summary>
    public void ResetTicketIfNeeded()
    {
        if (MWUtil.Time.IsToday(LastResetedTicketAt))
            return;

        // With today's time stored, later calls today return early and keep the tickets.
        LastResetedTicketAt = (long)MWUtil.Time.GetNow();
        DummyTicket = 0;
        PlayerDatas.SaveAsync<PlayerTowerDailyEntity>().Forget();
    }

    public int GetTicket()
    {
        ResetTicketIfNeeded();
        return DummyTicket;
    }

    public void SetTicket(int value)
    {
        ResetTicketIfNeeded();
        // Spending more than is held ends at 0: with 2 tickets, AddTicket(-3) passes -1 here. No
        // save is queued for the new count.
        DummyTicket = Math.Max(value, 0);
    }

    public void AddTicket(int value) => SetTicket(GetTicket() + value);
}
