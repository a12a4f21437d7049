/*
 * Rebuilds an element of a parsed drawing as a complete SVG text, leaving the source tree
 * untouched. Compose copies the element through CopyBody and CopyChildren, wraps it in groups for
 * its ancestors, and puts styles and definitions in front. On the way down, the palette grows with
 * each element's data-palette, and CopyUse replaces a use by a copy of its part. Resolve swaps
 * references for the ids of coloured copies, which Define collects in a dictionary that lasts as
 * long as the composer. One composer therefore serves one output document.
 */
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Torvane0.Content;

/// <summary>Writes one drawing as a document that stands alone, with its parts copied in and its palette applied.</summary>
internal sealed partial class SvgComposer(SvgLibrary library, string folder)
{
    private const int MaxDepth = 64;
    private static readonly XNamespace Svg = "http://www.w3.org/2000/svg";
    private static readonly HashSet<string> Placement = ["x", "y", "width", "height", "viewBox", "href", "version"];

    private static readonly HashSet<string> Undrawn =
    [
        "defs", "symbol", "variant", "style", "title", "desc",
        "linearGradient", "radialGradient", "pattern", "clipPath", "mask", "filter", "marker",
    ];

    /// <summary>The elements of each document by id, since a sheet looks up thousands of parts.</summary>
    private static readonly ConditionalWeakTable<XElement, ILookup<string?, XElement>> Ids = [];

    /// <summary>
    /// Keyed by the copy's text before it gets an id, so equal copies share one definition.
    /// </summary>
    private readonly Dictionary<string, XElement> _definitions = [];
    private int _depth;

    public static IEnumerable<XElement> DrawnChildren(XElement element) => element.Elements().Where(IsDrawn);

    /// <summary>Draws an element inside its ancestors, which pass on their fill, stroke and transform.</summary>
    public string Compose(XElement element, Palette palette, Vector4 view, int width, int height)
    {
        // The palette passed in already holds the element's own data-palette, hence CopyBody and
        // not Copy. A viewport element becomes a plain group, since the new root sets the only
        // size and view that should count.
        var content = IsViewport(element) ? Group(element, palette, CopyChildren(element, palette)) : CopyBody(element, palette);
        // Ancestors come nearest first, so each wraps the content built so far and the nesting
        // order is kept.
        foreach (var ancestor in element.Ancestors())
            content = Group(ancestor, palette, content);

        var styles = element.AncestorsAndSelf().Last().Descendants().Where(child => child.Name.LocalName == "style");
        // The styles are made into a list at once because resolving them may add definitions, and
        // the defs element after them copies the dictionary as it stands then. The content was
        // composed earlier for the same reason. Aspect ratio is not preserved because width and
        // height are rounded to whole texels, and the view must still fill them.
        return new XElement(
            Svg + "svg",
            new XAttribute("width", width),
            new XAttribute("height", height),
            new XAttribute("viewBox", $"{view.X} {view.Y} {view.Z} {view.W}"),
            new XAttribute("preserveAspectRatio", "none"),
            styles.Select(style => new XElement(Svg + "style", Resolve(style.Value, style, palette))).ToList(),
            new XElement(Svg + "defs", _definitions.Values),
            content).ToString(SaveOptions.DisableFormatting);
    }

    private static bool IsDrawn(XElement element) => !Undrawn.Contains(element.Name.LocalName);

    private static bool IsViewport(XElement element) => element.Name.LocalName is "svg" or "symbol";

    private XElement Copy(XElement element, Palette palette) => CopyBody(element, palette.With(element));

    /// <summary>
    /// Expects a palette that already includes this element's own values; Copy adds them first, and
    /// CopyUse and Define do it through PaletteOf.
    /// </summary>
    private XElement CopyBody(XElement element, Palette palette)
    {
        // Depth counts copies nested in one another, including those made through Define, so a
        // part that refers to itself ends in an error at level 65 instead of exhausting the stack.
        if (++_depth > MaxDepth)
            throw SvgError.At(element, "a part contains itself");

        var copy = element.Name.LocalName == "use"
            ? CopyUse(element, palette)
            : new XElement(Svg + element.Name.LocalName, CopyAttributes(element, palette), CopyChildren(element, palette));
        _depth--;
        return copy;
    }

    /// <summary>
    /// Undrawn children such as gradients vanish here and come back through Define if something
    /// refers to them. Comments are dropped too.
    /// </summary>
    private List<XNode> CopyChildren(XElement element, Palette palette) =>
    [
        .. element.Nodes().Select(XNode? (node) => node switch
        {
            XElement child when IsDrawn(child) => Copy(child, palette),
            XText text => new XText(palette.Apply(text.Value, text)),
            _ => null,
        }).OfType<XNode>(),
    ];

