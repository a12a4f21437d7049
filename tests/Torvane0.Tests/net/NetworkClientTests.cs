/*
 * Tests the HTTP client against a local TestBackend whose Answer or Fault decides the reply, and
 * the certificate check on its own. Requests go to the address in ServerSettings.Current, and Run
 * drives each one to its result or exception. The certificate test replaces those settings between
 * its checks, so their order matters.
 */
using System.Net.Security;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using Microsoft.AspNetCore.Http;

namespace Torvane0.Tests;

public sealed class NetworkClientTests : GameTest
{
    private static string Url => ServerSettings.Current.TimeRoot;

    [Fact]
    public void PostsAFormAndReadsTheReply()
    {
        using var server = new TestBackend();
        server.Fault = async (context, _) => await context.Response.WriteAsJsonAsync($"{(await context.Request.ReadFormAsync())["name"]}");
        // The "&" and the non-ASCII character must be escaped in the form, or the name would
        // arrive cut or garbled.
        var reply = Run(NetworkClient.Post<JsonNode>(Url, new Dictionary<string, string> { ["name"] = "a&b=青", ["id"] = "7" }));
        Assert.Equal("a&b=青", reply.Get<string>());
    }

    /// <summary>
    /// An empty body fails even with status 200, so callers never receive an empty success.
    /// </summary>
    [Theory]
    [InlineData(404, "gone", "404")]
    [InlineData(200, "", "response text is null or empty")]
    public void OnlyA2xxReplyWithABodySucceeds(int status, string body, string complaint)
    {
        using var server = new TestBackend();
        server.Answer(body, status);
        Assert.Contains(complaint, Assert.Throws<HttpRequestException>(() => Run(NetworkClient.Get<byte[]>(Url))).Message);
    }

    [Fact]
    public void ASilentServerTimesOut()
    {
        using var server = new TestBackend();
        // The handler stays silent until the client gives up. WhenAny completes normally when the
        // delay is cancelled, so the abort raises no exception in the server.
        server.Fault = (context, _) => Task.WhenAny(Task.Delay(Timeout.Infinite, context.RequestAborted));
        Assert.ThrowsAny<OperationCanceledException>(() => Run(NetworkClient.Get<string>(Url, timeout: 1)));
    }

    [Fact]
    public void APinAcceptsItsOwnCertificateAndNoOther()
    {
        using var key = ECDsa.Create();
        var request = new CertificateRequest("CN=test", key, HashAlgorithmName.SHA256);
        using var certificate = request.CreateSelfSigned(WallClock.UtcNow, WallClock.UtcNow.AddDays(1));
        Assert.False(SharedHttp.IsTrusted(certificate, SslPolicyErrors.RemoteCertificateChainErrors));

        // The pin is the SHA-256 of the certificate's raw bytes in lower-case hex. It makes a
        // self-signed certificate acceptable despite its chain error.
        ServerSettings.Current = new() { CertificateFingerprint = Convert.ToHexStringLower(SHA256.HashData(certificate.RawData)) };
        Assert.True(SharedHttp.IsTrusted(certificate, SslPolicyErrors.RemoteCertificateChainErrors));

        ServerSettings.Current = new() { CertificateFingerprint = new string('0', 64) };
        // A pin that does not match refuses the certificate even when the platform reports no
        // error.
        Assert.False(SharedHttp.IsTrusted(certificate, SslPolicyErrors.None));
    }
}
