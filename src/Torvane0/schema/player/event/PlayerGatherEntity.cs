namespace Torvane0.Database;

/// <summary>The medal-collecting event: medals collected in total, when the start effect was shown.</summary>
public sealed class PlayerGatherEntity : CommonPlayerEntity
{
    [Key] public int GatherId;
    public int Progress;
    public long StartEffecrtShowedAt;
    public int Paid;
    public int ResetCount;
    public long LastGachaVideoShownAt;
    public long ExchangeTicketGotAt;
    public long LastVideoBonusShownAt;
}
