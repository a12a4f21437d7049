using System.IO.Compression;
using System.Text;

namespace Torvane0.Database.ParseManager;

/// <summary>Turns master archives and the time service's reply into data.</summary>
public static class MWParseManager
{
    /// <summary>The unscrambled text of an archive's first entry; empty when it has none.</summary>
    /// <exception cref="InvalidDataException">The bytes are not a whole zip archive.</exception>
    public static string GetUnzipData(byte[] bytes)
    {
        using var archive = new ZipArchive(new MemoryStream(bytes), ZipArchiveMode.Read, leaveOpen: false, Encoding.UTF8);
        if (archive.Entries.Count == 0)
        {
            Debug.LogError("The archive has no entry.");
            return "";
        }

        var entry = archive.Entries[0];
        var content = new byte[entry.Length];
        using var stream = entry.Open();
        stream.ReadExactly(content);
        return Unscramble(content);
    }

    /// <summary>Reads <c>{"st": enciphered Unix time, "mn": maintenance}</c>; any other text is an error.</summary>
    public static (double UnixTime, MaintenanceState State) ParseServerTimeData(string text)
    {
        var reply = JsonNode.Parse(text).Get<Dictionary<string, object?>>();
        var unixTime = double.Parse(ServerCipher.Decrypt((string)reply["st"]!));
        if (!(unixTime >= 0 && unixTime < MWUtil.Time.GetUnixTime(DateTime.MaxValue.AddDays(-1))))
        {
            throw new FormatException($"The server time {unixTime} is no date.");
        }

        return (unixTime, Convert.ToBoolean(reply["mn"]) ? MaintenanceState.OnMaintenance : MaintenanceState.OutOfDate);
    }

    // The scrambling works on UTF-16 units, not on the file's bytes.
    private static string Unscramble(byte[] content) => string.Create(Encoding.UTF8.GetCharCount(content), content, (text, utf8) =>
    {
        Encoding.UTF8.GetChars(utf8, text);
        var key = (char)ServerSettings.Current.MasterScrambleKey;
        foreach (ref var unit in text)
        {
            unit ^= key;
        }
    });
}
