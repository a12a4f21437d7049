namespace Torvane0.Database;

/// <summary>Kept for the layout of the event table.</summary>
public enum PlayerEventState
{
    None = 0,
}
