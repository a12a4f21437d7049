using System.Xml;
using System.Xml.Linq;

namespace Torvane0.Content;

/// <summary>Places a mistake in the drawing, or names the parts file when it lies there.</summary>
internal static class SvgError
{
    public static SourceException At(XObject at, string message)
    {
        var root = (at as XElement ?? at.Parent)?.AncestorsAndSelf().Last();
        return root?.Annotation<SourceFile>() is { } parts
            ? new SourceException(1, 1, $"{message} (content/{parts.Path}:{((IXmlLineInfo)at).LineNumber})")
            : new SourceException(at, message);
    }
}
