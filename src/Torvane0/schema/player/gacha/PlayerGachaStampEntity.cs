namespace Torvane0.Database;

/// <summary>Stamp card of a gacha term: stamps collected, time and number of free draws taken from the card.</summary>
public sealed class PlayerGachaStampEntity : CommonPlayerEntity
{
    [Key] public int GachaTermId;
    public int Progress;
    public long FreeDrawedAt;
    public int FreeDrawnCount;

    /// <summary>The price of a draw whose stamp is not on the card yet; 0 for none.</summary>
    public int OwedPriceId;
}
