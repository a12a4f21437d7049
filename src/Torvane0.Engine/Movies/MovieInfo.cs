using System.Buffers.Binary;

namespace Torvane0.Engine;

/// <summary>What the header of an MP4 file says, read without any decoder.</summary>
internal readonly record struct MovieInfo(double Seconds, int Width, int Height)
{
    private const int BoxHeader = 8;

    /// <summary>Null for a file that is missing or is no movie.</summary>
    public static MovieInfo? Read(string path)
    {
        try
        {
            var movie = FindBox(File.ReadAllBytes(path), "moov"u8, out _);
            var header = FindBox(movie, "mvhd"u8, out _);
            double seconds = header[0] == 0
                ? UInt32(header[16..]) / (double)UInt32(header[12..])
                : BinaryPrimitives.ReadUInt64BigEndian(header[24..]) / (double)UInt32(header[20..]);
            while (true)
            {
                // A track's header ends with its size in 16.16 fixed point; a sound track has none.
                var track = FindBox(FindBox(movie, "trak"u8, out movie), "tkhd"u8, out _);
                var (width, height) = ((int)(UInt32(track[^8..]) >> 16), (int)(UInt32(track[^4..]) >> 16));
                if (width > 0 && height > 0)
                    return seconds > 0 && double.IsFinite(seconds) ? new MovieInfo(seconds, width, height) : null;
            }
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or ArgumentException or IndexOutOfRangeException)
        {
            return null;
        }
    }

    /// <exception cref="ArgumentOutOfRangeException">There is no whole box of that type.</exception>
    private static ReadOnlySpan<byte> FindBox(ReadOnlySpan<byte> boxes, ReadOnlySpan<byte> type, out ReadOnlySpan<byte> rest)
    {
        while (true)
        {
            int size = (int)UInt32(boxes);
            var body = boxes[BoxHeader..size];
            if (boxes[4..BoxHeader].SequenceEqual(type))
            {
                rest = boxes[size..];
                return body;
            }
            boxes = boxes[size..];
        }
    }

    private static uint UInt32(ReadOnlySpan<byte> bytes) => BinaryPrimitives.ReadUInt32BigEndian(bytes);
}
