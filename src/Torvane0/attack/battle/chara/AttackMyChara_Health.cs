/*
 * Fills the party's hit points from its total stamina and refills them when it enters another
 * dungeon. The maximum is recalculated whenever the stamina power is published, which can begin
 * only after that power has been entered in the shared dictionary. A death is handed on to the
 * delegate.
 */
namespace Torvane0.Outgame;

/// <summary>The party's hit points, whose maximum follows its stamina.</summary>
public sealed class AttackMyChara_Health : AttackBase_Health
{
    /// <summary>
    /// Dungeon data is published for other reasons too; comparing ids keeps those from healing the
    /// party.
    /// </summary>
    private int _dungeonId;

    public async Task InitAsync(CancellationToken cancellationToken)
    {
        var powers = AttackDataService.I.AttackPowerDictionary;
        await Wait.Until(() => powers.ContainsKey(MyPowerType.Hp), cancellationToken);
        powers[MyPowerType.Hp].Subscribe(_ => RefreshMaxHp()).AddTo(this);
    }

    protected override void OnStart()
    {
        base.OnStart();
        // The bar is created by the base call, so it can be moved only after it.
        _hpSlider?.Offset -= Vector3.UnitX;
        InitAsync(Lifetime).Forget();
        AttackDataService.I.PlayerAttackDungeonData.Subscribe(RefreshDungeon).AddTo(this);
    }

    protected override void OnDeath() => Delegate?.Death();

    // A rise heals by as much. A fall, when a bonus runs out, never kills.
    private void RefreshMaxHp()
    {
        var (health, max) = (Data.Value, MyPowerType.Hp.GetTotalValue());
        // 80 of 100 becomes 130 of 150, and the first maximum turns 0 of 0 into full. If the
        // maximum falls to 10, 80 of 100 would give -10, which is raised to 1.
        var hp = health.Hp + max - health.MaxHp;
        Data.OnNext(health with { MaxHp = max, Hp = health.Hp > 0 ? BigInteger.Max(hp, 1) : hp });
    }

    private void RefreshDungeon(PlayerAttackDungeonData data)
    {
        if (data.PlayerAttackDungeonEntity is not { } row || row.DungeonId == _dungeonId)
            return;

        _dungeonId = row.DungeonId;
        var isWar = MasterDatas.List<AttackDungeonEntity>().Get(row.DungeonId).IsAllOutWar();
        Data.OnNext(Data.Value with { Hp = Data.Value.MaxHp, CanHideSlider = isWar });
    }
}
