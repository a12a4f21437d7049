/*
 * Checks a backend over its whole life: starting or refusing to, stopping and resuming, keeping
 * its keys and data, and reporting faults. Hosts in this process come from StartAsync, and a Wire
 * built from a host's Invite talks to them. Where a test must kill or halt the server, Serve runs
 * this assembly as a child process, and the first line the child prints leads to its invite.
 * DisposeAsync in the base class also takes part, since it fails a test whose hosts reported an
 * error.
 */
using System.Diagnostics;
using System.Net.Security;
using System.Net.Sockets;
using Torvane0.Realtime;

namespace Torvane0.Backend.Tests;

public sealed class HostTests : BackendTest
{
    [Fact]
    public async Task TellsItsClockAndFollowsTheMaintenanceSetting()
    {
        var host = await StartAsync();
        var wire = new Wire(host.Invite);
        // Set after the start, so the reply is right only if the host asks the clock again. The
        // milliseconds become seconds with a fraction: 1893456000250 is 1893456000.25.
        Clock.Now = DateTimeOffset.FromUnixTimeMilliseconds(1893456000250);
        var reply = await wire.GetAsync("/api/ast");
        Assert.Equal(("1893456000.25", false), (wire.Decipher(reply["st"]), (bool)reply["mn"]!));

        host.Maintenance = true;
        Assert.True((bool)(await wire.GetAsync("/api/ast"))["mn"]!);

        // The same wire works after the pause, so the host comes back at its old address, and the
        // maintenance setting outlives the stop.
        await host.StopAsync();
        await Assert.ThrowsAsync<HttpRequestException>(() => wire.GetAsync("/api/ast"));
        await host.ResumeAsync();
        Assert.True((bool)(await wire.GetAsync("/api/ast"))["mn"]!);
    }

    [Fact]
    public async Task KeysAreMadeOnceAndNeverReplaced()
    {
        var first = await StartAsync();
        Assert.Matches("^x'[0-9a-f]{64}'$", (string)new Wire(first.Invite).Keys["DBKey"]!);
        Assert.Equal(first.Invite.KeyFile, (await StartAsync()).Invite.KeyFile);
        // Folder itself is a different data folder from its subfolder "data", so it gets keys of
        // its own.
        Assert.NotEqual(first.Invite.KeyFile, (await StartAsync(Options with { DataFolder = Folder })).Invite.KeyFile);

        string keys = Path.Combine(Options.DataFolder, "keys.json");
        // A key file without its keys is refused and left as it is, not filled in.
        File.WriteAllText(keys, "{}");
        await Assert.ThrowsAsync<BackendException>(() => StartAsync());
        Assert.Equal("{}", File.ReadAllText(keys));

        // With the known key file in the options, a start succeeds both over the emptied file and
        // with no file at all.
        var withSave = Options with { KnownKeyFile = first.Invite.KeyFile };
        Assert.Equal(first.Invite.KeyFile, (await StartAsync(withSave)).Invite.KeyFile);
        File.Delete(keys);
        Assert.Equal(first.Invite.KeyFile, (await StartAsync(withSave)).Invite.KeyFile);
    }

    [Theory]
    [InlineData("keys.json")]
    [InlineData("certificate.pfx")]
    public async Task AFolderThatHasServedIsNotServedWithNewSecrets(string lost)
    {
        var served = Options with { Mode = BackendMode.Served };
        await using (await StartAsync(served))
        {
            // Deleted while the host still runs, so stopping it must not write the file back
            // either.
            File.Delete(Path.Combine(Options.DataFolder, lost));
        }

        Assert.Contains(lost, (await Assert.ThrowsAsync<BackendException>(() => StartAsync(served))).Message);
        Assert.False(File.Exists(Path.Combine(Options.DataFolder, lost)));
    }

    [Fact]
    public async Task BadStartsAreExplained()
    {
        string taken = new Uri((await StartAsync()).Invite.Address).Authority;
        // A port in use, port 0, a port without an address, and a port above 65535. Each message
        // must repeat the setting it refuses.
        foreach (string listen in new[] { taken, "0.0.0.0:0", "7777", "127.0.0.1:99999" })
        {
            var error = await Assert.ThrowsAsync<BackendException>(() => StartAsync(Options with { Listen = listen }));
            Assert.Contains(listen, error.Message);
        }

        await Assert.ThrowsAsync<BackendException>(() => StartAsync(Options with { RoomSize = 300 }));
        string database = Path.Combine(Folder, "backend.db");
        File.WriteAllText(database, "not a database");
        // With the keys in place, a lost key file cannot be the reason for the refusal, which has
        // to name the database.
        File.Copy(Path.Combine(Options.DataFolder, "keys.json"), Path.Combine(Folder, "keys.json"));
        var served = Options with { DataFolder = Folder, Mode = BackendMode.Served };
        Assert.Contains(database, (await Assert.ThrowsAsync<BackendException>(() => StartAsync(served))).Message);

        string invite = Path.Combine(Folder, "invite.json");
        // The file does not exist yet; afterwards it holds an address and nothing else, which is
        // refused as well.
        Assert.Throws<BackendException>(() => Invite.Read(invite));
        File.WriteAllText(invite, """{"address":"https://example.test"}""");
        Assert.Throws<BackendException>(() => Invite.Read(invite));
    }

