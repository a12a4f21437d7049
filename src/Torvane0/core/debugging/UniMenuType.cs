namespace Torvane0.Common.Enum;

/// <summary>Developer menu entries that are remembered by name.</summary>
public enum UniMenuType
{
    SkipFetchMaster,
    SkipFetchRanking,
    UseAssetBundle,
    ForceMaintenanceNow,
    UseNtpForPrd,
    SkipFetchNTP,
}
