namespace Torvane0.Database;

/// <summary>A device model that is no longer supported.</summary>
[Table("deprecated_device")]
public sealed class DeprecatedDeviceEntity : CommonMasterEntity
{
    [Column("name")] public string Name { get; init; } = "";

    /// <summary>The model is deprecated.</summary>
    [Column("is_deprecated")] public bool IsDeprecated { get; init; }
}
