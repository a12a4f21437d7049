/*
 * Wraps FirstOrDefault with a log message for a miss, sent to the given logger or else to
 * Log.Error.
 */
namespace Fenmoor.Shared.Extension;

/// <summary>Searches that log an error when they find nothing.</summary>
public static class EnumerableExtensions
{
    public static T? FirstOrDefaultWithLog<T>(
        this IEnumerable<T> source, Func<T, bool> predicate, string logMessage, Action<string>? logger = null)
    {
        var found = source.FirstOrDefault(predicate);
        // A miss is recognised by a null result, which only reference and nullable types can give.
        if (found is null)
            (logger ?? Log.Error)(logMessage);
        return found;
    }

    /// <summary>
    /// No space is put before the added text, so the caller supplies it.
    /// </summary>
    public static T? FirstOrDefaultWithAdditionalLog<T>(
        this IEnumerable<T> source, Func<T, bool> predicate, string additionalLogMessage, Action<string>? logger = null) =>
        source.FirstOrDefaultWithLog(predicate, $"{typeof(T).Name} is not found.{additionalLogMessage}", logger);
}
