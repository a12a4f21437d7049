using System.Text.RegularExpressions;

namespace Torvane0.Playtest;

/// <summary>Named values that outlast a restart and pass between the clients of a journey. "$name" in a script stands for one.</summary>
public sealed partial class Notes(string folder)
{
    private const float PeerPatience = 600;

    public void Set(string name, string value)
    {
        Directory.CreateDirectory(folder);
        AtomicFile.WriteAllText(Path.Combine(folder, name), value);
    }

    public string? Find(string name) => Path.Combine(folder, name) is var path && File.Exists(path) ? File.ReadAllText(path) : null;

    /// <summary>The game plays on while another client has yet to set the value.</summary>
    public string Get(string name, ScriptRun run)
    {
        string path = Path.Combine(folder, name);
        if (!File.Exists(path))
            run.Until(() => File.Exists(path), $"nobody has set ${name}", run.Pace is null ? 0 : PeerPatience, everyFrames: 6);
        return File.ReadAllText(path);
    }

    public string Expand(string text, ScriptRun run) => Reference().Replace(text, match => Get(match.Groups[1].Value, run));

    [GeneratedRegex(@"\$([a-zA-Z][a-zA-Z0-9_]*)")]
    private static partial Regex Reference();
}
