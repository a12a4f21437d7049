namespace Torvane0.Backend;

/// <summary>The secrets of one deployment. Every save is encrypted with them, so they are made once and never again.</summary>
internal sealed class DeploymentKeys
{
    private const int CipherKeyDigits = 64;
    private const int CipherIvDigits = 32;

    /// <summary>A raw SQLCipher key. A pass phrase would cost half a second at each of the client's many opens.</summary>
    public required string DatabaseKey { get; init; }
    public required string CipherKey { get; init; }
    public required string CipherIv { get; init; }
    public required int BundleKey { get; init; }
    public required string StoreAccessKey { get; init; }
    public required string StoreSecretKey { get; init; }
    public required string RelayKey { get; init; }

    /// <summary>The client's key file: one JSON object of tag to value.</summary>
    public string KeyFile => new JsonObject
    {
        ["DBKey"] = DatabaseKey,
        ["ServerTimeKey"] = CipherKey,
        ["ServerTimeIV"] = CipherIv,
        ["ABCryptKey"] = BundleKey,
    }.ToJsonString();

    /// <summary>New secrets, except for those that a client's key file names.</summary>
    public static DeploymentKeys Generate(string? keyFile = null)
    {
        var known = JsonNode.Parse(keyFile ?? "{}")!;
        return new DeploymentKeys
        {
            DatabaseKey = (string?)known["DBKey"] ?? $"x'{Hex(64)}'",
            CipherKey = (string?)known["ServerTimeKey"] ?? Hex(CipherKeyDigits),
            CipherIv = (string?)known["ServerTimeIV"] ?? Hex(CipherIvDigits),
            // Only the low byte is used, and zero would leave some bundles unscrambled.
            BundleKey = (int?)known["ABCryptKey"] ?? RandomNumberGenerator.GetInt32(1, 256),
            StoreAccessKey = Hex(20),
            StoreSecretKey = Hex(40),
            RelayKey = Hex(32),
        };
    }

    // Read and written by hand: the serializer's reflection would add tens of milliseconds to every launch.
    public static DeploymentKeys Parse(byte[] json)
    {
        using var document = JsonDocument.Parse(json);
        string Text(string name) => document.RootElement.GetProperty(name).GetString() ?? throw new FormatException();
        string HexText(string name, int digits) =>
            Convert.FromHexString(Text(name)).Length * 2 == digits ? Text(name) : throw new FormatException();
        return new DeploymentKeys
        {
            DatabaseKey = Text(nameof(DatabaseKey)),
            CipherKey = HexText(nameof(CipherKey), CipherKeyDigits),
            CipherIv = HexText(nameof(CipherIv), CipherIvDigits),
            BundleKey = document.RootElement.GetProperty(nameof(BundleKey)).GetInt32(),
            StoreAccessKey = Text(nameof(StoreAccessKey)),
            StoreSecretKey = Text(nameof(StoreSecretKey)),
            RelayKey = Text(nameof(RelayKey)),
        };
    }

    public byte[] ToJson() => Encoding.UTF8.GetBytes(new JsonObject
    {
        [nameof(DatabaseKey)] = DatabaseKey,
        [nameof(CipherKey)] = CipherKey,
        [nameof(CipherIv)] = CipherIv,
        [nameof(BundleKey)] = BundleKey,
        [nameof(StoreAccessKey)] = StoreAccessKey,
        [nameof(StoreSecretKey)] = StoreSecretKey,
        [nameof(RelayKey)] = RelayKey,
    }.ToJsonString());

    private static string Hex(int digits) => RandomNumberGenerator.GetHexString(digits, lowercase: true);
}
