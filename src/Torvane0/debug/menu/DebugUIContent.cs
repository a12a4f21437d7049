namespace Torvane0.Debugging;

/// <summary>Marks a piece of debug interface that lies in a game's scene, and the side that it is meant for.</summary>
public sealed class DebugUIContent : Component
{
    public HumanOrBlue Team { get; init; }
}
