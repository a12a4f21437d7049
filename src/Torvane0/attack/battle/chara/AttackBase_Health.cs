/*
 * Keeps a fighter's hit points in Data and treats every change as a possible death. TakeDamage and
 * Reset just write new values; the subscription made in OnStart passes them to the floating bar
 * and calls OnDeath, which the subclass defines. Death therefore happens inside the call that
 * lowers the points.
 */
namespace Torvane0.Outgame;

public enum AttackCharaType
{
    Blue,
    Enemy,
    Boss,
}

public enum AttackControlDamageTypeForDebug
{
    None,
    Percent100,
    Percent5,
}

/// <summary>A fighter's hit points, which may fall below zero.</summary>
public readonly record struct AttackHealthData(BigInteger MaxHp, BigInteger Hp, AttackCharaType AttackCharaType, bool CanHideSlider);

public interface IAttackBase_HealthDelegate
{
    void Death();
}

/// <summary>The hit points of the party or of a wall, and the bar that shows them.</summary>
public abstract class AttackBase_Health : Component
{
    protected AttackHpSlider? _hpSlider;

    public ReactiveProperty<AttackHealthData> Data { get; } = new();
    public IAttackBase_HealthDelegate? Delegate { get; set; }

    public void TakeDamage(BigInteger damage, AttackControlDamageTypeForDebug debugDamageType = AttackControlDamageTypeForDebug.None)
    {
        var health = Data.Value;
        // A fighter already down takes no more blows, so further damage does not bring a second
        // death.
        if (health.Hp < 1)
            return;

        // The debug types ignore the given damage: 5 percent of 250 is 12, as the division drops
        // the fraction.
        var loss = debugDamageType switch
        {
            AttackControlDamageTypeForDebug.Percent100 => health.MaxHp,
            AttackControlDamageTypeForDebug.Percent5 => health.MaxHp / 20,
            _ => damage,
        };
        Data.Value = health with { Hp = health.Hp - loss };
    }

    public void Reset() => Data.OnNext(Data.Value with { Hp = Data.Value.MaxHp });

    protected override void OnStart()
    {
        // The bar must exist before the subscription, which hands it the current value.
        _hpSlider = FloatingUI_ScreenSpaceCamera.Create<AttackHpSlider>(PrefabsType.AttackHpSlider, this, Vector3.Zero);
        Data.Subscribe(Refresh).AddTo(this);
    }

    protected abstract void OnDeath();

    private void Refresh(AttackHealthData data)
    {
        _hpSlider.IfAlive()?.Data.Value = data;
        // Fresh data is 0 of 0, which means not yet set up rather than dead.
        if (data.Hp < 1 && data.MaxHp > 0)
            OnDeath();
    }
}
