namespace Torvane0.Database;

/// <summary>A wave of enemy walls. Ids are in play order.</summary>
[Table("AttackStageEntity")]
public sealed class AttackWaveEntity : CommonMasterEntity
{
    public int dungeon_id { get; set; }
    public int world_id { get; set; }

    /// <summary>Area number within the world (wave titles read "{0}{1}-{2}" with world title, area and stage).</summary>
    public int area_id { get; set; }

    /// <summary>Stage number within the area (for a non-campaign dungeon: the difficulty level).</summary>
    public int stage_id { get; set; }

    /// <summary>Wave number within the stage, from 1.</summary>
    public int wave_id { get; set; }

    /// <summary><c>AttackEnemyWallEntity.enemy_wall_group_id</c> of the walls of this wave.</summary>
    public int enemy_wall_group_id { get; set; }

    /// <summary>Coins gained for defeating a wall of this wave, before bonuses (big integer).</summary>
    public string coin { get; set; } = "";

    /// <summary>Time limit in seconds of a boss wave.</summary>
    public int time_limit { get; set; }

    /// <summary>Background number of the battle field during this wave.</summary>
    public int background_id { get; set; }
}
