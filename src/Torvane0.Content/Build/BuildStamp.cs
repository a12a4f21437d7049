/*
 * Judges whether half of the content is up to date by comparing one stored line with a fingerprint
 * of its sources, without reading their text. Clear belongs before the output is touched and Write
 * after a clean build, or a failed build would pass as current.
 */
namespace Torvane0.Content;

/// <summary>Remembers what went into the last clean build of one half of the content, so that the other half can change alone.</summary>
internal sealed class BuildStamp(string file, bool hasOutput, params string[] currentValues)
{
    /// <summary>
    /// Any of the values may match, though Write stores only the first.
    /// </summary>
    public bool IsCurrent => hasOutput && File.Exists(file) && currentValues.Contains(File.ReadAllText(file));

    public static BuildStamp OfAssets(ContentOptions options, SourceTree sources) => new(
        Path.Combine(options.OutputFolder, "assets-stamp"),
        Directory.Exists(options.PackageFolder) && Directory.Exists(options.ServedFolder),
        Fingerprint(sources.Files.Where(source => !MasterSource.Accepts(source))));

    public static BuildStamp OfMaster(ContentOptions options, SourceTree sources, string resourceVersion)
    {
        var fingerprint = Fingerprint(sources.Files.Where(MasterSource.Accepts), resourceVersion);
        // With KeepCalendar a stamp written on the 10th still matches on the 16th, at age 6, and
        // no longer on the 17th.
        var calendarDays = options.KeepCalendar ? 7 : 1;
        return new BuildStamp(
            Path.Combine(options.OutputFolder, "master-stamp"),
            Directory.Exists(Path.Combine(options.ServedFolder, "master")) && options.Variant == null,
            [.. Enumerable.Range(0, calendarDays).Select(age => $"{options.Today.AddDays(-age):O} {fingerprint}")]);
    }

    public void Clear() => File.Delete(file);

    public void Write() => File.WriteAllText(file, currentValues[0]);

    /// <summary>
    /// The module id makes a recompiled, changed assembly invalidate the stamp even when no source
    /// has changed.
    /// </summary>
    private static string Fingerprint(IEnumerable<SourceFile> sources, params string[] more) =>
        Hash.Of([typeof(BuildStamp).Module.ModuleVersionId.ToString(), .. more, .. sources.Select(source => source.Signature)]);
}
