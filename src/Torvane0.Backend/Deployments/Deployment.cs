/*
 * Opens the data folder and hands out what the backend keeps there: keys, certificate, paths and
 * the maintenance switch. Open first refuses a served folder that has lost its secrets, then loads
 * or makes them through Load, which turns file and parse errors into a BackendException. InviteTo
 * later joins those secrets with the address that clients are to use.
 */
using System.Security.Cryptography.X509Certificates;

namespace Torvane0.Backend;

/// <summary>The backend's data folder. Several processes may share one, as two profiles playing side by side do.</summary>
internal sealed class Deployment(string folder, DeploymentKeys keys, X509Certificate2? certificate)
{
    private const string InviteName = "invite.json";

    public DeploymentKeys Keys => keys;
    public X509Certificate2? Certificate => certificate;
    public string DatabasePath => Path.Combine(folder, "backend.db");
    public string ObjectsFolder => Path.Combine(folder, "objects");
    public string InvitePath => Path.Combine(folder, InviteName);
    private string MaintenancePath => Path.Combine(folder, "maintenance");

    /// <summary>On while a file named "maintenance" exists, so that an operator can switch it from a shell.</summary>
    public bool Maintenance
    {
        // Looked up on disk at each read, with nothing cached, so processes that share the folder
        // see the same state.
        get => File.Exists(MaintenancePath);
        set
        {
            if (value)
            {
                File.WriteAllBytes(MaintenancePath, []);
            }
            else
            {
                // Deleting a file that is already gone is no error, so switching off twice does no
                // harm.
                File.Delete(MaintenancePath);
            }
        }
    }

    public static Deployment Open(BackendOptions options)
    {
        string folder = Path.GetFullPath(options.DataFolder);
        string keysPath = Path.Combine(folder, "keys.json"), certificatePath = Path.Combine(folder, "certificate.pfx");
        bool isServed = options.Mode == BackendMode.Served;
        if (isServed)
        {
            // Both checks must come before Load, which would make a missing file anew and so hide
            // the loss.
            RefuseIfLost(keysPath, "backend.db", InviteName);
            // The database is no sign here: an embedded run loads no certificate, so its folder
            // can be served later and get its first one then.
            RefuseIfLost(certificatePath, InviteName);
        }

        byte[] Generate() => DeploymentKeys.Generate(options.KnownKeyFile).ToJson();
        var keys = Load(keysPath, Generate, DeploymentKeys.Parse, canRemake: options.KnownKeyFile is not null);
        // Stays null when embedded, which makes InviteTo give an http address and no fingerprint.
        var certificate = isServed ? Load(certificatePath, ServerCertificate.Generate, ServerCertificate.Parse) : null;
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

    /// <summary>A folder that has served before has players, whom a new secret would shut out.</summary>
    private static void RefuseIfLost(string path, params ReadOnlySpan<string> signsOfUse)
    {
        foreach (string sign in signsOfUse)
        {
            // One sign is enough to refuse. A new folder has none and passes.
            if (!File.Exists(path) && File.Exists(Path.Combine(Path.GetDirectoryName(path)!, sign)))
            {
                throw new BackendException($"{path} is missing, and players have joined with it. Restore it from a backup, or serve a new folder.");
            }
        }
    }

    /// <summary>A damaged file is reported and not replaced, unless the same keys are known: new ones would lock players out of their saves.</summary>
    private static T Load<T>(string path, Func<byte[]> generate, Func<byte[], T> parse, bool canRemake = false)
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
            if (!canRemake)
                throw new BackendException($"{path} is damaged. Restore it from a backup.", error);
            // The damaged file is kept under another name to make room for a new one. The known
            // key file restores only the four client keys; the store and relay keys come out new.
            // The retry leaves canRemake false, so a second parse failure throws instead of
            // looping.
            File.Move(path, path + ".damaged", overwrite: true);
            return Load(path, generate, parse);
        }
    }
}