    /// <summary>
    /// Names lose their namespace, so xlink:href comes out as href. Ids are left out because a part
    /// may be copied many times, and data- attributes because they have done their work by now.
    /// </summary>
    private List<XAttribute> CopyAttributes(XElement element, Palette palette, bool withPlacement = true) =>
    [
        .. from attribute in element.Attributes()
           let name = attribute.Name.LocalName
           where !attribute.IsNamespaceDeclaration && name != "id" && !name.StartsWith("data-", StringComparison.Ordinal)
           where withPlacement || !Placement.Contains(name)
           select new XAttribute(name, Resolve(attribute.Value, attribute, palette)),
    ];

    private XElement Group(XElement element, Palette palette, object? content) =>
        new(Svg + "g", CopyAttributes(element, palette, withPlacement: false), content);

    /// <summary>Parts are copied in rather than referred to, since each use may colour them differently.</summary>
    private XElement CopyUse(XElement use, Palette palette)
    {
        string? Value(string name) =>
            use.Attributes().FirstOrDefault(attribute => attribute.Name.LocalName == name) is { } found
                ? palette.Apply(found.Value, found)
                : null;

        var id = Value("href")?.TrimStart('#') ?? throw SvgError.At(use, "<use> has no href");
        // A palette value can switch a part off: href="$hat" with hat=none draws an empty group.
        if (id is "none" or "")
            return new XElement(Svg + "g");

        var part = FindPart(id, use);
        var partPalette = PaletteOf(part, palette);
        var body = IsViewport(part) ? Group(part, partPalette, CopyChildren(part, partPalette)) : CopyBody(part, partPalette);
        // A lone width or height serves for both sides, so the part is fitted into a square.
        if (part.Attribute("viewBox") != null && (Value("width") ?? Value("height")) is { } side)
            body = Fit(body, SvgSettings.Numbers(part.Attribute("viewBox")!, 4), float.Parse(side), float.Parse(Value("height") ?? side));

        // The offset sits inside the group that carries the use's own transform, so x and y are
        // moved by that transform as SVG requires.
        var offset = new XAttribute("transform", $"translate({Value("x") ?? "0"} {Value("y") ?? "0"})");
        return Group(use, palette, new XElement(Svg + "g", offset, body));
    }

    /// <summary>
    /// Scales the view evenly to fit and centres it. A view of 0 0 10 20 in a 40 by 40 box gets
    /// scale 2, the smaller of 4 and 2, then x = (40 - 20) / 2 = 10 and y = 0.
    /// </summary>
    private static XElement Fit(XElement body, float[] view, float width, float height)
    {
        var scale = MathF.Min(width / view[2], height / view[3]);
        var x = (width - view[2] * scale) / 2 - view[0] * scale;
        var y = (height - view[3] * scale) / 2 - view[1] * scale;
        return new XElement(Svg + "g", new XAttribute("transform", $"translate({x} {y}) scale({scale})"), body);
    }

    /// <summary>
    /// Goes from the part outwards and fills in missing names only, so the user's colours beat the
    /// part's, and the part's beat those of its ancestors.
    /// </summary>
    private static Palette PaletteOf(XElement part, Palette palette) =>
        part.AncestorsAndSelf().Aggregate(palette, (inner, element) => inner.WithDefaults(element));

    private string Resolve(string text, XObject at, Palette palette)
    {
        // The palette goes first, since a $name may itself stand for a reference such as
        // url(#glow).
        text = palette.Apply(text, at);
        if (at is XAttribute { Name.LocalName: "href" } && text.StartsWith('#'))
            return "#" + Define(text[1..], at, palette);
        return Url().Replace(text, match => $"url(#{Define(match.Groups[1].Value, at, palette)})");
    }

    /// <summary>Copies a gradient, clip or filter as this palette colours it, and returns the id of the copy.</summary>
    private string Define(string id, XObject at, Palette palette)
    {
        var part = FindPart(id, at);
        // Copying before the lookup also defines whatever this part refers to, so the text
        // compared below already holds the final inner ids.
        var copy = CopyBody(part, PaletteOf(part, palette));
        var text = copy.ToString(SaveOptions.DisableFormatting);
        if (_definitions.TryAdd(text, copy))
            copy.SetAttributeValue("id", $"d{_definitions.Count}");
        return _definitions[text].Attribute("id")!.Value;
    }

    private XElement FindPart(string id, XObject at)
    {
        // The search starts in the document that holds the reference, which for a copied part is
        // its parts file and not the drawing that uses it. Shared parts are asked only if that
        // finds nothing.
        var root = (at as XElement ?? at.Parent!).AncestorsAndSelf().Last();
        var ids = Ids.GetValue(root, static root => root.Descendants().ToLookup(element => element.Attribute("id")?.Value));
        return ids[id].FirstOrDefault() ?? library.FindParts(id, folder) switch
        {
            [var part] => part,
            [] => throw SvgError.At(at, $"no part has the id '{id}'"),
            _ => throw SvgError.At(at, $"several parts have the id '{id}'"),
        };
    }

    [GeneratedRegex(@"url\(['""]?#([^)'""]+)['""]?\)")]
    private static partial Regex Url();
}
