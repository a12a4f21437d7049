using System.Text.Json.Nodes;

namespace Torvane0.Content;

/// <summary>
/// The version of each master file. A version is the time of its change or of a server's start, so it rises even after the
/// ledger has been lost.
/// </summary>
internal sealed class VersionLedger
{
    private readonly string _file;
    private readonly JsonObject _entries;
    private readonly int _nextVersion;

    public VersionLedger(string outputFolder)
    {
        _file = Path.Combine(outputFolder, "versions.json");
        _entries = File.Exists(_file) ? JsonNode.Parse(File.ReadAllText(_file))!.AsObject() : [];
        var highest = _entries.Select(entry => entry.Value).OfType<JsonObject>().Max(entry => (int?)entry["version"]) ?? 0;
        _nextVersion = Math.Max(highest + 1, (int)(DateTime.UtcNow - Recurrence.Epoch).TotalSeconds);
    }

    public int VersionOf(string file, string hash, bool raise)
    {
        if (raise || (string?)_entries[file]?["hash"] != hash)
            _entries[file] = new JsonObject { ["hash"] = hash, ["version"] = _nextVersion };
        return (int)_entries[file]!["version"]!;
    }

    public void Save() => OutputFolder.Replace(_file, System.Text.Encoding.UTF8.GetBytes(_entries.ToJsonString()));
}
