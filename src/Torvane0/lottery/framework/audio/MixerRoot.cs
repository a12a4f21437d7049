namespace Fenmoor.Shared.Audio;

/// <summary>The root of a mixer's template. The operator hangs a source for each group under it.</summary>
public class MixerRoot(params string[] groupNames) : Component
{
    public AudioMixer Mixer { get; } = new(groupNames);
}
