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
        var stamp = new BuildStamp(options, sources);
        if (stamp.IsCurrent && !options.Check)
            return [];

        stamp.Clear();
        var imports = ImportContext.ImportAll(sources);
        var resourceVersion = new AssetPublisher(options).Publish(imports);
        File.WriteAllText(Path.Combine(options.OutputFolder, ResourceVersionFile), resourceVersion);
        var master = new MasterSource(sources);
        new MasterPublisher(options).Publish(master, resourceVersion);
        if (sources.Problems.IsEmpty)
            stamp.Write();

        if (options.Check)
            ContentCheck.RunAll(new CheckContext(options, sources, imports, master));
        return sources.Problems.Sorted();
    }

    /// <summary>Builds the master files alone, for a published game, whose source folder holds the tables and the finished assets' version.</summary>
    public static void RunMaster(ContentOptions options)
    {
        using var buildLock = BuildLock.Take(options.OutputFolder);
        var sources = new SourceTree(options.SourceFolder);
        var stamp = new BuildStamp(options, sources);
        if (stamp.IsCurrent)
            return;

        new MasterPublisher(options).Publish(new MasterSource(sources), File.ReadAllText(Path.Combine(options.SourceFolder, ResourceVersionFile)));
        Directory.CreateDirectory(options.PackageFolder);
        stamp.Write();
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
}
