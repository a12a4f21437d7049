namespace Torvane0.Database;

/// <summary>The running mini-game.</summary>
public sealed class PlayerRunEntity : CommonPlayerEntity
{
    [Key] public int RunId;
    public int Coin;
    public int Ticket;
    public long ExPassExpireAt;
    public long ExPassGoldPurchasedAt;
    public long ExPassSilverPurchasedAt;
}
