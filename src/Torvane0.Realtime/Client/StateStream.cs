using System.Runtime.CompilerServices;

namespace Torvane0.Realtime;

/// <summary>An object's state as a run of values, read back in the order written. Nothing is boxed; do not keep the stream.</summary>
public sealed class StateStream
{
    private readonly MessageWriter _writer = new();
    private readonly MessageReader _reader = new();

    public bool IsWriting { get; private set; } = true;

    public bool IsReading => !IsWriting;

    /// <summary>What has been written since <see cref="BeginWrite"/>.</summary>
    public ReadOnlySpan<byte> Written => _writer.Written;

    public StateStream BeginWrite()
    {
        IsWriting = true;
        _writer.Clear();
        return this;
    }

    public StateStream BeginRead(ReadOnlyMemory<byte> state)
    {
        IsWriting = false;
        _reader.Open(state);
        return this;
    }

    public void SendNext(int value) => _writer.Write(value);

    public void SendNext(float value) => _writer.Write(value);

    public void SendNext(double value) => _writer.Write(value);

    public void SendNext(bool value) => _writer.Write(value);

    public void SendNext(string? value) => _writer.Write(value);

    public void SendNext<T>(T value) where T : struct, Enum => _writer.Write(Unsafe.SizeOf<T>() switch
    {
        1 => Unsafe.As<T, byte>(ref value),
        2 => Unsafe.As<T, short>(ref value),
        _ => Unsafe.As<T, int>(ref value),
    });

    /// <summary>The next int, float, double, bool, string or enum; the type's default for a null.</summary>
    public T? ReceiveNext<T>()
    {
        if (_reader.TryReadNull())
            return default;
        if (typeof(T) == typeof(string))
            return (T?)(object?)_reader.ReadText();
        if (typeof(T) == typeof(bool))
            return As<bool, T>(_reader.ReadBool());
        if (typeof(T) == typeof(float))
            return As<float, T>(_reader.ReadFloat());
        if (typeof(T) == typeof(double))
            return As<double, T>(_reader.ReadDouble());
        if (typeof(T) == typeof(int) || typeof(T).IsEnum)
            return As<long, T>(_reader.ReadInt());
        throw new NotSupportedException($"A stream cannot carry a {typeof(T).Name}.");
    }

    private static TTo As<TFrom, TTo>(TFrom value) => Unsafe.As<TFrom, TTo>(ref value);
}
