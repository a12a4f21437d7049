using System.Text;

namespace Torvane0.Engine;

/// <summary>What an entry of a pack holds.</summary>
public enum AssetKind : byte
{
    Data,
    Sprite,
    Sheet,
}

/// <summary>One asset of a pack. <paramref name="Blob"/> is its bytes, or the picture that its frames are cut from.</summary>
public sealed record PackEntry(string Path, AssetKind Kind, int Blob, IReadOnlyList<PackFrame> Frames);

/// <summary>The one container of built-in assets, bundles and addressables: a table of entries and their blobs.</summary>
public sealed record PackFile(IReadOnlyList<PackEntry> Entries, IReadOnlyList<ArraySegment<byte>> Blobs)
{
    private const uint Signature = 0x314B5054;

    /// <summary>A pack that holds one data asset.</summary>
    public static PackFile OfData(string path, byte[] bytes) => new([new PackEntry(path, AssetKind.Data, 0, [])], [bytes]);

    /// <summary>Null when the bytes are not a whole pack.</summary>
    public static PackFile? Read(byte[] bytes)
    {
        using var reader = new BinaryReader(new MemoryStream(bytes), Encoding.UTF8);
        try
        {
            if (reader.ReadUInt32() != Signature)
                return null;

            var entries = ReadList(reader, ReadEntry);

            // Pictures are decoded from where they lie, which spares copying megabytes as a screen opens. Data is handed out whole.
            var hasData = entries.Any(entry => entry.Kind == AssetKind.Data);
            var blobs = ReadList(reader, r => hasData ? r.ReadBytes(ReadCount(r)) : Skip(r, bytes));
            return entries.All(entry => (uint)entry.Blob < blobs.Length) ? new PackFile(entries, blobs) : null;
        }
        catch (Exception error) when (error is IOException or FormatException)
        {
            return null;
        }
    }

    public byte[] ToBytes()
    {
        var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream, Encoding.UTF8);
        writer.Write(Signature);
        writer.Write(Entries.Count);
        foreach (var entry in Entries)
        {
            writer.Write(entry.Path);
            writer.Write((byte)entry.Kind);
            writer.Write(entry.Blob);
            writer.Write(entry.Frames.Count);
            foreach (var frame in entry.Frames)
                frame.Write(writer);
        }

        writer.Write(Blobs.Count);
        foreach (var blob in Blobs)
        {
            writer.Write(blob.Count);
            writer.Write(blob.AsSpan());
        }

        return stream.ToArray();
    }

    private static ArraySegment<byte> Skip(BinaryReader reader, byte[] bytes)
    {
        var count = ReadCount(reader);
        return new ArraySegment<byte>(bytes, (int)reader.BaseStream.Seek(count, SeekOrigin.Current) - count, count);
    }

    private static PackEntry ReadEntry(BinaryReader reader) =>
        new(reader.ReadString(), (AssetKind)reader.ReadByte(), reader.ReadInt32(), ReadList(reader, PackFrame.Read));

    private static T[] ReadList<T>(BinaryReader reader, Func<BinaryReader, T> read) =>
        [.. Enumerable.Range(0, ReadCount(reader)).Select(_ => read(reader))];

    private static int ReadCount(BinaryReader reader)
    {
        var count = reader.ReadInt32();
        return count >= 0 && count <= reader.BaseStream.Length - reader.BaseStream.Position ? count : throw new EndOfStreamException();
    }
}
