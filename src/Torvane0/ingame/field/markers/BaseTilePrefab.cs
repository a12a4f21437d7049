namespace Torvane0.Ingame;

/// <summary>A marker that makes its own gimmick on its first frame, and then goes.</summary>
public abstract class BaseTilePrefab : TilePrefab
{
    protected abstract void OnMapGenerated();

    protected override void OnStart()
    {
        if (GetComponentInParent<GridController>() is { IsGenerated: true })
            OnMapGenerated();
        Node.Destroy();
    }
}
