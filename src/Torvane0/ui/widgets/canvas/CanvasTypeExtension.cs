/*
 * Gives each CanvasType the number that CanvasSortOrder sets as a canvas's sorting order within
 * the UI layer.
 */
namespace Torvane0.UI;

public enum CanvasType
{
    OutgameCommonFooter,
    OutgameBackground,
    OutgameMainContents,
    LoginBonusVideo,
    LoginBonusContents,
    DummyBanners,
    ContinuousLoginBonusShadow,
    LoginBonusBackground,
    AttackHome,
    GachaResult,
}

/// <summary>The drawing order of each canvas.</summary>
public static class CanvasTypeExtension
{
    /// <summary>
    /// The numbers decide, not the order of the enum: the login bonus stacks background 12, video
    /// 13 and contents 14. The fallback 0 is for values outside the enum.
    /// </summary>
    public static int SortOrder(this CanvasType type) => type switch
    {
        CanvasType.OutgameBackground => -1,
        CanvasType.OutgameMainContents => 1,
        CanvasType.AttackHome => 10,
        CanvasType.OutgameCommonFooter => 11,
        CanvasType.LoginBonusBackground or CanvasType.GachaResult => 12,
        CanvasType.LoginBonusVideo => 13,
        CanvasType.LoginBonusContents => 14,
        CanvasType.ContinuousLoginBonusShadow => 30,
        CanvasType.DummyBanners => 501,
        _ => 0,
    };
}
