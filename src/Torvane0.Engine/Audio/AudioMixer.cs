namespace Torvane0.Engine;

/// <summary>A master group and named groups below it. Each group's volume is an exposed parameter of the same name.</summary>
public sealed class AudioMixer
{
    public AudioMixer(params IEnumerable<string> groupNames)
    {
        var master = new AudioMixerGroup("Master", null);
        Groups = [master, .. groupNames.Select(name => new AudioMixerGroup(name, master))];
    }

    /// <summary>The master comes first.</summary>
    public IReadOnlyList<AudioMixerGroup> Groups { get; }

    public AudioMixerGroup? Find(string name) => Groups.FirstOrDefault(group => group.Name == name);
}
