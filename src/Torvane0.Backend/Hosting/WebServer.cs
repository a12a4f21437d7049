using System.Runtime.InteropServices;
using System.Security.Cryptography.X509Certificates;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;
using BadHttpRequestException = Microsoft.AspNetCore.Http.BadHttpRequestException;

namespace Torvane0.Backend;

/// <summary>Kestrel and routing alone. It starts with the game, so it has no configuration files, logging or signal handlers.</summary>
internal static class WebServer
{
    /// <summary>Forms and JSON bodies are a few hundred bytes. The object store raises the limit per request.</summary>
    private const int MaxBodyBytes = 8 * 1024;

    public static WebApplication Create(ListenAddress address, X509Certificate2? certificate, BackendOptions options)
    {
        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions { ContentRootPath = AppContext.BaseDirectory });
        builder.Services.AddRoutingCore().AddSingleton<IHostLifetime, OwnedLifetime>();
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel =>
        {
            kestrel.AddServerHeader = false;
            kestrel.Limits.MaxRequestBodySize = MaxBodyBytes;
            kestrel.Listen(address.Ip, address.Port, listener =>
            {
                listener.Protocols = HttpProtocols.Http1;
                if (certificate is not null)
                {
                    listener.UseHttps(certificate);
                }
            });
        });
        if (certificate is not null)
        {
            builder.WebHost.UseKestrelHttpsConfiguration();
        }

        var server = builder.Build();
        if (options.Middleware is not null)
        {
            server.Use(options.Middleware);
        }

        server.Use((context, next) => ReportFaultsAsync(context, next, options.OnError));
        return server;
    }

    private static async Task ReportFaultsAsync(HttpContext context, RequestDelegate next, Action<string>? onError)
    {
        try
        {
            await next(context);
        }
        catch (Exception error) when (error is not (BadHttpRequestException or OperationCanceledException)
            && !IsTornConnection(error)
            && !context.RequestAborted.IsCancellationRequested)
        {
            onError?.Invoke($"{context.GetEndpoint()?.DisplayName} failed with {Describe(error)}");
            throw;
        }
    }

    /// <summary>An error of the connection has the general code; one of the disk has the system's own.</summary>
    private static bool IsTornConnection(Exception error) =>
        error is IOException { HResult: unchecked((int)0x80131620) } and not DatabaseException;

    /// <summary>Neither the request's path nor the message of just any error: both can hold a transfer code.</summary>
    private static string Describe(Exception error) => error switch
    {
        DatabaseException => $"a database error: {error.Message}",
        IOException => $"a disk error: {Marshal.GetPInvokeErrorMessage(error.HResult & 0xFFFF)}",
        _ => $"{error.GetType().Name}\n{error.StackTrace}",
    };

    /// <summary>Leaves SIGINT and SIGTERM to the program that owns the process.</summary>
    private sealed class OwnedLifetime : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;

        public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
    }
}
