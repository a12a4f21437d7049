/*
 * Searches the text of the game's C# files with three regular expressions, for words, asset paths
 * and sound effects, and compares each literal with what the content supplies. Each search yields
 * an offset and a message, which Run turns into a line and a column. Names put together at run
 * time are beyond it, so the patterns leave most of them out.
 */
using System.Text.RegularExpressions;

namespace Torvane0.Content;

/// <summary>Finds the words and assets that the game's code names outright, and that nobody supplies.</summary>
internal sealed partial class CodeCheck : ContentCheck
{
    public override void Run(CheckContext context)
    {
        // Without a code folder there is nothing to compare, and the check reports nothing.
        if (!Directory.Exists(context.Options.CodeFolder))
            return;

        var words = context.Master.Rows("word").Select(row => row["keyword"]).ToHashSet();
        foreach (var file in Directory.EnumerateFiles(context.Options.CodeFolder, "*.cs", SearchOption.AllDirectories))
        {
            var code = File.ReadAllText(file);
            var mistakes = MissingWords(code, words).Concat(MissingAssets(code, context)).Concat(MissingSounds(code, context));
            foreach (var (at, message) in mistakes)
            {
                var before = code.AsSpan(0, at);
                var path = Path.GetRelativePath(context.Options.Root, file).Replace('\\', '/');
                context.Report(new Problem(path, before.Count('\n') + 1, at - before.LastIndexOf('\n'), message));
            }
        }
    }

    /// <summary>
    /// The ByPlatForm call is checked under the key with "_android" appended, not under the bare
    /// key.
    /// </summary>
    private static IEnumerable<(int At, string Message)> MissingWords(string code, HashSet<string> words) =>
        from match in WordWithoutDefault().Matches(code)
        let key = match.Groups["key"].Value + (match.Groups["platform"].Success ? "_android" : "")
        where !words.Contains(key)
        select (match.Groups["key"].Index, $"no word.csv has {key}");

    /// <summary>
    /// A path given straight to Art.Sprite or Art.Sheet must exist exactly; any other literal may
    /// also be the beginning of an asset's path.
    /// </summary>
    private static IEnumerable<(int At, string Message)> MissingAssets(string code, CheckContext context) =>
        from match in AssetPath().Matches(code)
        let path = match.Groups["path"]
        where !context.Supplies(path.Value) && (match.Groups["call"].Success || !IsStem(path.Value, context))
        select (path.Index, $"nobody supplies {path.Value}");

    private static IEnumerable<(int At, string Message)> MissingSounds(string code, CheckContext context) =>
        from match in SoundEffect().Matches(code)
        let name = match.Groups["name"]
        where !context.Supplies($"Sounds/Se/{name}")
        select (name.Index, $"nobody supplies Sounds/Se/{name}");

    /// <summary>Code may keep the start of a numbered family's paths in a constant.</summary>
    private static bool IsStem(string path, CheckContext context) =>
        context.AssetPaths.Any(asset => asset.StartsWith(path, StringComparison.OrdinalIgnoreCase));

    /// <summary>
    /// Matches calls with a key alone or with "" as the default; a call with a real default text is
    /// passed over.
    /// </summary>
    [GeneratedRegex("""GetWord(?<platform>ByPlatForm)?\(\s*"(?<key>\w+)"(\s*,\s*"")?\s*\)""")]
    private static partial Regex WordWithoutDefault();

    [GeneratedRegex("""Play(OneShot)?SeAsync\("(?<name>\w+)"[,)]""")]
    private static partial Regex SoundEffect();

    /// <summary>
    /// The second form needs a known top folder and a word character at its end, and skips a
    /// literal followed by +, since that is only part of a path.
    /// </summary>
    [GeneratedRegex(
        """(?<call>Art\.(Sprite|Sheet)\()"(?<path>[^"]+)"\)|"(?<path>(Icons|UI|Textures|Outgame|Sounds)/[\w/#-]*\w)"(?!\s*\+)""")]
    private static partial Regex AssetPath();
}
