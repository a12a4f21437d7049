namespace Torvane0.Database;

/// <summary>One rock-paper-scissors event with its period.</summary>
public sealed class JyankenEntity : CommonUnlockEntity
{
    /// <summary>Art set of the event (the sprite swapper of the hands and buttons is switched to this resource number).</summary>
    public int resource_id { get; set; }
}
