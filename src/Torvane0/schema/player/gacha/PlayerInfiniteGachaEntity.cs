namespace Torvane0.Database;

/// <summary>All-you-can-draw gacha of a term: last play and the time its result was confirmed (0 while unconfirmed).</summary>
public sealed class PlayerInfiniteGachaEntity : CommonPlayerEntity
{
    [Key] public int GachaTermId;
    public long LastPlayedAt;
    public long LastConfirmedAt;
}
