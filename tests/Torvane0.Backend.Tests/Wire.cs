/*
 * Speaks the backend's three protocols for the tests: forms for the ranking, JSON for transfer
 * codes, and S3 for objects. The invite supplies the address, certificate fingerprint, store
 * credentials and key file. Ranking calls build on one another: SendScoreAsync takes a form from
 * ScoreForm, which enciphers the proof, posts it with RankAsync and deciphers the new token. Plain
 * HTTP and S3 both get their clients from CreateHttpClient, so the same certificate check covers
 * them.
 */
using System.Net.Http.Json;
using System.Security.Cryptography;
using System.Text;
using Amazon.Runtime;
using Amazon.S3;
using Amazon.S3.Model;

namespace Torvane0.Backend.Tests;

/// <summary>A bare client that knows only the invite, and can say things that the game never would.</summary>
public sealed class Wire(Invite invite) : HttpClientFactory
{
    public JsonNode Keys { get; } = JsonNode.Parse(invite.KeyFile)!;

    /// <summary>
    /// Made on first use and then kept, so the plain requests share one client.
    /// </summary>
    public HttpClient Http => field ??= CreateHttpClient(null);

    /// <summary>
    /// Accepts a certificate by its SHA-256 fingerprint alone and ignores chain and host name
    /// errors, so a self-signed one works. GetCertHashString gives upper-case hex and the
    /// comparison is exact, so the invite must use the same form.
    /// </summary>
    public override HttpClient CreateHttpClient(IClientConfig? clientConfig) => new(new HttpClientHandler
    {
        ServerCertificateCustomValidationCallback = (_, certificate, _, _) =>
            certificate!.GetCertHashString(HashAlgorithmName.SHA256) == invite.CertificateFingerprint,
    })
    { BaseAddress = new Uri(invite.Address) };

    /// <summary>
    /// Throws on an error status; tests that expect one call Http directly.
    /// </summary>
    public async Task<JsonNode> GetAsync(string path) => JsonNode.Parse(await Http.GetStringAsync(path))!;

    /// <summary>
    /// AES in CBC mode, with key and IV both taken from the key file, so the IV is not sent with
    /// the text.
    /// </summary>
    public string Encipher(string text) => Convert.ToBase64String(Cipher().EncryptCbc(Encoding.UTF8.GetBytes(text), Hex("ServerTimeIV")));

    /// <summary>
    /// A field missing from the reply arrives as null and makes the Base64 step throw, so the test
    /// fails here.
    /// </summary>
    public string Decipher(JsonNode? text) =>
        Encoding.UTF8.GetString(Cipher().DecryptCbc(Convert.FromBase64String((string)text!), Hex("ServerTimeIV")));

    /// <summary>
    /// Reads the body whatever the HTTP status is, because a refusal is told by the sc field. The
    /// form is sent as given, so callers must escape their values.
    /// </summary>
    public async Task<JsonNode> RankAsync(string action, string form)
    {
        var body = new StringContent(form, null, "application/x-www-form-urlencoded");
        return JsonNode.Parse(await (await Http.PostAsync($"/api/ranking/{action}", body)).Content.ReadAsStringAsync())!;
    }

    /// <summary>
    /// The stored name is the player with "-id" added, so name and uid cannot be mistaken for each
    /// other in results.
    /// </summary>
    public async Task<string> RegisterAsync(string player) =>
        Decipher((await RankAsync("regist", $"mwid=7&evid=200&uid={player}&name={player}-id&rfid="))["mwtn"]);

    /// <summary>
    /// Token and proof are separate so that a test can make them disagree. Base64 may contain "+",
    /// which a form would read as a space, hence the escaping.
    /// </summary>
    public string ScoreForm(string player, string token, string proof) =>
        $"mwid=7&evid=200&uid={player}&mwtn={token}&mws={Uri.EscapeDataString(Encipher(proof))}";

    public async Task<string> SendScoreAsync(string player, string token, string score) =>
        Decipher((await RankAsync("send-score", ScoreForm(player, token, $"{token},{score}")))["mwtn"]);

    public Task<JsonNode> StandingAsync(string player) => GetAsync($"/api/ranking/get-ranking-with-options?mwid=7&evid=200&uid={player}");

    public async Task<string> IssueCodeAsync(string userId) =>
        await (await Http.PostAsJsonAsync("/api/v2/appData", new { userId, appId = "9" })).Content.ReadAsStringAsync();

    public async Task<bool> RedeemAsync(string code, string userId) =>
        (await Http.PostAsJsonAsync("/api/v2/appData/migrate", new { _id = code, userId })).IsSuccessStatusCode;

    /// <summary>
    /// Path style keeps the bucket out of the host name, which must stay the invite's address.
    /// Without retries a refusal comes back at once, and a different secret yields a wrongly signed
    /// request.
    /// </summary>
    public AmazonS3Client Store(string? secret = null) => new(invite.Store.AccessKey, secret ?? invite.Store.SecretKey, new AmazonS3Config
    {
        ServiceURL = invite.Store.Endpoint,
        AuthenticationRegion = invite.Store.Region,
        ForcePathStyle = true,
        MaxErrorRetry = 0,
        HttpClientFactory = this,
        RequestChecksumCalculation = RequestChecksumCalculation.WHEN_REQUIRED,
    });

    /// <summary>
    /// Without chunked encoding the body is signed as a whole by one hash, which the test with a
    /// swapped body relies on.
    /// </summary>
    public Task PutAsync(string key, string text, string? secretKey = null) => Store(secretKey).PutObjectAsync(
        new PutObjectRequest { BucketName = invite.Store.Bucket, Key = key, ContentBody = text, UseChunkEncoding = false });

    public async Task<string> ReadAsync(string key) =>
        await new StreamReader((await Store().GetObjectAsync(invite.Store.Bucket, key)).ResponseStream).ReadToEndAsync();

    private byte[] Hex(string tag) => Convert.FromHexString((string)Keys[tag]!);

    private Aes Cipher()
    {
        var aes = Aes.Create();
        aes.Key = Hex("ServerTimeKey");
        return aes;
    }
}
