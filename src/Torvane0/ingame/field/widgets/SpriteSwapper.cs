namespace Torvane0.Ingame;

/// <summary>Puts one picture on several images.</summary>
public sealed class SpriteSwapper(params ImageRefresher[] images) : Component
{
    public void Swap(string path)
    {
        foreach (var image in images)
            image.Refresh(path);
    }
}
