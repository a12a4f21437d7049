namespace Torvane0.Playtest;

/// <summary>The script is wrong, or the game did not do what it expects.</summary>
public sealed class ScriptException(string message) : Exception(message);
