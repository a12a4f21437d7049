/*
 * Encodes values one after another into a single growing buffer, the counterpart of MessageReader.
 * Begin empties the buffer and writes the op, the further writes return the writer so that they
 * chain, and Written shows the result. No field names or types are added beyond MessagePack's own
 * codes, so the order of the calls is the format.
 */
using System.Buffers;
using MessagePack;

namespace Torvane0.Realtime;

/// <summary>Builds one message at a time, a plain run of MessagePack values, in a buffer that is used again.</summary>
internal sealed class MessageWriter
{
    private readonly ArrayBufferWriter<byte> _buffer = new(2048);

    private delegate void Encoder<T>(ref MessagePackWriter writer, T value) where T : allows ref struct;

    /// <summary>
    /// A view of the buffer, not a copy: use it up before the next Begin, Clear or write.
    /// </summary>
    public ReadOnlySpan<byte> Written => _buffer.WrittenSpan;

    public int Length => _buffer.WrittenCount;

    public MessageWriter Begin(Op op) => Clear().Write((int)op);

    public MessageWriter Clear()
    {
        _buffer.ResetWrittenCount();
        return this;
    }

    public MessageWriter Write(long value) => Encode(value, static (ref writer, value) => writer.Write(value));

    public MessageWriter Write(bool value) => Encode(value, static (ref writer, value) => writer.Write(value));

    public MessageWriter Write(float value) => Encode(value, static (ref writer, value) => writer.Write(value));

    public MessageWriter Write(double value) => Encode(value, static (ref writer, value) => writer.Write(value));

    public MessageWriter Write(string? value) => Encode(value, static (ref writer, value) => writer.Write(value));

    public MessageWriter WriteBytes(ReadOnlySpan<byte> value) => Encode(value, static (ref writer, value) => writer.Write(value));

    /// <summary>
    /// The type picks the encoding, which lets ReadValue give back the same type. An enum is the
    /// exception: it comes back as an int.
    /// </summary>
    public MessageWriter WriteValue(object? value) => value switch
    {
        null or string => Write((string?)value),
        bool flag => Write(flag),
        int number => Write(number),
        float number => Write(number),
        double number => Write(number),
        Enum member => Write(Convert.ToInt32(member)),
        _ => throw new ArgumentException($"A {value.GetType().Name} cannot be sent: use bool, int, float, double, string or an enum."),
    };

    /// <summary>
    /// A bare count and then the pairs, not a MessagePack map: one entry "hp" = 5 becomes the three
    /// values 1, "hp", 5.
    /// </summary>
    public MessageWriter WriteTable(PropertyTable table)
    {
        Write(table.Count);
        foreach (var (key, value) in table)
            Write(key).WriteValue(value);
        return this;
    }

    public MessageWriter WriteList<T>(IReadOnlyCollection<T> items)
    {
        Write(items.Count);
        foreach (var item in items)
            WriteValue(item);
        return this;
    }

    private MessageWriter Encode<T>(T value, Encoder<T> encode) where T : allows ref struct
    {
        var writer = new MessagePackWriter(_buffer);
        encode(ref writer, value);
        // Commits the bytes to the buffer; without it Written and Length would miss this value.
        writer.Flush();
        return this;
    }
}
