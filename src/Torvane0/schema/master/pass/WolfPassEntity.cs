namespace Torvane0.Database;

/// <summary>One season of the wolf pass.</summary>
public sealed class WolfPassEntity : PassDataEntity
{
    /// <summary>Selects the <c>WolfPassLvEntity</c> rows of this season (<c>table_id</c>).</summary>
    public int lv_table_id { get; set; }

    /// <summary>Selects the <c>WolfPassRewardEntity</c> rows of the free track.</summary>
    public int free_reward_table_id { get; set; }

    /// <summary>Selects the <c>WolfPassRewardEntity</c> rows of the premium track.</summary>
    public int premium_reward_table_id { get; set; }
}
