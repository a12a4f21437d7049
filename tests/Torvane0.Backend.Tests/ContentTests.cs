/*
 * Checks what a host serves from its content folder: the master variant, the bundles with their
 * scrambled heads, and the pace of a download. Publish puts files below "served", before or after
 * the start, and a Wire fetches them over HTTP. The pacing test drives a DownloadPacer directly,
 * without a host.
 */
using System.Diagnostics;

namespace Torvane0.Backend.Tests;

public sealed class ContentTests : BackendTest
{
    [Theory]
    [InlineData(BackendMode.Embedded, null, "solo")]
    [InlineData(BackendMode.Served, null, "standard")]
    [InlineData(BackendMode.Served, 2, "room-2")]
    public async Task ServesTheMasterVariantOfItsMode(BackendMode mode, int? roomSize, string variant)
    {
        // Only the expected variant is published, so no other can answer with the 7. The third
        // case shows that a room size overrides the mode's standard.
        Publish($"master/{variant}/version.json.encrypted.zip", [7]);
        var wire = await ConnectAsync(Options with { Mode = mode, RoomSize = roomSize });
        Assert.Equal([7], await wire.Http.GetByteArrayAsync("/prd/version.json.encrypted.zip"));
    }

    [Fact]
    public async Task ScramblesTheHeadsOfBundlesOnlyAndStaysInItsFolder()
    {
        var wire = await ConnectAsync();
        int key = (int)wire.Keys["ABCryptKey"]!;
        // Zeros let a scrambled head show its mask: 49 bytes of it, then the content unchanged.
        // When length and key add up to 512 the mask is still the key; at 513 it is 1.
        foreach (var (length, mask) in new[] { (256, key), (512 - key, key), (513 - key, 1) })
        {
            Publish("res/maps/a__mwd", new byte[length]);
            byte[] expected = [.. Enumerable.Repeat((byte)mask, 49), .. new byte[length - 49]];
            Assert.Equal(expected, await wire.Http.GetByteArrayAsync("/prd/res/1/Android/maps/a__mwd"));
        }

        Publish("addressables/se/tap", [1]);
        Assert.Equal([1], await wire.Http.GetByteArrayAsync("/prd/res/1/Android/addressables/se/tap"));
        // A missing file, a climb through escaped slashes and an absolute path. The host has made
        // keys.json, so NotFound there means refusal, not absence.
        foreach (string path in new[] { "/iso/none.mp4", "/iso/..%2F..%2F..%2Fdata%2Fkeys.json", $"/iso/{Options.DataFolder}/keys.json" })
        {
            Assert.Equal(HttpStatusCode.NotFound, (await wire.Http.GetAsync(path)).StatusCode);
        }
    }

    [Fact]
    public async Task PacesEachBundleOnceByItsShareOfTheDownload()
    {
        // Twenty bundles with equal entries make b7 a twentieth of the download.
        var names = Enumerable.Range(0, 20).Select(i => $"\"b{i}\":\"hash,1\"");
        Publish("res/MWMap", System.Text.Encoding.UTF8.GetBytes($"{{{string.Join(',', names)}}}"));
        var pacer = new DownloadPacer(Path.Combine(Options.ContentFolder, "served/res/MWMap"));

        // A name that is not in the list passes at once. b7 has to wait, but only the first time.
        Assert.True(pacer.WaitForTurnAsync("Map", default).IsCompleted);
        var elapsed = Stopwatch.StartNew();
        await pacer.WaitForTurnAsync("b7", default);
        Assert.InRange(elapsed.Elapsed.TotalSeconds, 0.45, 5);
        Assert.True(pacer.WaitForTurnAsync("b7", default).IsCompleted);
    }

    private void Publish(string name, byte[] bytes)
    {
        var file = new FileInfo(Path.Combine(Options.ContentFolder, "served", name));
        file.Directory!.Create();
        File.WriteAllBytes(file.FullName, bytes);
    }
}
