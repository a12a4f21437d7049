/*
 * Pipes raw frames into an ffmpeg process and returns the finished file's bytes. Encode renders
 * and writes one frame at a time, so only one bitmap is held at once. The output goes through a
 * temporary file, which is deleted on success and failure alike.
 */
using System.Diagnostics;

namespace Torvane0.Content;

/// <summary>Renders drawings into an MP4 file through ffmpeg.</summary>
internal static class MovieEncoder
{
    public const int FramesPerSecond = 30;

    private const string Program = "ffmpeg";

    /// <summary>
    /// Worked out once per process, so a later change of PATH goes unnoticed.
    /// </summary>
    public static bool IsInstalled { get; } = (Environment.GetEnvironmentVariable("PATH") ?? "").Split(Path.PathSeparator)
        .Any(folder => File.Exists(Path.Combine(folder, OperatingSystem.IsWindows() ? Program + ".exe" : Program)));

    public static byte[] Encode(PackFrame size, IEnumerable<Drawing> frames)
    {
        var file = Path.GetTempFileName();
        try
        {
            // The codec is left to ffmpeg: H.264 where it has that, else MPEG-4 part 2 at the quality given.
            string[] arguments =
            [
                "-v", "error", "-y", "-f", "rawvideo", "-pix_fmt", "rgba", "-s", $"{size.Width}x{size.Height}", "-r", $"{FramesPerSecond}",
                "-i", "-", "-q:v", "3", "-threads", "2", "-pix_fmt", "yuv420p", "-f", "mp4", file,
            ];
            using var process = Process.Start(new ProcessStartInfo(Program, arguments) { RedirectStandardInput = true })!;
            // Closing the input tells ffmpeg that the movie is over; WaitForExit would otherwise
            // wait forever.
            using (var input = process.StandardInput.BaseStream)
            {
                foreach (var frame in frames)
                {
                    using var bitmap = SvgRasterizer.Render(frame);
                    // Raw video has no frame headers, so each bitmap must have exactly the size
                    // and RGBA layout named in the arguments.
                    input.Write(bitmap.GetPixelSpan());
                }
            }

            process.WaitForExit();
            return process.ExitCode == 0 ? File.ReadAllBytes(file) : throw new SourceException(1, 1, "ffmpeg cannot encode this movie");
        }
        finally
        {
            File.Delete(file);
        }
    }
}
