namespace Torvane0.Engine;

/// <summary>Where all sources meet: the device's mix, if there is a device, and a record of what was played.</summary>
public static class AudioSystem
{
    private const int HistoryLength = 256;

    private static readonly Queue<PlayedSound> Played = new();

    /// <summary>Set by the host when it has a sound device.</summary>
    public static OutputMix? Output { get; set; }

    /// <summary>The most recent sounds, oldest first.</summary>
    public static IReadOnlyCollection<PlayedSound> History => Played;

    public static void ClearHistory() => Played.Clear();

    internal static void Start(Voice voice)
    {
        if (Played.Count == HistoryLength)
            Played.Dequeue();
        Played.Enqueue(new PlayedSound(voice.Clip.Name, Time.Frame, voice.Gain, voice.Loop));
        Output?.Add(voice);
    }
}

public readonly record struct PlayedSound(string Name, int Frame, float Volume, bool Loop);
