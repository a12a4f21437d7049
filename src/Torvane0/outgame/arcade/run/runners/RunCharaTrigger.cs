namespace Torvane0.Run.Ingame;

/// <summary>Passes on the overlaps of the collider on its node, as they begin and while they last.</summary>
public sealed class RunCharaTrigger : Component, ITriggerListener
{
    public Action<Collider>? EventTrigger2D { get; set; }

    public void OnTriggerEnter(Collider other) => EventTrigger2D?.Invoke(other);

    public void OnTriggerStay(Collider other) => EventTrigger2D?.Invoke(other);
}
