using Microsoft.AspNetCore.Http;
using Torvane0.Backend;
using Torvane0.Desktop;

namespace Torvane0.Tests;

/// <summary>
/// A real backend on the engine's wall clock, which the game's <see cref="ServerSettings"/> point at until it is disposed.
/// </summary>
public sealed class TestBackend : IDisposable
{
    private readonly List<string> _requests = [];
    private readonly ServerSettings _settingsBefore = ServerSettings.Current;

    /// <param name="contentFolder">The output of a content build, for tests that download.</param>
    public TestBackend(string? contentFolder = null, BackendMode mode = BackendMode.Embedded)
    {
        Host = BackendHost.StartAsync(new BackendOptions
        {
            DataFolder = Folder,
            ContentFolder = contentFolder ?? Folder,
            Mode = mode,
            Clock = WallClock.Provider,
            Middleware = Intercept,
            OnError = Log.Error,
        }).GetAwaiter().GetResult();
        ServerSettings.Current = Host.Invite.ToServerSettings();
        AwsAPIClient.Init();
    }

    /// <summary>The backend's data folder.</summary>
    public string Folder { get; } = Directory.CreateTempSubdirectory("torvane-backend-").FullName;

    public BackendHost Host { get; }

    /// <summary>While set, handles each request first: it may answer in the backend's place, or pass the request on.</summary>
    public Func<HttpContext, RequestDelegate, Task>? Fault { get; set; }

    /// <summary>The path of every request so far.</summary>
    public string[] Requests
    {
        get
        {
            lock (_requests)
            {
                return [.. _requests];
            }
        }
    }

    /// <summary>Gives a profile this deployment's keys, as start-up's copy of the key file would.</summary>
    public void WriteKeyFile(string folder) =>
        File.WriteAllText(Path.Combine(Directory.CreateDirectory(folder).FullName, EasySaveUtility.KeyFileName), Host.Invite.KeyFile);

    /// <summary>Serves that many more requests, then drops every connection until <see cref="Fault"/> is cleared.</summary>
    public void GoDownAfter(int requests) => Fault = (context, next) =>
    {
        if (Interlocked.Decrement(ref requests) >= 0)
        {
            return next(context);
        }

        context.Abort();
        return Task.CompletedTask;
    };

    /// <summary>Answers every request with this text until <see cref="Fault"/> is cleared.</summary>
    public void Answer(string text, int status = StatusCodes.Status200OK) => Fault = (context, _) =>
    {
        context.Response.StatusCode = status;
        return context.Response.WriteAsync(text);
    };

    public void Stop() => Host.StopAsync().GetAwaiter().GetResult();

    public void Resume() => Host.ResumeAsync().GetAwaiter().GetResult();

    public void Dispose()
    {
        Stop();
        ServerSettings.Current = _settingsBefore;
        Directory.Delete(Folder, recursive: true);
    }

    private Task Intercept(HttpContext context, RequestDelegate next)
    {
        lock (_requests)
        {
            _requests.Add(context.Request.Path);
        }

        return Fault?.Invoke(context, next) ?? next(context);
    }
}
