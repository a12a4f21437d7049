using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;
using Torvane0.Engine;

namespace Torvane0.Desktop;

/// <summary>Feeds the engine's mix to the default sound device.</summary>
public sealed unsafe class SoundDevice : IDisposable
{
    private const int SampleRate = 48000;
    private const int Channels = 2;
    private const int FloatBits = 32;

    private static readonly OutputMix Mix = new(SampleRate);

    private readonly AudioStream _stream = Raylib.LoadAudioStream(SampleRate, FloatBits, Channels);

    private SoundDevice()
    {
        Raylib.SetAudioStreamCallback(_stream, &Fill);
        Raylib.PlayAudioStream(_stream);
        AudioSystem.Output = Mix;
    }

    /// <summary>Null when there is no device; the game then runs silent.</summary>
    public static SoundDevice? Open()
    {
        if (MayHaveDevice())
            Raylib.InitAudioDevice();
        if (Raylib.IsAudioDeviceReady())
            return new SoundDevice();
        Log.Warning("No sound device was found, so the game runs silent.");
        return null;
    }

    public void Dispose()
    {
        AudioSystem.Output = null;
        Raylib.UnloadAudioStream(_stream);
        Raylib.CloseAudioDevice();
    }

    /// <summary>Probing on a Linux machine with no card and no sound server fills the terminal with the driver's complaints.</summary>
    private static bool MayHaveDevice()
    {
        string?[] signs =
        [
            "/dev/snd",
            Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") + "/pulse",
            Environment.GetEnvironmentVariable("HOME") + "/.asoundrc",
        ];
        return !OperatingSystem.IsLinux() || Environment.GetEnvironmentVariable("PULSE_SERVER") is not null || signs.Any(Path.Exists);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(void* buffer, uint frames) => Mix.Fill(new Span<float>(buffer, (int)frames * Channels));
}
