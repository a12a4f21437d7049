/*
 * Maps each kind of result to the prefab of its screen and creates it under a given parent.
 */
namespace Torvane0.Ingame.Result;

/// <summary>The kinds of result screen.</summary>
public enum ResultType
{
    None,
    GameOver,
    GameWin,
    /// <summary>
    /// Uses the same prefab as an ordinary win.
    /// </summary>
    GameInfection,
    GameOverRace,
    GameRaceWin,
    GpRaceWin,
    GpRaceGameOver,
    GameWinEx,
    GameOverEx,
}

/// <summary>The panel of each kind of result.</summary>
public static class ResultTypeExtension
{
    /// <summary>
    /// Returns null when the type has no template, so callers must be ready for no screen at all.
    /// </summary>
    public static ResultController? GeneratePanel(this ResultType type, Node? parent) =>
        TemplateOf(type)?.InstantiateThis<ResultController>(parent)?.Filling();

    /// <summary>
    /// Race and grand prix results share the plain win and defeat prefabs; only the Ex kinds have
    /// their own. None, or a new value not listed here, yields null.
    /// </summary>
    private static PrefabsType? TemplateOf(ResultType type) => type switch
    {
        ResultType.GameOver or ResultType.GameOverRace or ResultType.GpRaceGameOver => PrefabsType.GameOver,
        ResultType.GameWin or ResultType.GameInfection or ResultType.GameRaceWin or ResultType.GpRaceWin => PrefabsType.GameWin,
        ResultType.GameWinEx => PrefabsType.GameWinEx,
        ResultType.GameOverEx => PrefabsType.GameOverEx,
        _ => null,
    };
}
