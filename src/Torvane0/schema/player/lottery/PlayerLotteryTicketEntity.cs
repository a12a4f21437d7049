namespace Torvane0.Database;

/// <summary>A lottery ticket issued to the player: its lottery event, set value and number value.</summary>
public sealed class PlayerLotteryTicketEntity : CommonPlayerEntity
{
    [Key] public int LotteryId;
    public int LotteryEventId;
    public int SetValue;
    public int NumberValue;
}
