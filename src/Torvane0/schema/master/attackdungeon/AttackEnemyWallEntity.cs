namespace Torvane0.Database;

/// <summary>One enemy wall.</summary>
public sealed class AttackEnemyWallEntity : CommonMasterEntity
{
    public int enemy_wall_group_id { get; set; }

    /// <summary>Hit points of the wall (big integer).</summary>
    public string hp { get; set; } = "";

    /// <summary>Damage the attacking party takes whenever it hits this wall (big integer).</summary>
    public string attacked_damage { get; set; } = "";

    /// <summary>Damage over time that the party takes while facing this wall (big integer).</summary>
    public string dot_damage { get; set; } = "";

    /// <summary>Resource number of the wall; not read by the client.</summary>
    public int wall_resource_id { get; set; }

    /// <summary>Wall texture number, "Textures/Attack/Wall/{0:000}"; 0 or less keeps the default look.</summary>
    public int wall_skin_id { get; set; }

    /// <summary><c>AttackEnemyHumanEntity.enemy_human_group_id</c> of the humans standing on the wall.</summary>
    public int enemy_human_group_id { get; set; }
}
