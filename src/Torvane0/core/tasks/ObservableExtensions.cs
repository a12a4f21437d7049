using System.Runtime.CompilerServices;

// In the root namespace, where the name wins over the stream library's class of the same name.
namespace Torvane0;

/// <summary>A bounded wait as a stream, and a subscription that ignores values.</summary>
public static class ObservableExtensions
{
    /// <summary>Emits the first frame in which the validator holds, or fails after <paramref name="timeout"/> seconds.</summary>
    public static Observable<long> WaitUntil(Func<bool> validator, int timeout) => Observable.Race(
        Observable.EveryUpdate().Where(_ => validator()).Select(_ => (long)Time.Frame).Take(1),
        Observable.ReturnOnCompleted<long>(Result.Failure(new TimeoutException()), TimeSpan.FromSeconds(timeout), Time.Scaled));

    /// <summary>Without <paramref name="onError"/>, a failure is logged under the subscriber's name.</summary>
    public static IDisposable SubscribeWith<T>(
        this Observable<T> source,
        Action? onNext,
        Action<Exception>? onError = null,
        [CallerFilePath] string file = "",
        [CallerMemberName] string member = "")
    {
        onError ??= error => Log.Error($"{Path.GetFileNameWithoutExtension(file)}: {member}: {error}");
        return source.Subscribe(_ => onNext?.Invoke(), onError, result =>
        {
            if (result.IsFailure)
            {
                onError(result.Exception);
            }
        });
    }
}
