namespace Torvane0.Backend;

/// <summary>One player in one event's ranking.</summary>
internal readonly record struct Entrant(int EventId, string PlayerId);

/// <summary>A player's own place. The rank is 0 until a score has been sent.</summary>
internal sealed record Standing(long Rank, long Score, string Token);

/// <summary>The event rankings. Every change needs the entrant's current token and replaces it, so a request cannot be replayed.</summary>
internal sealed class ScoreBoard(BackendDatabase database)
{
    private const int TeamCount = 2;

    /// <summary>Anyone can register, but only the invited can score. A client whose entry has gone registers again.</summary>
    private const int MaxUnscored = 10_000;

    /// <summary>The first token, or null when the player is registered already.</summary>
    public string? Register(Entrant entrant, string name)
    {
        string token = NewToken();
        bool added = database.Change(
            "INSERT OR IGNORE INTO entry (event, player, name, team, token) VALUES (?1, ?2, ?3, ?4, ?5)",
            entrant.EventId, entrant.PlayerId, name, TeamOf(entrant), token);
        database.Change(
            "DELETE FROM entry WHERE score IS NULL AND rowid <= (SELECT rowid FROM entry WHERE score IS NULL ORDER BY rowid DESC LIMIT 1 OFFSET ?1)",
            MaxUnscored);
        return added ? token : null;
    }

    /// <summary>The next token, or null for a wrong one. The last score counts, since some rankings let a score fall.</summary>
    public string? SetScore(Entrant entrant, string token, long score)
    {
        // Of equal scores, the one with the lower turn came first and ranks higher.
        const string Sql = """
            UPDATE entry SET token = ?4, score = ?5,
                turn = CASE WHEN score = ?5 THEN turn
                    ELSE (SELECT ifnull(max(turn), 0) + 1 FROM entry WHERE event = ?1 AND score = ?5) END
            WHERE event = ?1 AND player = ?2 AND token = ?3
            """;
        return Spend(entrant, token, Sql, score);
    }

    /// <summary>The next token, or null for a wrong one.</summary>
    public string? Rename(Entrant entrant, string token, string name) =>
        Spend(entrant, token, "UPDATE entry SET token = ?4, name = ?5 WHERE event = ?1 AND player = ?2 AND token = ?3", name);

    /// <summary>Null when the player is not registered.</summary>
    public Standing? StandingOf(Entrant entrant)
    {
        const string Sql = """
            SELECT (SELECT count(*) FROM entry WHERE event = ?1 AND score > own.score)
                + (SELECT count(*) FROM entry WHERE event = ?1 AND score = own.score AND turn <= own.turn), score, token
            FROM entry own WHERE event = ?1 AND player = ?2
            """;
        return database.Query(Sql, row => new Standing(row.Number(0), row.Number(1), row.Text(2)), entrant.EventId, entrant.PlayerId)
            .SingleOrDefault();
    }

    public long CountRanked(int eventId) =>
        database.Query("SELECT count(*) FROM entry WHERE event = ?1 AND score IS NOT NULL", row => row.Number(0), eventId)[0];

    public List<(string Name, long Score)> Players(int eventId, int skip, int take) => database.Query(
        "SELECT name, score FROM entry WHERE event = ?1 AND score IS NOT NULL ORDER BY score DESC, turn LIMIT ?3 OFFSET ?2",
        row => (row.Text(0), row.Number(1)), eventId, skip, take);

    /// <summary>Every team, best first, even one that has no entrant yet.</summary>
    public IEnumerable<(int Team, double Score)> Teams(int eventId) => Enumerable.Range(1, TeamCount)
        .Select(team => (Team: team, Score: TeamScore(eventId, team)))
        .OrderByDescending(line => line.Score);

    private double TeamScore(int eventId, int team) =>
        database.Query("SELECT total(score) FROM entry WHERE event = ?1 AND team = ?2", row => row.Real(0), eventId, team)[0];

    private string? Spend(Entrant entrant, string token, string sql, object value)
    {
        string next = NewToken();
        return database.Change(sql, entrant.EventId, entrant.PlayerId, token, next, value) ? next : null;
    }

    private static string NewToken() => RandomNumberGenerator.GetHexString(32, lowercase: true);

    /// <summary>No request names a team, so entrants are dealt evenly into the teams by a hash.</summary>
    private static int TeamOf(Entrant entrant) =>
        SHA256.HashData(Encoding.UTF8.GetBytes($"{entrant.EventId}/{entrant.PlayerId}"))[0] % TeamCount + 1;
}
