using System.Globalization;
using System.Text.RegularExpressions;

namespace Torvane0.Realtime;

/// <summary>The filter of a random join, such as <c>C0 &lt; 12.5 AND C2 == 'abc'</c>. It is parsed, and never run as a query.</summary>
public sealed partial class LobbyFilter
{
    private const int LongestFilter = 1000;

    private readonly Condition[] _conditions;

    private LobbyFilter(Condition[] conditions) => _conditions = conditions;

    [GeneratedRegex(@"\G(?:^|(?!^) +AND +)(?<key>\w+) *(?<sign>==|<|>) *"
        + @"(?:'(?<text>(?:[^']|'')*)'|(?<number>-?[0-9]+(?:\.[0-9]+)?(?:E[-+]?[0-9]+)?))")]
    private static partial Regex Grammar { get; }

    /// <summary>Makes any text one literal, so that a typed room name cannot add conditions.</summary>
    public static string Quote(string text) => $"'{text.Replace("'", "''")}'";

    /// <summary>Null when the text is not a filter. The empty filter matches every room.</summary>
    internal static LobbyFilter? Parse(string text)
    {
        if (text.Length > LongestFilter)
            return null;
        var matches = Grammar.Matches(text);
        return matches.Sum(match => match.Length) == text.Length ? new([.. matches.Select(ToCondition)]) : null;
    }

    internal bool Matches(PropertyTable properties, IReadOnlyList<string> visibleKeys) =>
        _conditions.All(condition => visibleKeys.Contains(condition.Key) && condition.Holds(properties.GetValueOrDefault(condition.Key)));

    private static Condition ToCondition(Match match) => new(
        match.Groups["key"].Value,
        match.Groups["sign"].Value switch { "<" => -1, ">" => 1, _ => 0 },
        match.Groups["text"] is { Success: true } text
            ? text.Value.Replace("''", "'")
            : double.Parse(match.Groups["number"].Value, CultureInfo.InvariantCulture));

    private sealed record Condition(string Key, int Sign, object Literal)
    {
        public bool Holds(object? value) => (value, Literal) switch
        {
            (string text, string literal) => Math.Sign(string.CompareOrdinal(text, literal)) == Sign,
            (int or float or double, double literal) => Convert.ToDouble(value).CompareTo(literal) == Sign,
            _ => false,
        };
    }
}
