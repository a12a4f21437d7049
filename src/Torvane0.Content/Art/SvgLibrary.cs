using System.Xml.Linq;

namespace Torvane0.Content;

/// <summary>The shared parts of all _*.svg files, and the folder rules on the root of each _folder.svg.</summary>
internal sealed class SvgLibrary
{
    private readonly Dictionary<string, XElement> _folderRules = [];
    private readonly ILookup<string, (string Folder, XElement Element)> _parts;

    public SvgLibrary(IEnumerable<SourceFile> sources)
    {
        var parts = new List<(string Folder, XElement Element)>();
        SourceFile[] files = [.. sources.Where(source => source.Is("art", ".svg") && HoldsParts(source))];
        Fingerprint = Hash.Of(files.Select(source => source.Path + source.Text).Prepend($"{typeof(SvgLibrary).Module.ModuleVersionId}"));
        foreach (var source in files)
        {
            SourceException.Guard(source, () =>
            {
                var root = Parse(source.Text);
                var folder = ResourcePath.Folder(ResourcePathOf(source));
                root.AddAnnotation(source);
                parts.AddRange(root.Descendants().Where(element => element.Attribute("id") != null).Select(element => (folder, element)));
                if (source.Name == "_folder")
                    _folderRules[folder] = root;
            });
        }

        _parts = parts.ToLookup(part => part.Element.Attribute("id")!.Value);
    }

    /// <summary>Changes with any part, any folder rule and the code that composes them.</summary>
    public string Fingerprint { get; }

    public static bool HoldsParts(SourceFile source) => source.Name.StartsWith('_');

    public static string ResourcePathOf(SourceFile source) => source.Path["art/".Length..^source.Extension.Length];

    public static XElement Parse(string svg) => XElement.Parse(svg, LoadOptions.SetLineInfo);

    /// <summary>The rules that apply in a folder, outermost first.</summary>
    public IEnumerable<XElement> RulesFor(string folder) =>
        _folderRules.Where(rule => IsWithin(folder, rule.Key)).OrderBy(rule => rule.Key.Length).Select(rule => rule.Value);

    /// <summary>The part with this id in the nearest folder above, else every part that has it anywhere.</summary>
    public IReadOnlyList<XElement> FindParts(string id, string folder)
    {
        var nearest = _parts[id].Where(part => IsWithin(folder, part.Folder)).GroupBy(part => part.Folder).MaxBy(group => group.Key.Length);
        return [.. (nearest ?? _parts[id]).Select(part => part.Element)];
    }

    private static bool IsWithin(string folder, string ancestor) =>
        ancestor.Length == 0 || (folder + "/").StartsWith(ancestor + "/", StringComparison.Ordinal);
}
