namespace Torvane0.Database;

/// <summary>One treasure-tower event, a range of consecutive tower ids.</summary>
public sealed class TreasureTowerGroupEntity : CommonMasterEntity
{
    /// <summary>Id of the first <c>TreasureTowerEntity</c> of the event; its start date opens the event.</summary>
    public int tower_start_id { get; set; }

    /// <summary>Id of the last <c>TreasureTowerEntity</c> (inclusive); its end date closes the event.</summary>
    public int tower_end_id { get; set; }
}
