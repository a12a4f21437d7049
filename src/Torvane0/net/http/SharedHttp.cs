using System.Net.Security;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

namespace Torvane0.Net;

/// <summary>Every request of the client goes through here, so that the pinned certificate always counts.</summary>
public static class SharedHttp
{
    private const int ChunkBytes = 64 * 1024;
    private const int LargestExpected = 16 * 1024 * 1024;

    /// <summary>A long request may take a quarter of an hour, but not in silence: the player is waiting behind the overlay.</summary>
    private static readonly TimeSpan LongestSilence = TimeSpan.FromSeconds(NetworkClient.DefaultTimeOut);

    public static HttpMessageHandler Handler { get; } = new TrustRouter();

    private static HttpClient Client { get; } = new(Handler, disposeHandler: false) { Timeout = Timeout.InfiniteTimeSpan };

    /// <summary>Fetches a file that may be large, or throws. Use it inside <c>Background.Run</c>.</summary>
    public static async Task<byte[]> DownloadAsync(string url)
    {
        using var limit = new CancellationTokenSource(TimeSpan.FromSeconds(MWUtil.Time.TimeOutSeconds));
        using var request = new HttpRequestMessage(HttpMethod.Get, url);
        using var response = await SendAsync(request, limit.Token);
        return await ReadBodyAsync(response.EnsureSuccessStatusCode(), limit.Token);
    }

    /// <summary>Ends with the reply's head; <see cref="ReadBodyAsync"/> gets the rest. Use both inside <c>Background.Run</c>.</summary>
    public static async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        using var silence = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken);
        silence.CancelAfter(LongestSilence);
        return await Client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, silence.Token);
    }

    public static async Task<byte[]> ReadBodyAsync(HttpResponseMessage response, CancellationToken cancellationToken)
    {
        using var silence = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken);
        using var wire = await response.Content.ReadAsStreamAsync(cancellationToken);
        // A stream that has to grow leaves more garbage than it holds. The reply's own word for its length is only trusted so far.
        var expected = (int)Math.Min(response.Content.Headers.ContentLength ?? 0, LargestExpected);
        var (body, chunk) = (new MemoryStream(expected), new byte[ChunkBytes]);
        try
        {
            for (var count = -1; count != 0; body.Write(chunk, 0, count))
            {
                silence.CancelAfter(LongestSilence);
                count = await wire.ReadAsync(chunk, silence.Token);
            }
        }
        catch (IOException error)
        {
            throw new HttpRequestException("The reply broke off.", error);
        }

        return body.Length == body.Capacity ? body.GetBuffer() : body.ToArray();
    }

    /// <summary>With a pinned fingerprint only that certificate is accepted; without one, whatever the system trusts.</summary>
    internal static bool IsTrusted(X509Certificate? certificate, SslPolicyErrors errors)
    {
        var pinned = ServerSettings.Current.CertificateFingerprint;
        return pinned.Length == 0
            ? errors == SslPolicyErrors.None
            : pinned.Equals(certificate?.GetCertHashString(HashAlgorithmName.SHA256), StringComparison.OrdinalIgnoreCase);
    }

    /// <summary>The fingerprint is the backend's own. Any other server, such as another object store, is for the system to judge.</summary>
    private sealed class TrustRouter : HttpMessageHandler
    {
        private readonly HttpMessageInvoker _backend = new(CreatePool((_, certificate, _, errors) => IsTrusted(certificate, errors)));
        private readonly HttpMessageInvoker _others = new(CreatePool(null));

        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
            (IsBackend(request.RequestUri) ? _backend : _others).SendAsync(request, cancellationToken);

        private static bool IsBackend(Uri? address) =>
            Uri.TryCreate(ServerSettings.Current.TimeRoot, UriKind.Absolute, out var backend) && backend.Authority == address?.Authority;

        private static SocketsHttpHandler CreatePool(RemoteCertificateValidationCallback? judge) => new()
        {
            UseProxy = false,
            UseCookies = false,
            PooledConnectionLifetime = TimeSpan.FromMinutes(5),
            SslOptions = { RemoteCertificateValidationCallback = judge },
        };
    }
}
