namespace Torvane0.Database;

/// <summary>The clear state of a running stage.</summary>
public static class PlayerRunMapEntityExtension
{
    public static bool HasCleard(this PlayerRunMapEntity runMap) => runMap.HasCleardInt > 0;

    public static bool HasCompleted(this PlayerRunMapEntity runMap) => runMap.HasCleardInt > 1;
}
