namespace Torvane0.Database;

/// <summary>A position in a tower boss's parameter list.</summary>
public enum TowerBossParamType
{
    AttackInterval = 0,
    NumOfBullet = 1,
    NumOfThunder = 2,
    TowerBossEnemyId = 3,
    BulletSpeed = 4,
    LifeTimeOfTowerBossEnemy = 5,
    ResourceIdOfAttackEffect = 6,
    LifeTimeOfFlamePillar = 7,
    LifeTimeOfVenom = 8,
    LifeTimeOfCapture = 9,
    RouteId = 10,
    VenomType = 11,
}
