namespace Torvane0.Content;

/// <summary>Guesses what a misspelt name was meant to be.</summary>
internal static class Spelling
{
    /// <summary>The end of a message; empty when nothing is alike.</summary>
    public static string Hint(string name, IEnumerable<string> known)
    {
        var pairs = PairsOf(name);
        double Likeness(string other) => 2.0 * PairsOf(other).Count(pairs.Contains) / (pairs.Count + PairsOf(other).Count + 1);
        return known.MaxBy(Likeness) is { } best && Likeness(best) > 0.5 ? $"; did you mean {best}?" : "";
    }

    private static HashSet<(char, char)> PairsOf(string name)
    {
        var letters = name.Replace("_", "").ToLowerInvariant();
        return [.. letters.Zip(letters.Skip(1))];
    }
}
