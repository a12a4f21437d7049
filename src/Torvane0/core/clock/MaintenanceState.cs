namespace Torvane0.Common.Enum;

/// <summary>What the time service said about maintenance.</summary>
public enum MaintenanceState
{
    /// <summary>No maintenance is under way: the normal state.</summary>
    OutOfDate,

    OnMaintenance,

    /// <summary>The reply could not be fetched or read.</summary>
    Error,

    /// <summary>Not checked yet.</summary>
    Unknown,
}
