namespace Torvane0.Ingame;

/// <summary>The scenes in which a match is played. The driver adds the HUD, the map and the characters.</summary>
public static class MatchScenes
{
    [Scene(nameof(SceneType.Ingame))]
    public static Node Match() => new("", Node.Create<Mode3DService>(), Node.Create<CameraManager>(), Node.Create<MainController>());

    /// <summary>The practice match, played while the bundles download.</summary>
    [Scene(nameof(SceneType.ResourceDL), BuiltIn = true)]
    public static Node Practice() => Match();
}