    [Fact]
    public async Task WhatWasAcknowledgedSurvivesAKill()
    {
        const string Key = "pelvo/data_migration/9/SAVE.db";
        using var child = Serve();
        // Waiting for this line also waits until the child is ready to be used.
        var invite = Invite.Read((await child.StandardOutput.ReadLineAsync())!);
        var before = new Wire(invite);
        string token = await before.SendScoreAsync("ann", await before.RegisterAsync("ann"), "70");
        // One code is redeemed before the kill and one after, to show that both the unused and the
        // used state are kept.
        string kept = await before.IssueCodeAsync("user"), spent = await before.IssueCodeAsync("user");
        Assert.True(await before.RedeemAsync(spent, "user"));
        await before.PutAsync(Key, "save");

        // A kill leaves the child no chance to write anything more, so what is found later was
        // stored by the time it was acknowledged. Waiting for the exit frees the port and the
        // files for the next host.
        child.Kill();
        await child.WaitForExitAsync();

        // The invite contains the address, so it can only be equal if the new host listens on the
        // same port.
        var restarted = Options with { Mode = BackendMode.Served, Listen = new Uri(invite.Address).Authority, Clock = TimeProvider.System };
        Assert.Equal(invite, (await StartAsync(restarted)).Invite);
        Assert.StartsWith("https://", invite.Address);
        var after = new Wire(invite);
        Assert.Equal(70, (int)(await after.StandingAsync("ann"))["score"]!);
        // The token was issued before the kill and must still be accepted.
        await after.SendScoreAsync("ann", token, "80");
        Assert.Equal((true, false), (await after.RedeemAsync(kept, "user"), await after.RedeemAsync(spent, "user")));
        Assert.Equal("save", await after.ReadAsync(Key));
    }

    [Fact]
    public async Task AServerThatWasStoppedForAMomentStillTakesPlayers()
    {
        using var child = Serve();
        var relay = Invite.Read((await child.StandardOutput.ReadLineAsync())!).Relay;
        // Halts the child for 200 ms and lets it run on; the signals need a Unix system.
        foreach (string signal in new[] { "-STOP", "-CONT" })
        {
            await Process.Start("kill", [signal, $"{child.Id}"]).WaitForExitAsync();
            await Task.Delay(200);
        }

        using var player = new RealtimeClient();
        player.Connect(inbox => new UdpLink(new LinkOptions(relay.Host, relay.Port, relay.Key), inbox));
        // Dispatch runs in each round to take in what has arrived. The wait ends after 200 rounds
        // of 100 ms, about 20 seconds.
        for (int i = 0; i < 200 && !player.IsConnectedAndReady; i++)
        {
            await Task.Delay(100);
            player.Dispatch();
        }

        // Killed before the assertion, because disposing of a Process does not end it and a
        // failure would leave the child running.
        child.Kill();
        await child.WaitForExitAsync();
        Assert.True(player.IsConnectedAndReady);
    }

    [Fact]
    public async Task AnUploadThatBreaksOffIsNoFaultOfTheServer()
    {
        var address = new Uri((await StartAsync(Options with { Mode = BackendMode.Served })).Invite.Address);
        for (int i = 0; i < 10; i++)
        {
            // Even rounds close with a linger time of 0, which resets the connection; odd rounds
            // close it normally.
            bool isReset = i % 2 == 0;
            using var line = new TcpClient(address.Host, address.Port) { LingerState = new LingerOption(isReset, 0) };
            using var stream = new SslStream(line.GetStream(), leaveInnerStreamOpen: true, (_, _, _, _) => true);
            await stream.AuthenticateAsClientAsync(address.Host);
            // The head promises 9 bytes that are never sent. Because of the Expect header the
            // server answers as soon as it wants the body, so the read below proves that it is
            // waiting for it.
            await stream.WriteAsync("POST /api/v2/appData HTTP/1.1\r\nHost: a\r\nContent-Length: 9\r\nExpect: 100-continue\r\n\r\n"u8.ToArray());

            // The server asks for the body, and gets the head of a record at most.
            Assert.NotEqual(0, await stream.ReadAsync(new byte[99]));
            if (!isReset)
            {
                // Written beneath the encryption: the head of a TLS record that announces 256
                // bytes (1, 0), none of which follow.
                await line.GetStream().WriteAsync(new byte[] { 23, 3, 3, 1, 0 });
            }

            // Closes the socket under the SslStream, so TLS gets no proper ending. The test's real
            // assertion is the empty error list in DisposeAsync.
            line.Client.Close();
        }
    }

    [Fact]
    public async Task AFaultOfTheDatabaseIsReported()
    {
        // A list of its own, because an error in the shared one would fail the test in
        // DisposeAsync.
        var errors = new List<string>();
        var wire = await ConnectAsync(Options with { OnError = errors.Add });
        await wire.IssueCodeAsync("user");
        Assert.Empty(errors);

        // A second connection to the running host's file removes the table that the next request
        // needs. That request must not throw here, and must report exactly one error.
        var database = new BackendDatabase(Path.Combine(Options.DataFolder, "backend.db"));
        database.Change("DROP TABLE transfer");
        database.Close();
        await wire.IssueCodeAsync("user");
        Assert.Contains("database error", Assert.Single(errors));
    }

    /// <summary>
    /// The child is not among the recorded hosts, so the test that starts it must also kill it.
    /// Output is redirected so that the test can read the line about the invite.
    /// </summary>
    private Process Serve() => Process.Start(
        new ProcessStartInfo("dotnet", [typeof(HostTests).Assembly.Location, Options.DataFolder])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
        })!;
}
