namespace Torvane0.Database;

/// <summary>A chapter of the campaign.</summary>
public sealed class AttackWorldEntity : CommonMasterEntity
{
    /// <summary>Chapter name, the prefix of wave titles "{0}{1}-{2}" (title, area, stage).</summary>
    public string title { get; set; } = "";
}
