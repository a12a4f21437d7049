using System.Security.Cryptography.X509Certificates;

namespace Torvane0.Backend;

/// <summary>The self-signed certificate of a served backend. Clients trust it by the fingerprint in their invite.</summary>
internal static class ServerCertificate
{
    private const int ValidYears = 50;

    public static byte[] Generate()
    {
        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var request = new CertificateRequest("CN=Torvane backend", key, HashAlgorithmName.SHA256);
        var now = DateTimeOffset.UtcNow;
        using var certificate = request.CreateSelfSigned(now.AddDays(-1), now.AddYears(ValidYears));
        return certificate.Export(X509ContentType.Pkcs12);
    }

    public static X509Certificate2 Parse(byte[] bytes) => X509CertificateLoader.LoadPkcs12(bytes, password: null);
}
