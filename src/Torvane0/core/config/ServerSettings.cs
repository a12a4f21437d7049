namespace Torvane0.Core;

/// <summary>The deployment that this client talks to. The launcher sets <see cref="Current"/> before launch.</summary>
public sealed record ServerSettings
{
    public static ServerSettings Current { get; set; } = new();

    /// <summary>Scheme, host and port of the time service. No root ends in a slash.</summary>
    public string TimeRoot { get; init; } = "";

    /// <summary>The address under which master files, bundles, banners and movies lie.</summary>
    public string ContentRoot { get; init; } = "";

    public string ScoreRoot { get; init; } = "";
    public string TransferRoot { get; init; } = "";

    public string ObjectStoreEndpoint { get; init; } = "";
    public string ObjectStoreBucket { get; init; } = "";
    public string ObjectStoreRegion { get; init; } = "us-east-1";
    public string ObjectStoreAccessKey { get; init; } = "";
    public string ObjectStoreSecretKey { get; init; } = "";

    public string RelayHost { get; init; } = "";
    public int RelayPort { get; init; }
    public string RelayKey { get; init; } = "";

    /// <summary>SHA-256 of the backend's certificate in hexadecimal. When empty, the system's trust store decides.</summary>
    public string CertificateFingerprint { get; init; } = "";

    /// <summary>The byte with which the publisher scrambles the text of the master files.</summary>
    public byte MasterScrambleKey { get; init; } = 0x5A;

    /// <summary>The addresses of the support desk, joined by commas.</summary>
    public string SupportRecipients { get; init; } = "support@torvane.example,contact@torvane.example";

    /// <summary>The key of the install-attribution service.</summary>
    public string AttributionKey { get; init; } = "";

    public string ProductTitle { get; init; } = "Torvane";

    // A record prints every member, and some of these are secrets.
    public override string ToString() => $"{nameof(ServerSettings)} {{ {TimeRoot} }}";
}
