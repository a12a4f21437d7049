namespace Torvane0.Engine;

/// <summary>A sound. It is unpacked bit by bit as a device plays it, so loading one costs nothing and a silent run unpacks none.</summary>
public sealed class AudioClip
{
    private readonly byte[] _packed;
    private readonly SoundFormat _format;
    private short[]? _samples;
    private int _unpackedBlocks;

    public AudioClip(DataAsset data) : this(data.Name, data.Bytes) { }

    /// <exception cref="InvalidDataException">The bytes are not a whole sound.</exception>
    public AudioClip(string name, byte[] packed) => (Name, _packed, _format) = (name, packed, SoundCodec.ReadFormat(packed));

    public string Name { get; }

    public int SampleRate => _format.SampleRate;

    public int Channels => _format.Channels;

    /// <summary>The samples of one channel.</summary>
    public int Samples => _format.Frames;

    /// <summary>In seconds.</summary>
    public float Length => Samples / (float)SampleRate;

    /// <summary>The first samples of the clip, its channels interleaved. Only one thread may read a clip.</summary>
    public ReadOnlySpan<short> Read(int count = int.MaxValue)
    {
        count = Math.Min(count, Samples);
        _samples ??= GC.AllocateUninitializedArray<short>(_format.Blocks * SoundCodec.BlockFrames * Channels);
        while (_unpackedBlocks * SoundCodec.BlockFrames < count)
            SoundCodec.DecodeBlock(_packed, _unpackedBlocks++, Channels, _samples);
        return _samples.AsSpan(0, count * Channels);
    }
}
