/*
 * Turns the bytes of a message back into typed values. Open sets the bytes, and each read goes
 * through Decode, which cuts what it consumed off the front of the rest, so callers must read in
 * the order in which MessageWriter wrote. Names, tables and lists are built on the simple reads
 * and add the bounds from Limits. The strings that ReadText remembers outlast a message, so they
 * only pay off when one reader is opened again and again.
 */
using System.Text;
using MessagePack;

namespace Torvane0.Realtime;

/// <summary>Reads the values of a message in order. Anything unexpected throws <see cref="InvalidDataException"/>.</summary>
internal sealed class MessageReader
{
    private const int LongestKnownText = 512;
    private const int MostKnownTexts = 4096;

    // Streams repeat the same ids and names several times a second; handing out the same strings keeps them free of garbage.
    private readonly HashSet<string> _knownTexts = [];
    private ReadOnlyMemory<byte> _rest;

    private delegate T Decoder<T>(ref MessagePackReader reader);

    public bool IsAtEnd => _rest.IsEmpty;

    public MessageReader Open(ReadOnlyMemory<byte> message)
    {
        _rest = message;
        return this;
    }

    public int ReadInt() => Decode(static (ref reader) => reader.ReadInt32());

    public long ReadLong() => Decode(static (ref reader) => reader.ReadInt64());

    public byte ReadByte() => Decode(static (ref reader) => reader.ReadByte());

    public bool ReadBool() => Decode(static (ref reader) => reader.ReadBoolean());

    public float ReadFloat() => Decode(static (ref reader) => reader.ReadSingle());

    public double ReadDouble() => Decode(static (ref reader) => reader.ReadDouble());

    /// <summary>
    /// Looks at the first byte before decoding, so at the end of the message it gives false instead
    /// of throwing. A null is consumed; another value stays to be read.
    /// </summary>
    public bool TryReadNull() => _rest.Span is [MessagePackCode.Nil, ..] && Decode(static (ref reader) => reader.TryReadNil());

    /// <summary>
    /// The result is a slice of the opened message, not a copy: it holds only as long as that
    /// buffer does.
    /// </summary>
    public ReadOnlyMemory<byte> ReadBytes() => Decode(static (ref reader) => reader.ReadBytes())?.First ?? throw Malformed();

    public string ReadName() => ReadText() is { Length: <= Limits.NameLength } name ? name : throw Malformed();

    public string? ReadText()
    {
        if (Decode(static (ref reader) => reader.ReadStringSequence()) is not { } bytes)
            return null;
        if (bytes.Length > LongestKnownText)
            return Encoding.UTF8.GetString(bytes.FirstSpan);

        // UTF-8 never decodes to more chars than it has bytes, so the byte count, at most 512
        // here, is room enough.
        Span<char> text = stackalloc char[(int)bytes.Length];
        text = text[..Encoding.UTF8.GetChars(bytes.FirstSpan, text)];
        if (_knownTexts.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(text, out var known))
            return known;
        if (_knownTexts.Count == MostKnownTexts)
            _knownTexts.Clear();
        _knownTexts.Add(known = text.ToString());
        return known;
    }

    public object? ReadValue() => Decode(static (ref reader) => reader.NextCode) switch
    {
        MessagePackCode.True or MessagePackCode.False => ReadBool(),
        MessagePackCode.Float32 => ReadFloat(),
        MessagePackCode.Float64 => ReadDouble(),
        var code when MessagePackCode.ToMessagePackType(code) == MessagePackType.Integer => ReadInt(),
        _ => ReadText(),
    };

    public PropertyTable ReadTable()
    {
        var table = new PropertyTable();
        for (int left = ReadInt(); left > 0; left--)
            table[ReadName()] = ReadValue();
        // A repeated key has kept its last value by now. Size counts 12 plus 3 per character, so
        // "hp" with an int takes 18.
        return table.Size <= Limits.TableBytes ? table : throw Malformed();
    }

    public T[] ReadList<T>()
    {
        // The count is checked before the array is made, so a huge count in a short message
        // allocates nothing.
        var items = ReadInt() is >= 0 and <= Limits.ListLength and var count ? new T[count] : throw Malformed();
        for (int i = 0; i < items.Length; i++)
            items[i] = ReadValue() switch { T item => item, null when typeof(T) == typeof(object) => default!, _ => throw Malformed() };
        return items;
    }

    private static InvalidDataException Malformed(Exception? cause = null) => new("The message is malformed.", cause);

    private T Decode<T>(Decoder<T> decode)
    {
        try
        {
            var reader = new MessagePackReader(_rest);
            var value = decode(ref reader);
            // Reached only when decoding succeeded. Peeking at NextCode consumes 0 bytes, which
            // lets ReadValue choose by type and then read that same value.
            _rest = _rest[(int)reader.Consumed..];
            return value;
        }
        catch (Exception error) when (error is MessagePackSerializationException or EndOfStreamException or OverflowException)
        {
            throw Malformed(error);
        }
    }
}
