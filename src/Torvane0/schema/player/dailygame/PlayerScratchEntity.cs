namespace Torvane0.Database;

/// <summary>A scratch-card term: tickets held, when the prize counts were last fetched, when the tutorial was shown.</summary>
public sealed class PlayerScratchEntity : CommonPlayerEntity
{
    [Key] public int ScratchTermId;
    public int TicketCount;
    public long LastFetchedAt;
    public long LastTutorialShownAt;
}
