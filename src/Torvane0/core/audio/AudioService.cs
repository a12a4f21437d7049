namespace Torvane0.Audio;

/// <summary>Remembers where the music was, so that the next scene can take it up there.</summary>
public sealed class AudioService : MWSingletonMonoBehaviour<AudioService>
{
    public ReactiveProperty<AudioServiceData> Data { get; } = new();
}

public readonly record struct AudioServiceData(string? BgmTitle, int BgmTimeSamples);
