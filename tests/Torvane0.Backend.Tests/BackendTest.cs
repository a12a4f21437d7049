/*
 * Holds what a backend test works with: a temporary folder, a clock that stands still until set,
 * and a list of the errors that hosts report. StartAsync and ConnectAsync record each host they
 * start, and DisposeAsync stops them. A reported error fails the test even when its own assertions
 * held.
 */
namespace Torvane0.Backend.Tests;

/// <summary>Gives each test a folder and a clock of its own, and stops the backends that it starts.</summary>
public abstract class BackendTest : IAsyncLifetime
{
    private readonly List<BackendHost> _hosts = [];
    private readonly List<string> _errors = [];

    protected string Folder { get; } = Directory.CreateTempSubdirectory("torvane-backend-").FullName;
    protected SettableClock Clock { get; } = new();

    /// <summary>
    /// Made anew on each use, but over the same folder, clock and error list, so a second start
    /// meets the data of the first.
    /// </summary>
    protected BackendOptions Options => new()
    {
        DataFolder = Path.Combine(Folder, "data"),
        ContentFolder = Path.Combine(Folder, "content"),
        Clock = Clock,
        OnError = _errors.Add,
    };

    public Task InitializeAsync() => Task.CompletedTask;

    public async Task DisposeAsync()
    {
        // Hosts stop before their folder is deleted, and the errors are checked last, so that a
        // failure there leaves no folder behind.
        await Task.WhenAll(_hosts.Select(host => host.StopAsync()));
        Directory.Delete(Folder, recursive: true);
        Assert.Empty(_errors);
    }

    protected async Task<BackendHost> StartAsync(BackendOptions? options = null)
    {
        var host = await BackendHost.StartAsync(options ?? Options);
        _hosts.Add(host);
        return host;
    }

    protected async Task<Wire> ConnectAsync(BackendOptions? options = null) => new((await StartAsync(options)).Invite);

    protected sealed class SettableClock : TimeProvider
    {
        public DateTimeOffset Now { get; set; } = new(2030, 1, 1, 0, 0, 0, TimeSpan.Zero);

        public override DateTimeOffset GetUtcNow() => Now;
    }
}
