using System.Collections.Concurrent;
using Microsoft.AspNetCore.Http;

namespace Torvane0.Playtest;

public enum Fault
{
    None,

    /// <summary>Status 500.</summary>
    Error,

    /// <summary>Status 200 with a body that means nothing.</summary>
    Rubbish,

    /// <summary>The connection closes before any reply.</summary>
    Drop,

    /// <summary>The connection closes halfway through the body.</summary>
    Cut,

    /// <summary>No reply comes, for as long as the client cares to wait.</summary>
    Silence,
}

/// <summary>Watches the embedded backend's requests and spoils those that a script names.</summary>
public sealed class Faults
{
    private readonly ConcurrentDictionary<string, Fault> _byPath = new();

    /// <summary>The path of every request so far.</summary>
    public ConcurrentQueue<string> Requests { get; } = new();

    /// <summary>Chooses the fault of each request by its path, in place of those that were set.</summary>
    public Func<string, Fault>? Choose { get; set; }

    /// <summary>Applies to every request whose path holds the text.</summary>
    public void Set(string path, Fault fault) => _byPath[path] = fault;

    public async Task Handle(HttpContext context, RequestDelegate next)
    {
        string path = context.Request.Path.Value ?? "";
        Requests.Enqueue(path);
        switch (Choose?.Invoke(path) ?? _byPath.FirstOrDefault(rule => rule.Value != Fault.None && path.Contains(rule.Key)).Value)
        {
            case Fault.None:
                await next(context);
                break;
            case Fault.Error:
                context.Response.StatusCode = StatusCodes.Status500InternalServerError;
                break;
            case Fault.Rubbish:
                await context.Response.WriteAsync("<html>\u0001 not what was asked for");
                break;
            case Fault.Cut:
                await SendHalf(context, next);
                break;
            case Fault.Silence:
                await Task.Delay(Timeout.Infinite, context.RequestAborted).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
                break;
            default:
                context.Abort();
                break;
        }
    }

    private static async Task SendHalf(HttpContext context, RequestDelegate next)
    {
        var wire = context.Response.Body;
        using var whole = new MemoryStream();
        context.Response.Body = whole;
        await next(context);
        context.Response.ContentLength = whole.Length;
        await wire.WriteAsync(whole.ToArray().AsMemory(0, (int)whole.Length / 2));
        await wire.FlushAsync();
        context.Abort();
    }
}
