namespace Torvane0.Backend;

/// <summary>A problem that whoever starts the backend can mend. The message is one line, fit to print as it is.</summary>
public sealed class BackendException(string message, Exception? cause = null) : Exception(message, cause);
