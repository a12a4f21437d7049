namespace Torvane0.Database;

/// <summary>The view of a match: flat, from behind the character or through its eyes.</summary>
public enum Mode3DType
{
    None = 0,
    TPS = 1,
    FPS = 2,
}
