/*
 * Answers for a path from three sources in turn, two fixed character prefabs, the templates marked
 * BuiltIn and Assets.Builtin, and for a scene from a fixed list that a new built-in scene must
 * join.
 */
namespace Torvane0.AssetBundle.Runtime.IsBuiltin;

/// <summary>What ships inside the application, whichever way it is asked for.</summary>
public static class AssetIsBuiltin
{
    private static readonly string[] NetworkedCharacters = [CharaPrefabExtension.ObtainPath(0), CharaPrefabExtension.ObtainPath(2)];

    public static bool IsBuiltin(string path) =>
        NetworkedCharacters.Contains(path) || Templates.Find(path) is { BuiltIn: true } || Assets.Builtin.Contains(path);

    public static bool IsBuiltin(SceneType sceneType) =>
        sceneType is SceneType.Loading or SceneType.DataMigration or SceneType.PhotonCheck or SceneType.ResourceDL or SceneType.Horror;
}
