using System.Runtime.CompilerServices;

namespace Torvane0.Core;

/// <summary>The game's log. Production builds switch off everything but errors.</summary>
public static class Debug
{
    public static void Log(
        object? message, Node? context = null, [CallerFilePath] string file = "", [CallerMemberName] string member = "") =>
        Info(Prefixed(message, context, file, member));

    public static void LogWarning(
        object? message, Node? context = null, [CallerFilePath] string file = "", [CallerMemberName] string member = "") =>
        Warning(Prefixed(message, context, file, member));

    public static void LogError(
        object? message, Node? context = null, [CallerFilePath] string file = "", [CallerMemberName] string member = "") =>
        Error(Prefixed(message, context, file, member));

    public static void LogFormat(string format, params object?[] args) => Info(string.Format(format, args));

    public static void LogFormat(Node? context, string format, params object?[] args) => Info(At(string.Format(format, args), context));

    public static void LogException(Exception exception) => Engine.Log.Exception(exception);

    /// <summary>States an expectation for the reader. Nothing is checked.</summary>
    public static void Assert(bool condition, object? context = null)
    {
    }

    public static void DBLog(string message) => Info(message);
    public static void DBLogError(object? message) => Info($"{message}".Orange());
    public static void AdLog(object? message) => Info($"{message}".Yellow());
    public static void AdLogWarning(object? message) => Warning($"{message}");
    public static void AdLogError(object? message) => Error($"{message}");
    public static void ChallengeLog(string message) => Info(message.Cyan());
    public static void ChanceLog(string message) => Info(message);
    public static void AudioLog(string message) => Info(message);
    public static void ApiLog(string message) => Info(message.Cyan());
    public static void AnalyticsLog(string message) => Info(message.ZurezovBlue());
    public static void AssetBundleLog(object? message) => Info($"{message}");
    public static void GatiLogError(object? message) => Error($"{message}");
    public static void TestLog(object? message) => Info($"{message}".GachaObiYellow());

    private static void Info(string message) => Engine.Log.Info(message);
    private static void Warning(string message) => Engine.Log.Warning(message);
    private static void Error(string message) => Engine.Log.Error(message);

    // Files are named after their class. Unlike a stack walk this is cheap, and stays right inside tasks and lambdas.
    private static string Prefixed(object? message, Node? context, string file, string member) =>
        At($"[{Path.GetFileName(file).Split('.')[0]}#{member}] {message}", context);

    private static string At(string message, Node? context) => context is null ? message : $"{message} ({context.Name})";
}
