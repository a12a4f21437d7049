namespace Torvane0.Database;

/// <summary>A human drawn on a wall.</summary>
public sealed class AttackEnemyHumanEntity : CommonMasterEntity
{
    public int enemy_human_group_id { get; set; }

    /// <summary>The skin that the human shows.</summary>
    public int human_skin_id { get; set; }
}
