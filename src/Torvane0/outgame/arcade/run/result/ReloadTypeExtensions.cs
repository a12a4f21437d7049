namespace Torvane0.Run.Ingame;

public enum ReloadType
{
    Before,
    Current,
    Next,
}

/// <summary>How far each choice moves along the stages.</summary>
public static class ReloadTypeExtensions
{
    public static int DiffIndex(this ReloadType reloadType) => (int)reloadType - 1;
}
