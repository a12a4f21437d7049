namespace Torvane0.UI;

/// <summary>Gives its node a canvas of its own, drawn in the place of its type: <c>.With(new CanvasSortOrder(type))</c>.</summary>
public sealed class CanvasSortOrder(CanvasType type) : Component
{
    protected override void OnCreate()
    {
        var canvas = GetComponent<Canvas>() ?? Node.AddComponent(new Canvas { RenderMode = DrawSpace.Camera });
        (canvas.SortingLayer, canvas.SortingOrder) = (SortingLayer.UI, type.SortOrder());
    }
}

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

public static class CanvasTypeExtension
{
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
