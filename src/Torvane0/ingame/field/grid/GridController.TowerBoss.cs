/*
 * Carries out a tower boss's attacks: minions, thunder, bullets, capture marks and venom. Counts,
 * speeds and lifetimes are read from the shooter's BlueEntity, mostly with a fallback value, and a
 * shooter without one does nothing. Minions are built by AddBlue and enter through JoinPlayer;
 * venom and capture marks are timed effects that start at the current UTC time.
 */
namespace Torvane0.Ingame;

// The attacks of a tower boss.
partial class GridController
{
    private const int ThunderScatter = 5;

    /// <summary>A minion that leaves after a while, and may leave venom where it stood.</summary>
    public void AddTowerBlue(PlayerChara shooter)
    {
        if (shooter.BlueEntity is not { } boss)
            return;

        var row = MasterDatas.GetBlue((int)boss.GetTowerBossParam(TowerBossParamType.TowerBossEnemyId, 77));
        // Has to be set before the call below, because AddBlue reads it to pick the minion's
        // thunder ball.
        row.TowerBossResourceId = boss.TowerBossResourceId;
        AddBlueIgnoringMapBlueCount(row, minion =>
        {
            // At match time 42 with the fallback of 10, the minion is due to leave at 52.
            // CalcBlueCount skips it from here on.
            minion.PastTimeWillLogout = IngameService.PastTime + boss.GetTowerBossParam(TowerBossParamType.LifeTimeOfTowerBossEnemy, 10);
            // The cell is read on leaving, so the venom lies where the minion ended, not where it
            // came in.
            minion.OnLogout = () => SpillVenom(minion.CurGrid, boss.GetTowerBossParam(TowerBossParamType.LifeTimeOfVenom));
            JoinPlayer(minion).Forget();
        });
    }

    public void AddThunder(PlayerChara shooter)
    {
        if (shooter.BlueEntity is not { } boss || Humans is not [var target, ..])
            return;

        for (var i = 0; i < (int)boss.GetTowerBossParam(TowerBossParamType.NumOfThunder, 2); i++)
        {
            // Scattered around the first human in the list: an offset of (-3, 4) from (10, 10)
            // strikes (7, 14).
            var offset = new Vector2Int(Rng.Range(-ThunderScatter, ThunderScatter), Rng.Range(-ThunderScatter, ThunderScatter));
            var cell = new GridCell(target.CurGrid.Position + offset);
            PrefabsType.ThunderPoint.InstantiateThis<ThunderPoint>(boss.TowerBossResourceId, null)
                ?.Init(target, shooter, cell, CalcSortOrder(cell.Y) / OrderPerRow);
        }
    }

    /// <summary>A ring of bullets, the first of them aimed at the player.</summary>
    public void AddBullet(PlayerChara shooter)
    {
        if (!IngameService.HasCompletedCountDown || shooter.BlueEntity is not { } boss || !MyChara.IsAlive)
            return;

        var count = boss.GetTowerBossParam(TowerBossParamType.NumOfBullet, 18);
        for (var i = 0; i < count; i++)
        {
            var bullet = PrefabsType.Bullet.InstantiateThis<Bullet>(boss.TowerBossResourceId, null);
            // Eighteen bullets stand 20 degrees apart, from 0 to 340, and the angle 0 is the
            // direction of the player.
            bullet?.Init(shooter.CurGrid, MyChara.CurGrid, 360 / count * i);
            bullet?.Speed = boss.GetTowerBossParam(TowerBossParamType.BulletSpeed, 4);
        }

        PlaySe(boss.TowerBossResourceId >= 1 ? $"se_bullet{boss.TowerBossResourceId}" : "se_bullet");
    }

    public void AddCapture(PlayerChara chara, float attackTime) =>
        _tilemapBossCapture.IfAlive()?.AddEffect(new MapEffectInfo(MWUtil.Time.GetUtcNow(), attackTime, chara.CurGrid));

    private void SpillVenom(GridCell cell, float seconds)
    {
        if (seconds <= 0)
            return;

        // Listed before RefreshVenom, so that the refresh already finds it.
        VenomInfoList.Add(new MapEffectInfo(MWUtil.Time.GetUtcNow(), seconds, cell));
        PlaySe("se_venom");
        RefreshVenom();
    }

    private void PlaySe(string name) => GAM.I?.PlaySeAsync(name, false, Lifetime).Forget();
}
