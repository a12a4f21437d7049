namespace Torvane0.Ingame;

/// <summary>Gives the player's figure a body that a tower boss's bullets can hit.</summary>
public sealed class PlayerCharaColliderController : Component, ITriggerListener
{
    public Action<Collider>? OnEnterCB { get; set; }

    public void OnTriggerEnter(Collider other) => OnEnterCB?.Invoke(other);

    protected override void OnCreate()
    {
        Node.AddComponent<Body>();
        Node.AddComponent(new BoxCollider { IsTrigger = true, Size = new Vector2(0.6f, 1), Offset = new Vector2(0, 0.55f) });
    }
}
