namespace Torvane0.Ingame;

/// <summary>A bolt of lightning, gone after a second.</summary>
public sealed class Thunder : Component
{
    private int life = 60;

    protected override void OnUpdate()
    {
        if (--life < 0)
            Node.Destroy();
    }
}
