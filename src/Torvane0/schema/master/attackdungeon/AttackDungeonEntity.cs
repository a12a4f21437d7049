namespace Torvane0.Database;

/// <summary>A dungeon of the attack mode.</summary>
public sealed class AttackDungeonEntity : CommonUnlockEntity
{
    /// <summary>The id of the main campaign.</summary>
    public const int MainId = 1;

    public string title { get; set; } = "";
    public int dungeon_type_int { get; set; }

    /// <summary>Banner number, loaded by address as "Textures/Attack/Dungeon/Thumbnail/Dungeon{0:000}".</summary>
    public int banner_id { get; set; }

    public int unlock_type_int { get; set; }
    public int unlock_stage { get; set; }
    public int limit_count { get; set; }

    /// <summary>Display order in the quest list, highest first.</summary>
    public int sort_order { get; set; }

    /// <summary>Description shown on the dungeon's list cell.</summary>
    public string description { get; set; } = "";

    /// <summary>Number of the boss cut-in sound "se_attack{0}_cutin" (values below 2 give 1).</summary>
    public int sound_id { get; set; }

    /// <summary>Score-server event id of a ranked dungeon's ranking.</summary>
    public int ranking_id { get; set; }

    /// <summary><c>GatherRankingRewardEntity.group_id</c> of the ranking rewards.</summary>
    public int rank_reward_group_id { get; set; }

    /// <summary>Skin-bonus group of a limited all-out war (<c>GatherBonusGroupEntity</c>); 0 or less: none.</summary>
    public int gather_bonus_group_id { get; set; }
}
