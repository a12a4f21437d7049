namespace Torvane0.Database;

/// <summary>The treasure tower's three daily slots: when each was cleared and when its reward was taken.</summary>
public sealed class PlayerTreasureTowerEntity : CommonPlayerEntity
{
    [Key] public int TreasureTowerId;
    public long CleardAt0;
    public long ReceivedAt0;
    public long CleardAt1;
    public long ReceivedAt1;
    public long CleardAt2;
    public long ReceivedAt2;
}
