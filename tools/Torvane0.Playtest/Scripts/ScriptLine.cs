using System.Text.RegularExpressions;

namespace Torvane0.Playtest;

/// <summary>One argument. Quotes mean text that the player sees; a bare word is a node's name or path, a number or a keyword.</summary>
public readonly record struct Word(string Text, bool IsQuoted)
{
    public override string ToString() => IsQuoted ? $"\"{Text}\"" : Text;
}

/// <summary>A command and where it was written.</summary>
public sealed partial record ScriptLine(string Place, string Command, Word[] Arguments)
{
    private const int MaxIncludeDepth = 16;

    /// <summary>Reads a script with its includes spliced in and its "repeat N" ... "end" blocks unrolled.</summary>
    public static List<ScriptLine> Read(string path, int depth = 0)
    {
        if (!File.Exists(path) || depth > MaxIncludeDepth)
            throw new ScriptException(File.Exists(path) ? $"{path} includes itself." : $"There is no script {path}.");

        var lines = new List<ScriptLine>();
        var blocks = new Stack<(int First, int Times)>();
        var parsed = File.ReadLines(path).Select((text, i) => Parse($"{Path.GetFileName(path)}:{i + 1}", text));
        foreach (var line in parsed.OfType<ScriptLine>())
        {
            if (line is { Command: "include", Arguments: [var file] })
                lines.AddRange(Read(Path.Combine(Path.GetDirectoryName(path)!, file.Text), depth + 1));
            else if (line is { Command: "repeat", Arguments: [var count] } && int.TryParse(count.Text, out int times) && times > 0)
                blocks.Push((lines.Count, times));
            else if (line is { Command: "end" } && blocks.TryPop(out var block))
                lines.AddRange([.. Enumerable.Repeat(lines[block.First..], block.Times - 1).SelectMany(body => body)]);
            else
                lines.Add(line);
        }
        return blocks.Count == 0 ? lines : throw new ScriptException($"{path}: a \"repeat\" has no \"end\".");
    }

    /// <summary>Null for a blank line or a comment.</summary>
    public static ScriptLine? Parse(string place, string text)
    {
        Word[] words = [.. Words().Matches(text)
            .Select(match => match.Groups[1].Success ? new Word(match.Groups[1].Value, true) : new Word(match.Value, false))
            .TakeWhile(word => word.IsQuoted || !word.Text.StartsWith('#'))];
        return words is [var command, .. var arguments] ? new ScriptLine(place, command.Text, arguments) : null;
    }

    public override string ToString() => $"{Place}: {Command} {string.Join(' ', Arguments)}".TrimEnd();

    [GeneratedRegex("\"([^\"]*)\"|\\S+")]
    private static partial Regex Words();
}
