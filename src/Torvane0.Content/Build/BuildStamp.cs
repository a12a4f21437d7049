namespace Torvane0.Content;

/// <summary>Remembers the sources, the code and the day of the last clean build.</summary>
internal sealed class BuildStamp(ContentOptions options, SourceTree sources)
{
    private readonly string _file = Path.Combine(options.OutputFolder, "stamp");

    private readonly string _value = Hash.Of(
        [options.Today.ToString("O"), typeof(BuildStamp).Module.ModuleVersionId.ToString(), .. sources.Files.Select(file => file.Signature)]);

    public bool IsCurrent =>
        File.Exists(_file) && File.ReadAllText(_file) == _value
        && Directory.Exists(options.PackageFolder) && Directory.Exists(options.ServedFolder)
        && (options.Variant == null || options.Variant == new VersionLedger(options.OutputFolder).ServedVariant);

    public void Clear() => File.Delete(_file);

    public void Write() => File.WriteAllText(_file, _value);
}
