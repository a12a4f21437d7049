namespace Torvane0.Database;

/// <summary>A chasing monster.</summary>
[Table("blue_costume")]
public sealed class BlueEntity : CommonUnlockEntity
{
    public BlueEntity() { }

    public BlueEntity(int id) => this.id = id;

    [Column("prefab_id")] public int PrefabId { get; init; }

    /// <summary>Costume of the model.</summary>
    [Column("costume_id")] public int CostumeId { get; init; }

    [Column("costume_color_id")] public int CostumeColorId { get; init; }
    [Column("skin_size")] public SkinSize SkinSize { get; init; } = SkinSize.L;
    [Column("name")] public string Name { get; init; } = "ヴォルゲ";
    [Column("rarity")] public int Rarity { get; init; } = 1;

    /// <summary>The monster can dash.</summary>
    public bool IsDash => DashValue != 0;

    [Column("is_dash")] private int DashValue { get; init; }

    [Column("speed")] public float Speed { get; init; } = 3.6f;

    /// <summary>Seconds it keeps chasing a target.</summary>
    [Column("chase_time")] public float ChaseTime { get; init; } = 10;

    /// <summary>Seconds it ignores a lost target.</summary>
    [Column("ignore_time")] public float IgnoreTime { get; init; } = 10;

    /// <summary>Special monster that the infection goals and rewards look for (matched by id against the player's skin).</summary>
    [Column("is_tobrik")] public bool IsTobrik { get; init; }

    /// <summary>Tower role: 1 boss, 2 enemy, 3 hovering enemy, 4 enemy going back and forth.</summary>
    [Column("is_tower_boss")] public int TowerEnemyType { get; init; }

    /// <summary>Values by the positions of <see cref="TowerBossParamType"/>.</summary>
    [Column("tower_boss_param_android")] public List<float> TowerBossParam { get; init; } = [];

    /// <summary>Number of the iron ball that this monster is (0: not an iron ball).</summary>
    [Column("iron_ball_id")] public int IronBallId { get; init; }

    /// <summary>Monster whose look is used while chasing.</summary>
    [Column("chase_costume_id")] public int ChaseCostumeId { get; init; }

    /// <summary>Shortest sleep in seconds.</summary>
    [Column("min_interval")] public int MinInterval { get; init; }

    /// <summary>Sleep upper bound in seconds (exclusive).</summary>
    [Column("max_interval")] public int MaxInterval { get; init; }

    /// <summary>Left out of the monster book.</summary>
    [Column("is_skip_in_book")] public bool IsSkipInBook { get; init; }

    [Column("voice")] public string Voice { get; init; } = "";
    [Column("voice_interval")] public int VoiceInterval { get; init; }
    [Column("ip_logo_id")] public int IpLogoId { get; init; }

    public bool IsIronBall => IronBallId > 0;
    public bool IsTowerBoss => TowerEnemyType == 1;
    public bool IsTowerEnemy => TowerEnemyType == 2;
    public bool IsTowerHover => TowerEnemyType == 3;
    public bool IsTowerRoundTrip => TowerEnemyType == 4;
    public float DefaultHate => ChaseTime + IgnoreTime;

    /// <summary>The attack effect of a tower boss, parsed at the first read.</summary>
    public int TowerBossResourceId
    {
        get => field >= 0 ? field : field = (int)GetTowerBossParam(TowerBossParamType.ResourceIdOfAttackEffect, 0);
        set;
    } = -1;

    public float GetTowerBossParam(TowerBossParamType type, float defaultValue = 0) =>
        (int)type < TowerBossParam.Count ? TowerBossParam[(int)type] : defaultValue;

    public float GenerateRandomSleepTime() => MaxInterval > MinInterval ? Rng.Range(MinInterval, MaxInterval) : MinInterval;
}
