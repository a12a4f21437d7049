/*
 * Passes each line to the logger of the host's model, which is looked up per call, so logging
 * before the set-up throws.
 */
namespace Fenmoor.SharedOutGame.Lottery.Scripts;

/// <summary>Writes the lottery's lines to the host's log.</summary>
public static class LogHelper
{
    private const string _prefix = "SharedOutGame.Lottery";

    public static void Log(string message) => Write(LogLevel.Info, $"{_prefix}: {message}");

    public static void LogWarning(string message) => Write(LogLevel.Warning, $"{_prefix}: {message}");

    public static void LogError(string message) => Write(LogLevel.Error, $"{_prefix}: {message}");

    /// <summary>
    /// Writes the exception's full text, without the prefix that the other lines carry.
    /// </summary>
    public static void LogException(System.Exception exception) => Write(LogLevel.Error, exception.ToString());

    private static void Write(LogLevel level, string line) => LocatorHelper.ExternalLotteryModel.Logger?.Invoke(level, line);
}
