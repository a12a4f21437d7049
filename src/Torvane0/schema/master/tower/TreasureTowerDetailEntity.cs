namespace Torvane0.Database;

/// <summary>A floor of a treasure tower.</summary>
public sealed class TreasureTowerDetailEntity : CommonMasterEntity
{
    /// <summary>The <c>TowerDetailEntity</c> row that defines the floor's stage.</summary>
    public int detail_id { get; set; }

    /// <summary>Ticket count shown on the floor's cell.</summary>
    public int ticket { get; set; }
}
