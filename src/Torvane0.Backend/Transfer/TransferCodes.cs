namespace Torvane0.Backend;

/// <summary>An issued code. The expiry is in Unix seconds.</summary>
internal sealed record TransferCode(string UserId, long Expires, bool IsSpent);

/// <summary>Account-transfer codes: random, good for one redeem within a week, and stored only as hashes.</summary>
internal sealed class TransferCodes(BackendDatabase database, TimeProvider clock)
{
    /// <summary>Without the characters that a player would misread: 0, O, 1 and I. Twelve of these are 60 bits.</summary>
    private const string Alphabet = "23456789ABCDEFGHJKLMNPQRSTUVWXYZ";
    private const int Length = 12;

    /// <summary>Anyone can ask for codes, so only the newest are kept.</summary>
    private const int MaxCodes = 10_000;

    private static readonly TimeSpan Lifetime = TimeSpan.FromDays(7);

    /// <summary>Clients compare the expiry with their local time, so a code holds until it has expired in every zone.</summary>
    private static readonly TimeSpan ZoneGrace = TimeSpan.FromHours(12);

    /// <summary>For so long an old code is told from an unknown one, and a device whose redeem broke off can learn how it ended.</summary>
    private static readonly TimeSpan KeptAfterExpiry = TimeSpan.FromDays(30);

    public string Issue(string userId)
    {
        database.Change("DELETE FROM transfer WHERE expires < ?1", (clock.GetUtcNow() - KeptAfterExpiry).ToUnixTimeSeconds());
        string code = RandomNumberGenerator.GetString(Alphabet, Length);
        long expires = (clock.GetUtcNow() + Lifetime).ToUnixTimeSeconds();
        database.Change("INSERT INTO transfer (code_hash, user, expires) VALUES (?1, ?2, ?3)", Hash(code), userId, expires);
        database.Change(
            "DELETE FROM transfer WHERE rowid <= (SELECT rowid FROM transfer ORDER BY rowid DESC LIMIT 1 OFFSET ?1)", MaxCodes);
        return code;
    }

    public TransferCode? Find(string code) => database.Query(
        "SELECT user, expires, spent FROM transfer WHERE code_hash = ?1",
        row => new TransferCode(row.Text(0), row.Number(1), row.Number(2) != 0), Hash(code)).SingleOrDefault();

    /// <summary>False when the code is not that user's, is spent or has expired.</summary>
    public bool Redeem(string code, string userId) => database.Change(
        "UPDATE transfer SET spent = 1 WHERE code_hash = ?1 AND user = ?2 AND spent = 0 AND expires > ?3",
        Hash(code), userId, (clock.GetUtcNow() - ZoneGrace).ToUnixTimeSeconds());

    private static string Hash(string code) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(code)));
}
