namespace Torvane0.Outgame;

/// <summary>A wall's hit points; the wall goes with them.</summary>
public sealed class AttackEnemyWall_Health : AttackBase_Health
{
    /// <summary>The bar hangs at the foot, clear of the humans on top.</summary>
    private static readonly Vector3 BarOffset = new(0, -4.2f, 0);

    protected override void OnStart()
    {
        base.OnStart();
        _hpSlider?.Offset = BarOffset;
    }

    protected override void OnDeath()
    {
        Delegate?.Death();
        Node.Destroy();
    }
}
