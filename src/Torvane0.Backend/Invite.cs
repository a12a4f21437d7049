namespace Torvane0.Backend;

/// <summary>Where the object store is and how to sign for it. Any S3 service fits.</summary>
public sealed record StoreAccess(string Endpoint, string Bucket, string Region, string AccessKey, string SecretKey)
{
    public override string ToString() => $"{Endpoint}/{Bucket}";
}

/// <summary>Where the multiplayer relay is and the key that it asks of a connection.</summary>
public sealed record RelayAccess(string Host, int Port, string Key)
{
    public override string ToString() => $"{Host}:{Port}";
}

/// <summary>All that a client needs to play against one deployment. It holds secrets: hand it to players only.</summary>
/// <param name="Address">The root of the time, score and transfer services, with no closing slash.</param>
/// <param name="ContentAddress">The root of the master files and bundles, with no closing slash.</param>
/// <param name="CertificateFingerprint">SHA-256 of the server's certificate in hexadecimal; null for plain HTTP on loopback.</param>
/// <param name="KeyFile">The text of the client's key file.</param>
public sealed record Invite(
    string Address, string ContentAddress, string? CertificateFingerprint, StoreAccess Store, RelayAccess Relay, string KeyFile)
{
    private static readonly JsonSerializerOptions Format = new(JsonSerializerDefaults.Web)
    {
        WriteIndented = true,
        RespectNullableAnnotations = true,
        RespectRequiredConstructorParameters = true,
        Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    /// <exception cref="BackendException">The file is missing or is not an invite.</exception>
    public static Invite Read(string path)
    {
        try
        {
            var invite = JsonSerializer.Deserialize<Invite>(File.ReadAllBytes(path), Format);
            return invite is { IsWellFormed: true } ? invite : throw new JsonException();
        }
        catch (JsonException error)
        {
            throw new BackendException($"{path} is not an invite.", error);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new BackendException($"Cannot read the invite: {error.Message}", error);
        }
    }

    public void Write(string path) => PrivateFile.Replace(path, JsonSerializer.SerializeToUtf8Bytes(this, Format));

    public override string ToString() => Address;

    private bool IsWellFormed => IsWebAddress(Address) && IsWebAddress(ContentAddress) && IsWebAddress(Store.Endpoint);

    private static bool IsWebAddress(string text) => Uri.TryCreate(text, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https";
}
