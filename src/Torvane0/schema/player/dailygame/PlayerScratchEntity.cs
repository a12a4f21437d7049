namespace Torvane0.Database;

/// <summary>A scratch-card term: tickets held, when the prize counts were last fetched, when the tutorial was shown.</summary>
public sealed class PlayerScratchEntity : CommonPlayerEntity, ITermTutorialRow
{
    [Key] public int ScratchTermId;
    public int TicketCount;
    public long LastFetchedAt;
    public long LastTutorialShownAt;

    long ITermTutorialRow.LastTutorialShownAt { get => LastTutorialShownAt; set => LastTutorialShownAt = value; }
}
