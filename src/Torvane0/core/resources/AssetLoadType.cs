namespace Torvane0.Common.Enum;

/// <summary>Whether a resource comes with the downloaded bundles or with the application.</summary>
public enum AssetLoadType
{
    AssetBundle,
    Builtin,
}
