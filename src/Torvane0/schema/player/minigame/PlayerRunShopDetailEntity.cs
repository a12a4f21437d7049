namespace Torvane0.Database;

/// <summary>An item of the running game's shop and how often it was taken, against its limit.</summary>
public sealed class PlayerRunShopDetailEntity : CommonPlayerEntity
{
    [Key] public int RunId;
    [Key] public int RunShopDetailId;
    public int GotCount;
}
