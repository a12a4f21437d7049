namespace Torvane0.Audio.Extension;

public static class AudioTypeExtension
{
    private static readonly string[] Folders = ["Bgm", "Se", "Effect"];

    public static string Path(this AudioType type) => "Sounds/" + Folders.Safe((int)type);

    /// <summary>The clip, bound to its owner; null when it cannot be loaded.</summary>
    public static Task<AudioClip?> Load(this AudioType type, Node owner, string name) =>
        owner.LoadAsync<AudioClip>($"{type.Path()}/{name}");
}
