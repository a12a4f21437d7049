using System.Text.RegularExpressions;

namespace Torvane0.Content;

/// <summary>Cuts CSV text into cells that know their line and column. A row is one line, which keeps merges simple.</summary>
internal static partial class CsvCells
{
    public static IEnumerable<Cell[]> Read(SourceFile source) =>
        from line in source.Text.Split('\n').Index()
        where !string.IsNullOrWhiteSpace(line.Item) && line.Item[0] != '#'
        select Field().Matches(line.Item.TrimEnd()).Select(field => ToCell(field, source, line.Index + 1)).ToArray();

    private static Cell ToCell(Match field, SourceFile source, int line)
    {
        var quoted = field.Groups["quoted"];
        var cell = new Cell(quoted.Success ? quoted.Value.Replace("\"\"", "\"") : field.Value.Trim(' '), source, line, field.Index + 1);
        if (!quoted.Success && cell.Text.StartsWith('"'))
            cell.Error(@"this quote is not closed; write a line break as \n");
        return cell;
    }

    [GeneratedRegex("""(?<=^|\G,)( *"(?<quoted>([^"]|"")*)" *(?=,|$)|[^,]*)""")]
    private static partial Regex Field();
}
