using System.Security.Cryptography.X509Certificates;

namespace Torvane0.Backend;

/// <summary>The backend's data folder. Several processes may share one, as two profiles playing side by side do.</summary>
internal sealed class Deployment(string folder, DeploymentKeys keys, X509Certificate2? certificate)
{
    public DeploymentKeys Keys => keys;
    public X509Certificate2? Certificate => certificate;
    public string DatabasePath => Path.Combine(folder, "backend.db");
    public string ObjectsFolder => Path.Combine(folder, "objects");
    public string InvitePath => Path.Combine(folder, "invite.json");
    private string MaintenancePath => Path.Combine(folder, "maintenance");

    /// <summary>On while a file named "maintenance" exists, so that an operator can switch it from a shell.</summary>
    public bool Maintenance
    {
        get => File.Exists(MaintenancePath);
        set
        {
            if (value)
            {
                File.WriteAllBytes(MaintenancePath, []);
            }
            else
            {
                File.Delete(MaintenancePath);
            }
        }
    }

    public static Deployment Open(string folder, bool withCertificate)
    {
        folder = Path.GetFullPath(folder);
        var keys = Load(Path.Combine(folder, "keys.json"), () => DeploymentKeys.Generate().ToJson(), DeploymentKeys.Parse);
        var certificate = withCertificate
            ? Load(Path.Combine(folder, "certificate.pfx"), ServerCertificate.Generate, ServerCertificate.Parse)
            : null;
        return new Deployment(folder, keys, certificate);
    }

    public Invite InviteTo(ListenAddress address)
    {
        string root = address.Root(certificate is null ? "http" : "https");
        return new Invite(
            Address: root,
            ContentAddress: root,
            certificate?.GetCertHashString(HashAlgorithmName.SHA256),
            new StoreAccess(root, ObjectEndpoints.Bucket, RequestSignature.Region, keys.StoreAccessKey, keys.StoreSecretKey),
            new RelayAccess(address.PublicHost, address.Port, keys.RelayKey),
            keys.KeyFile);
    }

    /// <summary>A damaged file is reported and never replaced: new keys would lock every player out of their save.</summary>
    private static T Load<T>(string path, Func<byte[]> generate, Func<byte[], T> parse)
    {
        try
        {
            return parse(PrivateFile.ReadOrCreate(path, generate));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new BackendException($"Cannot use the backend's folder: {error.Message}", error);
        }
        catch (Exception error) when (error is JsonException or FormatException or KeyNotFoundException
            or InvalidOperationException or CryptographicException)
        {
            throw new BackendException($"{path} is damaged. Restore it from a backup.", error);
        }
    }
}
