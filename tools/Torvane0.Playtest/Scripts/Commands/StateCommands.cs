/*
 * Lets a script read, compare, change and call into the game's state through GameValue, and share
 * values through run.Notes. Check polls Holds, which compares as numbers where Sum can read both
 * sides and as text otherwise; ClockUntil in WorldCommands uses the same comparison. Signal and
 * Await meet through a note: one creates it, the other waits for it to exist.
 */
namespace Torvane0.Playtest;

/// <summary>Arranging and checking what a player cannot see, and carrying values from one line to another.</summary>
internal static class StateCommands
{
    [ScriptCommand("check",
        "waits until a value of the game compares: check PlayerDatas.PlayerEntity.Exp > $exp (== != < <= > >=; 1+2 adds)")]
    private static void Check(ScriptRun run, string path, string relation, Word expected, float seconds = ScriptRun.Patience)
    {
        // A row that is read before the save has loaded would be a fresh one, and would stay in its place.
        bool isSaved = path.StartsWith("PlayerDatas.", StringComparison.Ordinal);
        if (!run.TryUntil(() => (PlayerDatas.HasInit || !isSaved) && Holds(path, relation, expected), seconds))
            throw new ScriptException($"{path} is {Text(GameValue.Read(path))}, not {relation} {expected}");
    }

    [ScriptCommand("set", "sets a value of the game, to arrange a profile")]
    private static void Set(ScriptRun run, string path, Word value)
    {
        run.Step(0);
        GameValue.Write(path, value);
    }

    [ScriptCommand("call", "calls a method of the game and awaits it: call PlayerDatas.SaveAllDataAsync()")]
    private static void Call(ScriptRun run, string path)
    {
        run.Step(0);
        // GameValue runs the method when the path ends in parentheses; a result that is not a Task
        // is dropped.
        if (GameValue.Read(path) is Task task)
            run.Await(task);
    }

    [ScriptCommand("print", "prints a value of the game")]
    private static void Print(ScriptRun run, string path) => Console.WriteLine($"{path} = {Text(GameValue.Read(path))}");

    [ScriptCommand("remember", "keeps a value of the game, or the first visible text that a \"pattern\" matches, as $name")]
    private static void Remember(ScriptRun run, string name, Word source)
    {
        if (source.IsQuoted)
            run.Until(() => SceneView.Match(source.Text) is not null, $"no text matches {source}");
        // The wait above has ended on a match and no frame runs in between, so the second Match
        // finds it again.
        run.Notes.Set(name, source.IsQuoted ? SceneView.Match(source.Text)! : Text(GameValue.Read(source.Text)));
    }

    /// <summary>
    /// An empty note is enough, since Notes.Get waits for the note's file to exist and Await
    /// ignores its text.
    /// </summary>
    [ScriptCommand("signal", "tells the journey's other clients that this one has got here")]
    private static void Signal(ScriptRun run, string name) => run.Notes.Set(name, "");

    [ScriptCommand("await", "plays on until other clients have given these signals")]
    private static void Await(ScriptRun run, Word[] names) => Array.ForEach(names, name => run.Notes.Get(name.Text, run));

    private static string Text(object? value) => value?.ToString() ?? "null";

    public static bool Holds(string path, string relation, Word expected)
    {
        // A missing value reads as the word null, so == null can test for it.
        string actual = Text(GameValue.Read(path));

        // Something that does not exist yet is neither more nor less than a number.
        if (!expected.IsQuoted && Sum(expected.Text) is not null && Sum(actual) is null)
            return relation == "!=";

        // Unquoted numbers compare as numbers, so 10 is above 9, while a quoted "9" compares as
        // text and puts 10 below it. Unquoted words ignore case, so true matches True.
        int order = !expected.IsQuoted && Sum(actual) is { } left && Sum(expected.Text) is { } right
            ? left.CompareTo(right)
            : string.Compare(actual, expected.Text, expected.IsQuoted ? StringComparison.Ordinal : StringComparison.OrdinalIgnoreCase);
        return relation switch
        {
            "==" => order == 0,
            "!=" => order != 0,
            "<" => order < 0,
            "<=" => order <= 0,
            ">" => order > 0,
            ">=" => order >= 0,
            _ => throw new ScriptException($"\"{relation}\" is not a comparison"),
        };
    }

    /// <summary>
    /// Each minus becomes +- before the split, so 5-3 gives the terms 5 and -3, and the sum 2. One
    /// term that is no number makes the whole sum null, as does an empty text.
    /// </summary>
    private static decimal? Sum(string text) => text.Replace("-", "+-").Split('+', StringSplitOptions.RemoveEmptyEntries)
        .Select(term => decimal.TryParse(term, out decimal value) ? value : (decimal?)null)
        .DefaultIfEmpty(null).Aggregate((sum, term) => sum + term);
}
