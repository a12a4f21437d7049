/*
 * Builds scores from text, where each line either starts a sound or adds to the latest one.
 * ReadLine picks the action by the first word, and Current stands for the last score in the list.
 * Scores, tracks and patches are immutable records, so each change puts a new copy in place of the
 * old. A wrong line is reported and reading goes on with the next.
 */
namespace Torvane0.Content;

/// <summary>
/// Reads score files, a line at a time. Patches carry over from one file to the next. See docs/content.md for the format.
/// </summary>
public sealed class ScoreParser
{
    /// <summary>
    /// Not cleared by Parse, which lets ScoreImporter load the shared patches first. A patch given
    /// again replaces the old one only for tracks read later.
    /// </summary>
    private readonly Dictionary<string, Patch> _patches = [];
    private readonly List<Score> _scores = [];
    private string _folder = "";

    private Score Current
    {
        get => _scores.Count > 0 ? _scores[^1] : throw new FormatException("a music or effect line must come first");
        set => _scores[^1] = value;
    }

    /// <param name="report">Gets the number of each line that is wrong, and why.</param>
    public IReadOnlyList<Score> Parse(string text, Action<int, string> report)
    {
        _scores.Clear();
        _folder = "";
        foreach (var (index, line) in text.Split('\n').Index())
        {
            try
            {
                // A # starts a comment only at the front of a word, so notes such as f#3 are left
                // whole.
                var words = line.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).TakeWhile(word => word[0] != '#');
                ReadLine([.. words], index + 1);
            }
            catch (FormatException error)
            {
                report(index + 1, error.Message);
            }
        }

        // A copy, because the next Parse clears the list.
        return [.. _scores];
    }

    /// <summary>
    /// "| c4 e4 | g4 |" gives two bars, of two steps and one. An empty bar is dropped and takes no
    /// time.
    /// </summary>
    private static List<T[]> ReadBars<T>(string[] words, Func<string, T> parse) =>
    [
        .. string.Join(' ', words)
            .Split('|', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)
            .Select(bar => bar.Split(' ').Select(parse).ToArray()),
    ];

    private void ReadLine(string[] words, int line)
    {
        // The case with "like" must stand before the general one, which would take "like" for an
        // option. Any other first word is taken for a patch name, so a patch named like a keyword
        // cannot start a track.
        switch (words)
        {
            case []:
                break;
            case ["folder", var folder]:
                _folder = folder;
                break;
            case ["patch", var name, .. var options]:
                _patches[name] = options.Aggregate(new Patch(), ScoreOptions.Apply);
                break;
            case ["music" or "effect", var name, "like", var original, .. var options]:
                Begin(FindScore(original) with { Path = PathOf(name), Line = line }, options);
                break;
            case ["music" or "effect", var name, .. var options]:
                Begin(new Score(PathOf(name), line) { IsMusic = words[0] == "music" }, options);
                break;
            case ["chords", .. var bars]:
                Current = Current with { Chords = [.. Current.Chords, .. ReadBars(bars, Chord.Parse)] };
                break;
            case ["swap", .. var swaps]:
                Swap(swaps.Select(Notation.Option));
                break;
            case ["|", ..]:
                AddBars(words);
                break;
            default:
                AddTrack(words);
                break;
        }
    }

    private void Begin(Score score, string[] options)
    {
        // Added before its options are read, so that after a wrong option the lines below still go
        // to this sound and not to the one before.
        _scores.Add(score);
        Current = options.Aggregate(score, ScoreOptions.Apply);
    }

    private void AddTrack(string[] words)
    {
        // Options end at the first lone "|"; the rest, which may be nothing, goes to AddBars.
        var options = words[1..].TakeWhile(word => word != "|").ToArray();
        var track = options.Aggregate(new Track(words[0], FindPatch(words[0])), ScoreOptions.Apply);
        Current = Current with { Tracks = [.. Current.Tracks, track] };
        AddBars(words[(1 + options.Length)..]);
    }

    private void AddBars(string[] words)
    {
        var track = Current.Tracks.LastOrDefault() ?? throw new FormatException("bars need a track above them");
        var bars = ReadBars(words, Step.Parse);
        // Checked before Current changes, so a refused line adds no bars. The chords line has to
        // come before the bars that use it.
        if (Current.Chords.Count == 0 && bars.SelectMany(bar => bar).Any(step => step.Kind is StepKind.Chord or StepKind.ChordTone))
        {
            throw new FormatException("chord tones need a chords line above them");
        }

        Current = Current with { Tracks = [.. Current.Tracks.SkipLast(1), track with { Bars = [.. track.Bars, .. bars] }] };
    }

    private void Swap(IEnumerable<(string From, string To)> swaps)
    {
        // Swaps run in turn, each on the result of the last, so "a=b b=c" turns a into c. The
        // track keeps its volume and bars but loses patch options of its own.
        foreach (var (from, to) in swaps)
        {
            var patch = FindPatch(to);
            var tracks = Current.Tracks.Select(track => track.PatchName == from ? track with { PatchName = to, Patch = patch } : track);
            Current = Current with { Tracks = [.. tracks] };
        }
    }

    private string PathOf(string name) =>
        _folder.Length > 0 ? $"{_folder}/{name}" : throw new FormatException("a folder line must come first");

    private Patch FindPatch(string name) => _patches.GetValueOrDefault(name) ?? throw new FormatException($"there is no patch \"{name}\"");

    /// <summary>
    /// The name is looked up in the current folder only.
    /// </summary>
    private Score FindScore(string name) =>
        _scores.Find(score => score.Path == PathOf(name)) ?? throw new FormatException($"there is no sound \"{name}\" above");
}
