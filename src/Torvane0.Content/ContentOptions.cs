namespace Torvane0.Content;

/// <summary>What to build, from where and for which day.</summary>
/// <param name="Root">The repository's root folder.</param>
public sealed record ContentOptions(string Root)
{
    public string SourceFolder { get; init; } = Path.Combine(Root, "content");

    public string OutputFolder { get; init; } = Path.Combine(Root, "artifacts", "content");

    /// <summary>Rendered pictures and sounds by the hash of their source; several outputs may share one.</summary>
    public string CacheFolder { get; init; } = Path.Combine(Root, "artifacts", "content", "cache");

    /// <summary>The game's sources, which the check searches for words and assets.</summary>
    public string CodeFolder { get; init; } = Path.Combine(Root, "src", "Torvane0");

    /// <summary>The day round which the calendar is expanded.</summary>
    public DateOnly Today { get; init; } = DateOnly.FromDateTime(DateTime.Now);

    /// <summary>Whether a calendar may get a week old. Each new one leads those who play on a running server to the title.</summary>
    public bool KeepCalendar { get; init; }

    /// <summary>The master variant that a standalone backend starts to serve: "standard" or "room-N". Its files get new versions.</summary>
    public string? Variant { get; init; }

    /// <summary>Also run the checks that a build does not need.</summary>
    public bool Check { get; init; }

    /// <summary>The game's row classes; without them columns are not compared with the code.</summary>
    public IReadOnlyList<TableSchema> Schema { get; init; } = [];

    /// <summary>Paths that the game's templates supply.</summary>
    public IReadOnlyCollection<string> TemplatePaths { get; init; } = [];

    /// <summary>Checks that need the game itself.</summary>
    public IReadOnlyList<ContentCheck> MoreChecks { get; init; } = [];

    /// <summary>Told of packs done and packs in all, from any thread.</summary>
    public Action<int, int>? Progress { get; init; }

    /// <summary>Ships with the application.</summary>
    public string PackageFolder => Path.Combine(OutputFolder, "package");

    /// <summary>What the backend serves.</summary>
    public string ServedFolder => Path.Combine(OutputFolder, "served");

    /// <summary>Options for the repository that the running program was built in.</summary>
    public static ContentOptions ForThisRepository()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (folder != null && !File.Exists(Path.Combine(folder.FullName, "Torvane0.slnx")))
            folder = folder.Parent;
        return new ContentOptions(folder?.FullName ?? throw new DirectoryNotFoundException("The program is not inside its repository."));
    }
}
