/*
 * Packs 16-bit sound by predicting each sample from the two before it and storing only the error,
 * divided by a step chosen for each block. Encode predicts from the values a decoder will have,
 * not from the source, so rounding errors do not build up between the two sides. ReadFormat checks
 * the header and exact length that DecodeBlock relies on. Blocks must be decoded in rising order,
 * as each continues from samples already unpacked.
 */
namespace Torvane0.Engine;

/// <summary>
/// The packed form of a sound, about 4.25 bits a sample. After the header, each channel in turn gives a block of 32 frames:
/// one byte that picks a predictor and a step size, then the prediction errors as signed nibbles.
/// </summary>
public static class SoundCodec
{
    public const int BlockFrames = 32;

    private const int HeaderBytes = 13;
    private const int BlockBytes = 1 + BlockFrames / 2;
    private const int StepBits = 6;
    private const int StepCount = 1 << StepBits;
    private const int LargestNibble = 7;

    /// <summary>Weights of the last two samples, in 64ths: from none, for noise, to a near straight line, for low tones.</summary>
    private static readonly (int Last, int BeforeLast)[] Predictors = [(0, 0), (60, 0), (108, -54), (124, -62)];

    /// <summary>
    /// Rises from 1 to about 4500. Adding i keeps the first entries distinct, where the whole part
    /// of the power stays at 1, because the binary search in EncodeBlock needs a sorted table.
    /// </summary>
    private static readonly int[] Steps = [.. Enumerable.Range(0, StepCount).Select(i => i + (int)Math.Pow(2, i / 5.2))];

    private static ReadOnlySpan<byte> Magic => "TSND"u8;

    /// <summary>
    /// Needs at least one whole frame and one or two channels, as ReadFormat accepts nothing else.
    /// Samples after the last whole frame are dropped.
    /// </summary>
    public static byte[] Encode(ReadOnlySpan<short> interleaved, int channels, int sampleRate)
    {
        var format = new SoundFormat(sampleRate, channels, interleaved.Length / channels);
        var bytes = new byte[SizeOf(format)];
        Magic.CopyTo(bytes);
        BitConverter.TryWriteBytes(bytes.AsSpan(4), sampleRate);
        BitConverter.TryWriteBytes(bytes.AsSpan(8), format.Frames);
        bytes[12] = (byte)channels;

        Span<int> samples = stackalloc int[BlockFrames];
        for (var channel = 0; channel < channels; channel++)
        {
            var history = default(History);
            for (var block = 0; block < format.Blocks; block++)
            {
                for (var i = 0; i < BlockFrames; i++)
                {
                    // The last block is filled up with its final frame: 33 frames make two blocks,
                    // the second holding frame 32 and 31 copies of it.
                    samples[i] = interleaved[Math.Min(block * BlockFrames + i, format.Frames - 1) * channels + channel];
                }

                history = EncodeBlock(samples, history, bytes.AsSpan(OffsetOf(block, channel, channels), BlockBytes));
            }
        }

        return bytes;
    }

    /// <exception cref="InvalidDataException">The bytes are not a whole sound.</exception>
    public static SoundFormat ReadFormat(ReadOnlySpan<byte> bytes)
    {
        if (bytes.Length >= HeaderBytes && bytes.StartsWith(Magic))
        {
            var format = new SoundFormat(BitConverter.ToInt32(bytes[4..]), bytes[12], BitConverter.ToInt32(bytes[8..]));
            if (format is { SampleRate: > 0, Channels: 1 or 2, Frames: > 0 } && bytes.Length == SizeOf(format))
            {
                return format;
            }
        }

        throw new InvalidDataException("The data is not a complete sound.");
    }

