/*
 * Moves a tower boss and times its attacks. WalkBossRoute steers to the current goal and picks the
 * next on arrival, while UpdateAttacks fires all enabled attacks together whenever the cool time
 * has run out. Both take their numbers from BlueEntity's boss parameters.
 */
namespace Torvane0.Ingame;

// A tower boss drifts along its route and attacks at an interval.
partial class PlayerChara
{
    private float _coolTimeBlueBullet;
    private GridCell _nextTowerBossGoal;

    private void WalkBossRoute()
    {
        UpdateEnemyTargetGrid(_nextTowerBossGoal, useSimple: true);
        int route = (int)BlueEntity.GetTowerBossParam(TowerBossParamType.RouteId);
        // An unset goal counts as reached, which gives a new boss its first one. The new goal
        // steers from the next call on.
        if (Field is { } field && (!_nextTowerBossGoal.IsValid || CurGrid.IsSameGrid(_nextTowerBossGoal)))
            _nextTowerBossGoal = field.GetNextTowerBossGoal(_nextTowerBossGoal, route);
    }

    private void UpdateAttacks()
    {
        // Attacks need a player alone in the room and a finished entry act; until then the cool
        // time stands still.
        if (Field is not { } field || !IsLonely || _entryActState != EntryActState.Finished)
            return;

        if (_coolTimeBlueBullet > 0)
        {
            _coolTimeBlueBullet -= Time.Delta;
            // The attack comes in the frame after the cool time has reached zero or less.
            return;
        }

        _coolTimeBlueBullet = BlueEntity.GetTowerBossParam(TowerBossParamType.AttackInterval, 3);
        if (!DebugService.IsDisableTowerBossFlower)
            field.AddBullet(this);
        if (!DebugService.IsDisableTowerBossThunder)
            field.AddThunder(this);
        if (!DebugService.IsDisableTowerBossBall)
            field.AddTowerBlue(this);

        // A boss without a snare must not warn of one.
        if (field.MyChara is { IsAlive: true } player
            && BlueEntity.GetTowerBossParam(TowerBossParamType.LifeTimeOfCapture, 1) is > 0 and var life)
            field.AddCapture(player, life);
    }

    private void RefreshVenomType()
    {
        if (BlueEntity.IsTowerBoss)
            Field?.VenomType = (VenomType)BlueEntity.GetTowerBossParam(TowerBossParamType.VenomType);
    }
}
