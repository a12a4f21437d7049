namespace Torvane0.Desktop;

/// <summary>Something that stops the game from starting and that the player can mend. The message is the one line to print.</summary>
public sealed class LaunchException(string message, Exception? cause = null) : Exception(message, cause);
