namespace Torvane0.Content;

/// <summary>Remembers what went into the last clean build of one half of the content, so that the other half can change alone.</summary>
internal sealed class BuildStamp(string file, string value, bool hasOutput)
{
    public bool IsCurrent => hasOutput && File.Exists(file) && File.ReadAllText(file) == value;

    public static BuildStamp OfAssets(ContentOptions options, SourceTree sources) => new(
        Path.Combine(options.OutputFolder, "assets-stamp"),
        Fingerprint(sources.Files.Where(source => !MasterSource.Accepts(source))),
        Directory.Exists(options.PackageFolder) && Directory.Exists(options.ServedFolder));

    public static BuildStamp OfMaster(ContentOptions options, SourceTree sources, string resourceVersion) => new(
        Path.Combine(options.OutputFolder, "master-stamp"),
        Fingerprint(sources.Files.Where(MasterSource.Accepts), options.Today.ToString("O"), resourceVersion),
        Directory.Exists(Path.Combine(options.ServedFolder, "master")) && options.Variant == null);

    public void Clear() => File.Delete(file);

    public void Write() => File.WriteAllText(file, value);

    private static string Fingerprint(IEnumerable<SourceFile> sources, params string[] more) =>
        Hash.Of([typeof(BuildStamp).Module.ModuleVersionId.ToString(), .. more, .. sources.Select(source => source.Signature)]);
}
