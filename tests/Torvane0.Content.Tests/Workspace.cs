/*
 * Gives content tests a disposable repository: a test writes sources, then builds them or collects
 * the problems as text, and reads back the served tables. The folders come from Options, which all
 * of these steps share, so a test that replaces Options must do so before the step it should
 * affect.
 */
using System.IO.Compression;
using System.Text.Json.Nodes;
using Torvane0.Engine;

namespace Torvane0.Content.Tests;

/// <summary>A repository in a temporary folder.</summary>
internal sealed class Workspace : IDisposable
{
    private readonly string _root = Directory.CreateTempSubdirectory("content").FullName;

    /// <summary>
    /// The date is fixed so that results do not depend on the day the tests run.
    /// </summary>
    public Workspace() => Options = new ContentOptions(_root) { Today = new DateOnly(2026, 12, 26) };

    public ContentOptions Options { get; set; }

    /// <summary>
    /// Code goes to another root than the other sources, chosen by the ".cs" ending. Returning the
    /// workspace lets calls be chained.
    /// </summary>
    public Workspace Write(string path, string text)
    {
        var file = Path.Combine(path.EndsWith(".cs") ? Options.CodeFolder : Options.SourceFolder, path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
        return this;
    }

    /// <summary>Builds, expects no mistake, and makes the result the engine's assets.</summary>
    public void Build()
    {
        Assert.Empty(ContentBuild.Run(Options));
        GameLoop.Reset(isVirtual: true);
        App.PackagePath = Options.PackageFolder;
    }

    /// <summary>
    /// Works on a copy of the options, so a later Build still runs without the Check flag.
    /// </summary>
    public string[] Check() => [.. ContentBuild.Run(Options with { Check = true }).Select(problem => problem.ToString())];

    /// <summary>The rows of a table as the client would unpack them, by column name.</summary>
    public List<Dictionary<string, string>> Rows(string table, string variant = "standard")
    {
        // Files without the table give null, which OfType drops; Single then fails unless exactly
        // one file holds it.
        var rows = Directory.GetFiles(Path.Combine(Options.ServedFolder, "master", variant))
            .Select(file => Unpack(file)["gameMaster"]![table]).OfType<JsonArray>().Single()
            .Select(row => row!.AsObject().Select(member => member.Value!.ToString()).ToList()).ToList();
        // The first row holds the column names and the second is no data, so both are skipped.
        return [.. rows.Skip(2).Select(row => rows[0].Zip(row).ToDictionary())];
    }

    public void Dispose() => Directory.Delete(_root, recursive: true);

    private static JsonNode Unpack(string file)
    {
        using var zip = ZipFile.OpenRead(file);
        using var reader = new StreamReader(zip.Entries[0].Open());
        // XOR with the same value undoes itself, which turns the packed text back into JSON.
        return JsonNode.Parse(string.Concat(reader.ReadToEnd().Select(unit => (char)(unit ^ 0x5A))))!;
    }
}
