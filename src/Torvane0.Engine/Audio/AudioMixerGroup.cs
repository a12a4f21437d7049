namespace Torvane0.Engine;

/// <summary>A volume that applies to its sources and to the groups under it.</summary>
public sealed class AudioMixerGroup(string name, AudioMixerGroup? parent)
{
    public const float SilentDecibels = -80;

    public string Name => name;

    public float Decibels { get; set; }

    internal float Gain => Decibels <= SilentDecibels ? 0 : MathF.Pow(10, Decibels / 20) * (parent?.Gain ?? 1);
}
