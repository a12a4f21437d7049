using System.Net.Security;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

namespace Torvane0.Net;

/// <summary>The one connection pool of the client. Every request goes through it, so that the pinned certificate always counts.</summary>
public static class SharedHttp
{
    public static HttpMessageHandler Handler { get; } = new SocketsHttpHandler
    {
        UseProxy = false,
        UseCookies = false,
        PooledConnectionLifetime = TimeSpan.FromMinutes(5),
        SslOptions = { RemoteCertificateValidationCallback = (_, certificate, _, errors) => IsTrusted(certificate, errors) },
    };

    /// <summary>Has no time-out of its own. Use it inside <c>Background.Run</c>.</summary>
    public static HttpClient Client { get; } = new(Handler, disposeHandler: false) { Timeout = Timeout.InfiniteTimeSpan };

    /// <summary>Fetches a file that may be large, or throws. Use it inside <c>Background.Run</c>.</summary>
    public static async Task<byte[]> DownloadAsync(string url)
    {
        using var limit = new CancellationTokenSource(TimeSpan.FromSeconds(MWUtil.Time.TimeOutSeconds));
        return await Client.GetByteArrayAsync(url, limit.Token);
    }

    /// <summary>With a pinned fingerprint only that certificate is accepted; without one, whatever the system trusts.</summary>
    internal static bool IsTrusted(X509Certificate? certificate, SslPolicyErrors errors)
    {
        var pinned = ServerSettings.Current.CertificateFingerprint;
        return pinned.Length == 0
            ? errors == SslPolicyErrors.None
            : pinned.Equals(certificate?.GetCertHashString(HashAlgorithmName.SHA256), StringComparison.OrdinalIgnoreCase);
    }
}