    /// <summary>Unpacks one block into its place in <paramref name="interleaved"/>, where the blocks before it must already be.</summary>
    internal static void DecodeBlock(ReadOnlySpan<byte> bytes, int block, int channels, Span<short> interleaved)
    {
        for (var channel = 0; channel < channels; channel++)
        {
            var data = bytes.Slice(OffsetOf(block, channel, channels), BlockBytes);
            var predictor = Predictors[data[0] >> StepBits];
            var step = Steps[data[0] % StepCount];
            var at = block * BlockFrames * channels + channel;
            // The two decoded frames before this block equal the history that EncodeBlock carried
            // over; block 0 starts from zeros on both sides.
            var history = block == 0 ? default : new History(interleaved[at - channels], interleaved[at - 2 * channels]);
            for (var i = 0; i < BlockFrames; i++, at += channels)
            {
                // Even samples lie in the low nibble. Moving it to the top of a signed byte and
                // shifting back extends its sign: 0x9F gives -1, then -7.
                var nibble = (sbyte)(data[1 + i / 2] << (i % 2 == 0 ? 4 : 0)) >> 4;
                history = history.Then(history.Predict(predictor) + nibble * step);
                interleaved[at] = (short)history.Last;
            }
        }
    }

    private static History EncodeBlock(ReadOnlySpan<int> samples, History history, Span<byte> data)
    {
        var (predictor, largestError) = ChoosePredictor(samples, history);
        // Finds the smallest step that covers the largest error in seven steps. An error of 70
        // asks for 11, which is absent, so the complement gives the index of the next larger, 12.
        // An error of 32768 asks for 4682, past the end, hence the limit below.
        var stepIndex = Array.BinarySearch(Steps, largestError / LargestNibble + 1);
        stepIndex = Math.Min(stepIndex < 0 ? ~stepIndex : stepIndex, StepCount - 1);
        data[0] = (byte)(predictor << StepBits | stepIndex);

        var step = Steps[stepIndex];
        for (var i = 0; i < BlockFrames; i++)
        {
            var predicted = history.Predict(Predictors[predictor]);
            // The clamp is needed even with a fitting step: ChoosePredictor measured errors
            // against true samples, while this history holds decoded ones and can drift further
            // off.
            var nibble = Math.Clamp((int)MathF.Round((samples[i] - predicted) / (float)step), -LargestNibble - 1, LargestNibble);
            data[1 + i / 2] |= (byte)((nibble & 0xF) << (i % 2 == 0 ? 0 : 4));
            history = history.Then(predicted + nibble * step);
        }

        return history;
    }

    private static (int Predictor, int LargestError) ChoosePredictor(ReadOnlySpan<int> samples, History start)
    {
        var best = (Predictor: 0, LargestError: int.MaxValue);
        for (var predictor = 0; predictor < Predictors.Length; predictor++)
        {
            var history = start;
            var largest = 0;
            foreach (var sample in samples)
            {
                largest = Math.Max(largest, Math.Abs(sample - history.Predict(Predictors[predictor])));
                history = history.Then(sample);
            }

            best = largest < best.LargestError ? (predictor, largest) : best;
        }

        return best;
    }

    private static int OffsetOf(int block, int channel, int channels) => HeaderBytes + (block * channels + channel) * BlockBytes;

    /// <summary>
    /// Computed as a long, so that a huge frame count in a damaged header cannot overflow into a
    /// length that matches.
    /// </summary>
    private static long SizeOf(SoundFormat format) => HeaderBytes + (long)format.Blocks * format.Channels * BlockBytes;

    private readonly record struct History(int Last, int BeforeLast)
    {
        /// <summary>
        /// The shift divides by 64, rounding down. After 900 and 1000, the weights (124, -62) give
        /// 68200 / 64, so 1065.
        /// </summary>
        public int Predict((int Last, int BeforeLast) weights) => (Last * weights.Last + BeforeLast * weights.BeforeLast) >> 6;

        public History Then(int sample) => new(Math.Clamp(sample, short.MinValue, short.MaxValue), Last);
    }
}

public readonly record struct SoundFormat(int SampleRate, int Channels, int Frames)
{
    internal int Blocks => (Frames - 1) / SoundCodec.BlockFrames + 1;
}
