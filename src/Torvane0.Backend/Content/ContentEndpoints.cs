/*
 * Maps the download routes and answers each request with a whole file from the content build, or
 * with 404. Each handler goes through ReadAsync, which checks the name and loads the file, and
 * then through ReplyAsync. Bundles alone take a step between the two: they are scrambled in memory
 * and, when pacing is on, held back until their turn.
 */
namespace Torvane0.Backend;

/// <summary>The content server. Files are read at each request, so a rebuild reaches running clients.</summary>
internal sealed class ContentEndpoints(BackendOptions options, int bundleKey)
{
    private const int ScrambledBytes = 49;

    private readonly string _root = Path.Combine(Path.GetFullPath(options.ContentFolder), "served");
    private readonly string _master = Path.GetFullPath(
        Path.Combine(options.MasterContentFolder ?? options.ContentFolder, "served", "master", options.MasterVariant));

    public void Map(IEndpointRouteBuilder routes)
    {
        // Map runs again for each new server, so a resumed backend begins with a fresh pacer.
        var pacer = options.PaceFirstDownload ? new DownloadPacer(Path.Combine(_root, "res", "MWMap")) : null;

        // One build serves every resource version and platform.
        routes.MapGet("/prd/{name}", context => SendAsync(context, _master));
        routes.MapGet("/prd/res/{version}/{platform}/{**name}", context => SendBundleAsync(context, pacer));
        // The literal segment outranks the catch-all above, so these files go out unscrambled.
        routes.MapGet("/prd/res/{version}/{platform}/addressables/{**name}", context => SendAsync(context, "addressables"));
        routes.MapGet("/dev/res/{version}/{platform}/addressables/{**name}", context => SendAsync(context, "addressables"));
        routes.MapGet("/iso/{**name}", context => SendAsync(context, "iso"));
        routes.MapGet("/pages/{name}", async context => await ReplyAsync(context, await ReadAsync(context, "pages"), "text/html"));
    }

    private async Task SendAsync(HttpContext context, string folder) => await ReplyAsync(context, await ReadAsync(context, folder));

    /// <summary>The build stores bundles plain, so that one build fits every deployment; the key is applied on the way out.</summary>
    private async Task SendBundleAsync(HttpContext context, DownloadPacer? pacer)
    {
        byte[]? bundle = await ReadAsync(context, "res");
        if (bundle is not null)
        {
            Scramble(bundle);
            await (pacer?.WaitForTurnAsync(NameOf(context), context.RequestAborted) ?? Task.CompletedTask);
        }

        await ReplyAsync(context, bundle);
    }

    private void Scramble(byte[] bundle)
    {
        // Key 10 with 1000 bytes gives 1010, whose low byte is 242. With 246 bytes the sum is 256
        // and the mask 0, which would change nothing, so the key's own low byte, 10, is used.
        byte mask = (byte)(bundleKey + bundle.Length);
        foreach (ref byte value in bundle.AsSpan(0, Math.Min(ScrambledBytes, bundle.Length)))
        {
            value ^= mask == 0 ? (byte)bundleKey : mask;
        }
    }

    private async Task<byte[]?> ReadAsync(HttpContext context, string folder)
    {
        string name = NameOf(context);
        // Path.Combine drops _root when the folder is absolute, as _master is. The path is touched
        // only after the name has passed the check.
        string path = Path.Combine(_root, folder, name);
        return Names.IsPathInside(name) && File.Exists(path) ? await File.ReadAllBytesAsync(path, context.RequestAborted) : null;
    }

    private static string NameOf(HttpContext context) => context.GetRouteValue("name") as string ?? "";

    private static Task ReplyAsync(HttpContext context, byte[]? file, string type = "application/octet-stream") => file is null
        ? context.ReplyAsync("No such file.", StatusCodes.Status404NotFound)
        : context.ReplyAsync(file, type);
}
