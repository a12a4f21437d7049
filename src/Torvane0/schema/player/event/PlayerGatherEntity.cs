namespace Torvane0.Database;

/// <summary>The player's medals, box resets and daily offers in one medal event.</summary>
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
