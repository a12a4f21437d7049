using System.Collections.Concurrent;
using System.Text;

namespace Torvane0.Content;

/// <summary>What an importer may read, and where it declares the assets of one source.</summary>
public sealed class ImportContext
{
    private readonly SourceFile _source;
    private readonly Imports _imports;

    private ImportContext(SourceFile source, Imports imports) => (_source, _imports) = (source, imports);

    public IReadOnlyList<SourceFile> Sources => _imports.Sources;

    /// <summary>The source at a path relative to content/.</summary>
    public SourceFile? Find(string path) => Sources.FirstOrDefault(source => source.Path == path);

    /// <summary>The key must change whenever <paramref name="make"/> would give other bytes, also through a change of code.</summary>
    public void AddData(string path, Delivery delivery, string cacheKey, Func<byte[]> make) =>
        _imports.Add(new ImportedData(_source, path, delivery, cacheKey, make));

    public void AddText(string path, Delivery delivery, string text) => AddData(path, delivery, text, () => Encoding.UTF8.GetBytes(text));

    /// <summary>Treats generated text as if it were the file art/PATH.svg, with its parts, palette and folder rules.</summary>
    public void AddSvg(string path, string svg)
    {
        foreach (var art in SvgAssetReader.Read(_source, path, svg, _imports.Library))
            _imports.Add(art);
    }

    /// <summary>A file that the backend serves as it is, such as "iso/Opening.mp4".</summary>
    public void AddServedFile(string path, string cacheKey, Func<byte[]> make) =>
        _imports.ServedFiles.Add(new ImportedData(_source, path, Delivery.Addressable, cacheKey, make));

    /// <summary>Renders generated SVG as a JPEG that the backend serves, such as "iso/Banner0001.jpg".</summary>
    public void AddServedPicture(string path, string svg)
    {
        foreach (var drawing in SvgAssetReader.Read(_source, path, svg, _imports.Library).SelectMany(art => art.Drawings).Take(1))
            AddServedFile(path, drawing.Svg, () => SvgRasterizer.RenderJpeg(drawing));
    }

    /// <summary>Renders an MP4 for each variant. Without ffmpeg there is none, and the game shows its stills.</summary>
    internal void AddServedMovie(string path, AnimatedSvg movie)
    {
        IReadOnlyList<ImportedArt> At(float seconds) => SvgAssetReader.Read(_source, path, movie.At(seconds), _imports.Library);

        var frames = Enumerable.Range(0, (int)MathF.Round(movie.Seconds * MovieEncoder.FramesPerSecond));
        foreach (var (variant, first) in At(0).Index().Where(_ => MovieEncoder.IsInstalled))
        {
            AddServedFile(first.Path + ".mp4", _source.Text + first.Drawings[0].Svg, () => MovieEncoder.Encode(
                first.Drawings[0].Frame, frames.Select(frame => At((float)frame / MovieEncoder.FramesPerSecond)[variant].Drawings[0])));
        }
    }

    internal static Imports ImportAll(SourceTree sources)
    {
        var imports = new Imports(sources.Files);
        var importers = Plugins.CreateAll<Importer>();
        Parallel.ForEach(Partitioner.Create(sources.Files, EnumerablePartitionerOptions.NoBuffering), source =>
        {
            foreach (var importer in importers.Where(importer => importer.Accepts(source)))
                SourceException.Guard(source, () => importer.Import(source, new ImportContext(source, imports)));
        });
        return imports;
    }
}
