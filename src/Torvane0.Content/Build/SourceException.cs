using System.Xml;

namespace Torvane0.Content;

/// <summary>Gives up on the source being read; the build reports it at this place and goes on.</summary>
public sealed class SourceException(int line, int column, string message) : Exception(message)
{
    public SourceException(IXmlLineInfo at, string message) : this(at.LineNumber, at.LinePosition, message)
    {
    }

    public int Line => line;

    public int Column => column;

    /// <summary>Runs work on a source and turns whatever it throws into a mistake of that file.</summary>
    internal static bool Guard(SourceFile source, Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (SourceException error)
        {
            source.Error(Math.Max(1, error.Line), Math.Max(1, error.Column), error.Message);
        }
        catch (XmlException error)
        {
            source.Error(error.LineNumber, error.LinePosition, error.Message);
        }
        catch (Exception error)
        {
            source.Error(1, 1, $"{error.GetType().Name}: {error.Message}");
        }

        return false;
    }
}
