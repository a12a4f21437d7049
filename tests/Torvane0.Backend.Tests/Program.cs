using Torvane0.Backend;

// Serves the given data folder until killed, or until the test that started it goes away.
await using var host = await BackendHost.StartAsync(new BackendOptions
{
    DataFolder = args[0],
    ContentFolder = args[0],
    Mode = BackendMode.Served,
});
Console.WriteLine(host.InvitePath);
await Console.In.ReadToEndAsync();
