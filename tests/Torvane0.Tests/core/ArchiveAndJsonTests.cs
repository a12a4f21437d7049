/*
 * Tests the reading of master data: unpacking a scrambled archive, then navigating parsed JSON.
 * Zip builds the archives in memory with the same key the reader uses, so a round trip must return
 * the text.
 */
using System.IO.Compression;
using System.Text;

namespace Torvane0.Tests;

public sealed class ArchiveAndJsonTests : GameTest
{
    [Fact]
    public void TheFirstEntryIsUnscrambled() => Assert.Equal("{青い炎}", MWParseManager.GetUnzipData(Zip("{青い炎}", "second")));

    [Fact]
    public void BrokenArchivesAreErrors()
    {
        // The cut falls inside the zip's closing record, so the archive cannot be opened. An
        // intact archive without entries gives an empty text and one logged error instead.
        Assert.Throws<InvalidDataException>(() => MWParseManager.GetUnzipData(Zip("text")[..^10]));
        Assert.Equal("", MWParseManager.GetUnzipData(Zip()));
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void ValuesKeepTheirKindAndMembersTheirFirstPlace()
    {
        // The repeated "z" keeps its first position but takes the last value, which is too large
        // for an int.
        var root = JsonNode.Parse("""{"z": 0, "a": [1, 2.0, "x", true, null], "z": 5000000000}""");
        Assert.Equal(["z", "a"], root.Select(member => member.Get<KeyValuePair<string, object?>>().Key));
        Assert.Equal(5_000_000_000, root["z"].Get<long>());
        // Whole numbers arrive as long and 2.0 as double; the mixed list checks the boxed types
        // too.
        Assert.Equal([1L, 2.0, "x", true, null], root["a"].Select(element => element.Get<object?>()));
        Assert.Null(root["absent"].Get<string>());
        Assert.Empty(root["a"][2]);
    }

    [Fact]
    public void TheWrongKindOfReadFails()
    {
        var root = JsonNode.Parse("""{"half": 0.5}""");
        Assert.Throws<InvalidCastException>(() => root["half"].Get<long>());
        // Looking up a missing member gives a node, not an exception; indexing into that node is
        // what throws and logs.
        Assert.Throws<InvalidOperationException>(() => root["absent"][0]);
        Assert.EndsWith("Object is not IList :null", Assert.Single(TakeErrors()));
    }

    internal static byte[] Zip(params string[] texts)
    {
        var bytes = new MemoryStream();
        // The archive must be disposed before the bytes are taken, since its directory is written
        // on closing.
        using (var archive = new ZipArchive(bytes, ZipArchiveMode.Create))
        {
            foreach (var text in texts)
            {
                using var entry = archive.CreateEntry($"{text.Length}.json").Open();
                // The key is applied to each UTF-16 unit before encoding, so the reader has to
                // decode UTF-8 first and unscramble afterwards.
                entry.Write(Encoding.UTF8.GetBytes([.. text.Select(unit => (char)(unit ^ ServerSettings.Current.MasterScrambleKey))]));
            }
        }

        return bytes.ToArray();
    }
}
