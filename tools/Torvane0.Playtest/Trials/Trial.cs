using System.Collections.Concurrent;

namespace Torvane0.Playtest;

/// <summary>A data folder of its own, on which scripts are played in other processes.</summary>
/// <param name="from">A trial whose folder it starts with a copy of.</param>
internal sealed class Trial(Trial? from = null) : IDisposable
{
    private static readonly int AtOnce = Environment.ProcessorCount;

    private readonly TempFolder _folder = CopyOf(from);

    /// <summary>All that the last script printed.</summary>
    public string Output { get; private set; } = "";

    public static List<TResult> RunEach<T, TResult>(IEnumerable<T> cases, Func<T, TResult> run) =>
        [.. Partitioner.Create(cases, EnumerablePartitionerOptions.NoBuffering).AsParallel().WithDegreeOfParallelism(AtOnce).Select(run)];

    public bool Play(int seed, params string[] lines)
    {
        string script = Path.Combine(_folder.Path, "trial.play");
        File.WriteAllLines(script, lines);
        var output = new StringWriter();
        bool held = new ScriptJob(script, _folder.Path) { Seed = seed }.Play(output);
        Output = output.ToString();
        return held;
    }

    /// <summary>A failure leaves the script and the folder as it found it among the failures, and says how to play it again.</summary>
    public bool PlayRepeatably(string name, int seed, params string[] lines)
    {
        string kept = Path.Combine(Repository.Failures, name);
        if (Directory.Exists(kept))
            Directory.Delete(kept, recursive: true);
        Copy(new DirectoryInfo(_folder.Path), kept);
        if (Play(seed, lines))
        {
            Directory.Delete(kept, recursive: true);
            return true;
        }
        File.WriteAllLines(kept + ".play", lines);
        Output += $"again, on a copy of the folder: ./dev script {kept}.play --seed {seed} --data {kept}\n";
        return false;
    }

    /// <summary>What a script has noted under the name; empty when none has.</summary>
    public string Note(string name) => new Notes(new ScriptJob("", _folder.Path).Notes).Find(name) ?? "";

    public string PathOf(string name) => Path.Combine(_folder.Path, name);

    /// <summary>Puts the files of another folder over those of one of its own.</summary>
    public void Overlay(string source, string name) => Copy(new DirectoryInfo(source), PathOf(name));

    public void Dispose() => _folder.Dispose();

    private static TempFolder CopyOf(Trial? from)
    {
        var folder = new TempFolder();
        if (from is not null)
            Copy(new DirectoryInfo(from._folder.Path), folder.Path);
        return folder;
    }

    private static void Copy(DirectoryInfo from, string to)
    {
        Directory.CreateDirectory(to);
        foreach (var file in from.EnumerateFiles())
            file.CopyTo(Path.Combine(to, file.Name), overwrite: true);
        foreach (var folder in from.EnumerateDirectories())
            Copy(folder, Path.Combine(to, folder.Name));
    }
}
