namespace Torvane0.Playtest;

/// <summary>
/// Marks a static method that builds one picture in an empty scene. If it takes a <see cref="ScriptRun"/>, the game has started up and
/// has its bundles. A page whose name ends in a template's name stands in for that template's bare picture.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class GalleryAttribute(string name) : Attribute
{
    /// <summary>"group/page"; each group gets its own contact sheets.</summary>
    public string Name => name;

    /// <summary>How many frames pass before the picture is taken.</summary>
    public int Frames { get; set; } = 45;
}
