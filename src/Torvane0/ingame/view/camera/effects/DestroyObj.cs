namespace Torvane0.Ingame;

/// <summary>Destroys its node when its time is up.</summary>
public sealed class DestroyObj : Component
{
    public float Timer { get; set; } = 0.5f;

    protected override void OnUpdate()
    {
        if ((Timer -= Time.Delta) <= 0)
            Node.Destroy();
    }
}
