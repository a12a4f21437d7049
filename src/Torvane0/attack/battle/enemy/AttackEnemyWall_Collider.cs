namespace Torvane0.Outgame;

public interface IAttackEnemyWall_ColliderDelegate
{
    void TriggerEnter2D(Collider other);
}

/// <summary>The area in front of a wall where the party stops.</summary>
public sealed class AttackEnemyWall_Collider : Component, ITriggerListener
{
    public IAttackEnemyWall_ColliderDelegate? Delegate { get; set; }

    public void OnTriggerEnter(Collider other) => Delegate?.TriggerEnter2D(other);

    protected override Node Layout() => new Node().With(new BoxCollider { IsTrigger = true, Size = new(4, 4) });
}
