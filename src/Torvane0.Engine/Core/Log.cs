namespace Torvane0.Engine;

public enum LogLevel { Info, Warning, Error }

/// <summary>The engine's log. The host decides where lines go; tests and scripts fail on any error.</summary>
public static class Log
{
    /// <summary>Raised on the thread that logs.</summary>
    public static event Action<LogLevel, string>? Written;

    /// <summary>When off, only errors are written.</summary>
    public static bool IsVerbose { get; set; } = true;

    public static void Info(string message) => Write(LogLevel.Info, message);

    public static void Warning(string message) => Write(LogLevel.Warning, message);

    public static void Error(string message) => Write(LogLevel.Error, message);

    /// <summary>Logs anything but a cancellation, which is how tasks normally end with their owner.</summary>
    public static void Exception(Exception exception)
    {
        if (exception is not OperationCanceledException)
            Error(exception.ToString());
    }

    /// <summary>Runs somebody else's callback so that its failure is logged and the caller goes on.</summary>
    public static void Guard(Action? callback) => Guard(callback, static action => action?.Invoke());

    /// <inheritdoc cref="Guard(Action)"/>
    public static void Guard<T>(T state, Action<T> callback)
    {
        try
        {
            callback(state);
        }
        catch (Exception exception)
        {
            Exception(exception);
        }
    }

    public static void Write(LogLevel level, string message)
    {
        if (IsVerbose || level == LogLevel.Error)
            Written?.Invoke(level, message);
    }
}
