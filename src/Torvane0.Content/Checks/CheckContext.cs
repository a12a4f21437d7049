namespace Torvane0.Content;

/// <summary>The content as a check sees it. Mistakes are reported through the cell or the source that holds them.</summary>
public sealed class CheckContext
{
    private const int YearsAhead = 5;
    private const int SampleRoomSize = 2;
    private const int WeeksBetweenEditions = 6;

    private readonly Imports _imports;
    private readonly ProblemList _problems;
    private readonly Lazy<IReadOnlyList<MasterEdition>> _year;

    internal CheckContext(ContentOptions options, SourceTree sources, Imports imports, MasterSource master)
    {
        (Options, _imports, _problems) = (options, imports, sources.Problems);
        Editions =
        [
            Edition(MasterVariant.Standard, options.Today),
            Edition(MasterVariant.Standard, options.Today.AddYears(YearsAhead)),
            Edition(MasterVariant.Solo, options.Today),
            Edition(MasterVariant.ForRooms(SampleRoomSize), options.Today),
        ];
        _year = new(() =>
        [
            .. from week in Enumerable.Range(0, 52 / WeeksBetweenEditions + 1).AsParallel()
               from variant in new[] { MasterVariant.Standard, MasterVariant.Solo }
               select Edition(variant, options.Today.AddDays(week * WeeksBetweenEditions * 7)),
        ]);

        MasterEdition Edition(MasterVariant variant, DateOnly day) => new(master.Expand(variant, day), day);
    }

    public ContentOptions Options { get; }

    public IReadOnlyList<SourceFile> Sources => _imports.Sources;

    /// <summary>The standard tables of today.</summary>
    public MasterEdition Master => Editions[0];

    /// <summary>Today's tables, those of five years on, and each overlay's.</summary>
    public IReadOnlyList<MasterEdition> Editions { get; }

    /// <summary>A year of the standard tables, and one of the lone player's. Each edition reaches to the next.</summary>
    public IReadOnlyList<MasterEdition> Year => _year.Value;

    public IEnumerable<string> AssetPaths => _imports.Assets.Select(asset => asset.Path);

    /// <summary>Whether an asset, a frame ("sheet#name"), a served file or a template has this path.</summary>
    public bool Supplies(string path) => path.Split('#') is [var sheet, var frame]
        ? _imports.Find(sheet) is ImportedArt art && art.Drawings.Any(drawing => drawing.Frame.Name == frame)
        : _imports.Find(path) != null || _imports.ServedFiles.Any(file => file.Path == path)
            || Options.TemplatePaths.Contains(path, StringComparer.OrdinalIgnoreCase);

    /// <summary>For mistakes outside content/.</summary>
    public void Report(Problem problem) => _problems.Add(problem);
}
