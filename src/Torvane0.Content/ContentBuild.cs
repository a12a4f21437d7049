using System.Diagnostics;

namespace Torvane0.Content;

/// <summary>Turns content/ into the package and the served folder. A faulty source is reported and the rest is still built.</summary>
public static class ContentBuild
{
    private const string ResourceVersionFile = "resource-version";

    /// <summary>Builds whatever is stale and returns the mistakes found, in file order.</summary>
    public static IReadOnlyList<Problem> Run(ContentOptions options)
    {
        using var buildLock = BuildLock.Take(options.OutputFolder);
        var sources = new SourceTree(options.SourceFolder);
        var imports = BuildAssets(options, sources);
        var master = BuildMaster(options, sources, File.ReadAllText(Path.Combine(options.OutputFolder, ResourceVersionFile)));
        if (options.Check)
            ContentCheck.RunAll(new CheckContext(options, sources, imports ?? ImportContext.ImportAll(sources), master ?? new(sources)));
        return sources.Problems.Sorted();
    }

    /// <summary>Builds the master files alone, for a published game: its sources are the tables and the assets' version.</summary>
    public static void RunMaster(ContentOptions options)
    {
        using var buildLock = BuildLock.Take(options.OutputFolder);
        var resourceVersion = File.ReadAllText(Path.Combine(options.SourceFolder, ResourceVersionFile));
        BuildMaster(options, new SourceTree(options.SourceFolder), resourceVersion);
        Directory.CreateDirectory(options.PackageFolder);
    }

    /// <summary>The command line's form: a progress line, then one line per mistake. True when there was none.</summary>
    public static bool Run(ContentOptions options, TextWriter output)
    {
        var watch = Stopwatch.StartNew();
        var progress = new ProgressLine(output);
        var problems = Run(options with { Progress = progress.Report });
        progress.End();
        foreach (var problem in problems)
            output.WriteLine(problem);

        if (problems.Count > 0)
            output.WriteLine($"content: {problems.Count} mistake(s)");
        else if (options.Check || progress.HasReported)
            output.WriteLine($"content: {(options.Check ? "checked" : "built")} in {watch.Elapsed.TotalSeconds:0.0} s");
        return problems.Count == 0;
    }

    /// <summary>Null when they were up to date.</summary>
    private static Imports? BuildAssets(ContentOptions options, SourceTree sources) =>
        IfStale(BuildStamp.OfAssets(options, sources), sources, () =>
        {
            var imports = ImportContext.ImportAll(sources);
            File.WriteAllText(Path.Combine(options.OutputFolder, ResourceVersionFile), new AssetPublisher(options).Publish(imports));
            return imports;
        });

    /// <summary>Null when it was up to date.</summary>
    private static MasterSource? BuildMaster(ContentOptions options, SourceTree sources, string resourceVersion) =>
        IfStale(BuildStamp.OfMaster(options, sources, resourceVersion), sources, () =>
        {
            var master = new MasterSource(sources);
            new MasterPublisher(options).Publish(master, resourceVersion);
            return master;
        });

    private static T? IfStale<T>(BuildStamp stamp, SourceTree sources, Func<T> build) where T : class
    {
        if (stamp.IsCurrent)
            return null;

        stamp.Clear();
        var built = build();
        if (sources.Problems.IsEmpty)
            stamp.Write();
        return built;
    }
}
