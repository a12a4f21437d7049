/*
 * Builds an extra stage's banner path; only Quellin adds a suffix, other kinds share one image.
 */
namespace Torvane0.Common.Enum;

/// <summary>The art of extra stages.</summary>
public static class ExStageTypeExt
{
    public static string GetBannerPath(this ExStageType type) =>
        $"{ResourcesData.PathTextures}ExStage/ExStageEnter{(type == ExStageType.Quellin ? "Quellin" : "")}";
}
