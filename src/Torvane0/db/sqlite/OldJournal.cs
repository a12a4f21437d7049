using System.Buffers.Binary;

namespace Torvane0.Database;

/// <summary>
/// Undoes a save that was broken off in a version of the game with another database library. That one took a page's checksum after
/// encrypting it and this one before, so this one would throw the journal away and keep half a save.
/// </summary>
internal static class OldJournal
{
    private const int HeaderLength = 28;
    private const int ChecksumStep = 200;

    private static ReadOnlySpan<byte> Magic => [0xD9, 0xD5, 0x05, 0xF9, 0x20, 0xA1, 0x63, 0xD7];

    /// <summary>Puts the old pages back. The library then shortens the file to its old length, and deletes the journal.</summary>
    public static void RollBack(string database)
    {
        if (!File.Exists(database + "-journal"))
            return;

        var journal = File.ReadAllBytes(database + "-journal");
        using var file = File.OpenWrite(database);
        var at = 0;
        // A header gets its number of records once they are on disk; until then no page of the database is touched.
        while (at + HeaderLength <= journal.Length && journal.AsSpan(at).StartsWith(Magic) && Number(at + 8) is > 0 and var records)
        {
            var (nonce, sector, pageSize) = (Number(at + 12), (int)Number(at + 20), (int)Number(at + 24));
            for (at += sector; records > 0; records--, at += pageSize + 8)
            {
                if (at + pageSize + 8 > journal.Length || Checksum(nonce, journal.AsSpan(at + 4, pageSize)) != Number(at + 4 + pageSize))
                    return;
                file.Position = (Number(at) - 1L) * pageSize;
                file.Write(journal, at + 4, pageSize);
            }

            at = (at + sector - 1) / sector * sector;
        }

        uint Number(int offset) => BinaryPrimitives.ReadUInt32BigEndian(journal.AsSpan(offset));
    }

    private static uint Checksum(uint nonce, ReadOnlySpan<byte> page)
    {
        for (var i = page.Length - ChecksumStep; i > 0; i -= ChecksumStep)
            nonce += page[i];
        return nonce;
    }
}
