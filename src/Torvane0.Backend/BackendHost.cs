using System.Net;
using System.Net.Sockets;
using Torvane0.Realtime;

namespace Torvane0.Backend;

/// <summary>One running backend: time, content, scores, account transfer, the object store and the relay behind a single address.</summary>
public sealed class BackendHost : IAsyncDisposable
{
    private readonly BackendOptions _options;
    private readonly Deployment _deployment;
    private readonly BackendDatabase _database;
    private ListenAddress _address;
    private WebApplication? _server;
    private RelayServer? _relay;

    private BackendHost(BackendOptions options)
    {
        _options = options;
        _address = ListenAddress.Parse(options.Listen);
        if (options.Mode == BackendMode.Embedded && !_address.IsLoopback)
        {
            throw new BackendException($"The embedded backend listens on loopback only, not on {options.Listen}.");
        }

        if (options.RoomSize is < 1 or > byte.MaxValue)
        {
            throw new BackendException($"The room size must be from 1 to {byte.MaxValue}.");
        }

        _deployment = Deployment.Open(options);
        _database = new BackendDatabase(_deployment.DatabasePath);
        if (options.Mode == BackendMode.Served)
        {
            _database.Verify();
        }
    }

    /// <summary>All that a client needs to play against this backend.</summary>
    public Invite Invite => _deployment.InviteTo(_address);

    /// <summary>Where a served backend has written its invite.</summary>
    public string InvitePath => _deployment.InvitePath;

    /// <summary>Whether clients are told that the service is down for maintenance. Takes effect at once and outlasts a restart.</summary>
    public bool Maintenance
    {
        get => _deployment.Maintenance;
        set => _deployment.Maintenance = value;
    }

    /// <summary>Returns once the backend is listening. The work runs on the thread pool, so the caller can start up meanwhile.</summary>
    /// <exception cref="BackendException">The options are wrong, the port is taken or the data folder is unusable.</exception>
    public static Task<BackendHost> StartAsync(BackendOptions options) => Task.Run(async () =>
    {
        var host = new BackendHost(options);
        await host.ListenAsync();
        if (options.Mode == BackendMode.Served)
        {
            host.Invite.Write(host.InvitePath);
        }
        else if (options.Middleware is null)
        {
            _ = Task.Run(host.WarmUpAsync);
        }

        return host;
    });

    /// <summary>Stops listening and drops every connection, as an outage would.</summary>
    public Task StopAsync() => Task.Run(async () =>
    {
        StopRelay();
        if (Interlocked.Exchange(ref _server, null) is { } server)
        {
            await server.StopAsync(new CancellationToken(canceled: true));
            await server.DisposeAsync();
        }

        _database.Close();
    });

    /// <summary>Takes the relay alone down, and with it every room.</summary>
    public void StopRelay() => Interlocked.Exchange(ref _relay, null)?.Dispose();

    /// <summary>Listens again, on the same port, after <see cref="StopAsync"/>.</summary>
    public Task ResumeAsync() => _server is null ? Task.Run(ListenAsync) : Task.CompletedTask;

    public ValueTask DisposeAsync() => new(StopAsync());

    private async Task ListenAsync()
    {
        var server = WebServer.Create(_address, _deployment.Certificate, _options);
        MapServices(server);
        try
        {
            await server.StartAsync();
        }
        catch (Exception error) when (error is IOException or SocketException)
        {
            await server.DisposeAsync();
            throw new BackendException($"Cannot listen on {_address}: {error.GetBaseException().Message}.", error);
        }

        var address = _address with { Port = new Uri(server.Urls.First()).Port };
        _relay = StartRelay(address);
        if (_relay is not null)
        {
            (_address, _server) = (address, server);
            return;
        }

        await server.DisposeAsync();
        // A port that was free for TCP may be taken for UDP; when any port will do, try another.
        await (_address.Port == 0 ? ListenAsync() : throw new BackendException($"Cannot listen on {_address}: the UDP port is taken."));
    }

    private RelayServer? StartRelay(ListenAddress address) =>
        RelayServer.TryStart(new RelayOptions(new IPEndPoint(address.Ip, address.Port), _deployment.Keys.RelayKey)
        {
            Clock = _options.Clock,
            OnError = error => _options.OnError?.Invoke($"relay: {error}"),
        });

    /// <summary>The first request costs a tenth of a second of set-up, which is better spent while the game is still starting.</summary>
    private async Task WarmUpAsync()
    {
        using var client = new HttpClient(new SocketsHttpHandler { UseProxy = false });
        await ((Task)client.GetStringAsync(Invite.Address + TimeEndpoint.Route)).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
    }

    private void MapServices(IEndpointRouteBuilder routes)
    {
        var keys = _deployment.Keys;
        var cipher = new ReplyCipher(keys);
        new TimeEndpoint(_options.Clock, cipher, _deployment).Map(routes);
        new ContentEndpoints(_options, keys.BundleKey).Map(routes);
        new ScoreEndpoints(new ScoreBoard(_database), cipher).Map(routes);
        new TransferEndpoints(new TransferCodes(_database, _options.Clock), cipher).Map(routes);
        new ObjectEndpoints(_deployment.ObjectsFolder, new RequestSignature(keys.StoreAccessKey, keys.StoreSecretKey)).Map(routes);
    }
}
