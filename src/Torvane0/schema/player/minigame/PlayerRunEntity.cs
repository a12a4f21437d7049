namespace Torvane0.Database;

/// <summary>The player's coins, tickets and passes in one season of the running game.</summary>
public sealed class PlayerRunEntity : CommonPlayerEntity
{
    [Key] public int RunId;
    public int Coin;
    public int Ticket;
    public long ExPassExpireAt;
    public long ExPassGoldPurchasedAt;
    public long ExPassSilverPurchasedAt;
}
