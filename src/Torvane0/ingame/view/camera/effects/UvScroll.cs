namespace Torvane0.Ingame;

/// <summary>Slides the texture of the sprite on its node sideways, for ever.</summary>
public sealed class UvScroll : Component
{
    public float ScrollSpeed { get; set; } = 0.5f;

    protected override void OnUpdate() => GetComponent<SpriteRenderer>()?.TextureOffset = new Vector2((float)(-Time.Now * ScrollSpeed), 0);
}
