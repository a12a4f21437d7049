namespace Torvane0.Playtest;

/// <summary>The camera of a page that draws a piece of the world.</summary>
internal static class PageCamera
{
    public static Node Add(Lens lens, Vector3 position) =>
        new Node("Camera") { Position = position }.AddComponent(new Camera { Lens = lens, Background = Theme.Ink }).Node;

    public static Node Add(float fieldOfView, Vector3 position) => Add(Lens.Perspective(fieldOfView), position);
}
