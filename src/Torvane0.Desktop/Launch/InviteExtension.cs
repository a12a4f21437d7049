/*
 * Maps an invite to the settings that GameClient.Launch installs before the game starts, for a
 * joined deployment and the embedded backend alike.
 */
using Torvane0.Backend;
using Torvane0.Core;

namespace Torvane0.Desktop;

/// <summary>Points the game at the deployment that an invite names.</summary>
internal static class InviteExtension
{
    /// <summary>
    /// Time, scores and transfers share the invite's main address, while content has its own. A
    /// missing certificate fingerprint becomes an empty string, so the setting is not null.
    /// </summary>
    public static ServerSettings ToServerSettings(this Invite invite) => new()
    {
        TimeRoot = invite.Address,
        ContentRoot = invite.ContentAddress,
        ScoreRoot = invite.Address,
        TransferRoot = invite.Address,
        ObjectStoreEndpoint = invite.Store.Endpoint,
        ObjectStoreBucket = invite.Store.Bucket,
        ObjectStoreRegion = invite.Store.Region,
        ObjectStoreAccessKey = invite.Store.AccessKey,
        ObjectStoreSecretKey = invite.Store.SecretKey,
        RelayHost = invite.Relay.Host,
        RelayPort = invite.Relay.Port,
        RelayKey = invite.Relay.Key,
        CertificateFingerprint = invite.CertificateFingerprint ?? "",
    };
}
