/*
 * Turns master tables into the bytes of a client file. ArchiveTable.Of flattens a table to
 * strings, ToJson writes the tables as arrays of names, types and rows under "gameMaster", and
 * Pack scrambles that JSON and zips it. MasterPublisher hashes the text from ToJson for the file's
 * version and hands the same text to Pack, so changing how ToJson writes also changes those
 * hashes.
 */
using System.IO.Compression;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Torvane0.Content;

/// <summary>A table in the shape that the client reads: names, SQL types, then rows.</summary>
internal sealed record ArchiveTable(string Name, IReadOnlyList<string> Columns, IReadOnlyList<string> Types, IEnumerable<string[]> Rows)
{
    /// <summary>
    /// An empty cell, or a column that the row's own file lacks, becomes the column's blank: 0 for
    /// numbers, an empty text otherwise.
    /// </summary>
    public static ArchiveTable Of(MasterTable table) => new(
        table.Name,
        ["id", .. table.Columns.Select(column => column.Name)],
        ["INTEGER PRIMARY KEY NOT NULL", .. table.Columns.Select(column => column.SqlType)],
        table.Rows.Select(row => (string[])[row["id"], .. table.Columns.Select(c => row[c.Name] is "" ? c.Blank : row[c.Name])]));
}

/// <summary>The client's master file: JSON, scrambled, in a zip archive.</summary>
internal static class MasterArchive
{
    /// <summary>The client holds the same constant.</summary>
    public const int ScrambleKey = 0x5A;

    private static readonly JsonWriterOptions Unescaped = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static string ToJson(IEnumerable<ArchiveTable> tables)
    {
        var stream = new MemoryStream();
        using var json = new Utf8JsonWriter(stream, Unescaped);
        json.WriteStartObject();
        json.WriteStartObject("gameMaster");
        foreach (var table in tables)
        {
            json.WriteStartArray(table.Name);
            WriteRow(json, table.Columns, _ => false);
            WriteRow(json, table.Types, _ => false);
            // Cells of INTEGER columns, the primary key included, are written as numbers; REAL
            // cells stay strings.
            foreach (var row in table.Rows)
                WriteRow(json, row, index => table.Types[index].StartsWith("INTEGER", StringComparison.Ordinal));
            json.WriteEndArray();
        }

        json.WriteEndObject();
        json.WriteEndObject();
        // The writer buffers, so without this the stream would lack the end of the JSON.
        json.Flush();
        return Encoding.UTF8.GetString(stream.ToArray());
    }

    public static byte[] Pack(string json)
    {
        var stream = new MemoryStream();
        // The zip's directory is written on disposal, so this block must end before the stream is
        // read.
        using (var zip = new ZipArchive(stream, ZipArchiveMode.Create))
        {
            var entry = zip.CreateEntry("master.json.encrypted");
            // A fixed time, so that the clock does not make equal JSON give different bytes.
            entry.LastWriteTime = Recurrence.Epoch;
            using var content = entry.Open();
            // The XOR works on UTF-16 units before encoding, so a reader must decode UTF-8 first:
            // '{' (0x7B) becomes '!' (0x21).
            content.Write(Encoding.UTF8.GetBytes([.. json.Select(unit => (char)(unit ^ ScrambleKey))]));
        }

        return stream.ToArray();
    }

    /// <summary>Members are matched by position, except that the quick version check reads key_2 to key_5 by name.</summary>
    private static void WriteRow(Utf8JsonWriter json, IReadOnlyList<string> cells, Func<int, bool> isInteger)
    {
        json.WriteStartObject();
        foreach (var (index, cell) in cells.Index())
        {
            // A cell that does not parse as an integer falls back to a string.
            if (isInteger(index) && long.TryParse(cell, out var number))
                json.WriteNumber($"key_{index + 1}", number);
            else
                json.WriteString($"key_{index + 1}", cell);
        }

        json.WriteEndObject();
    }
}
