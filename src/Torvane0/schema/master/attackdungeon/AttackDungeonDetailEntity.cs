namespace Torvane0.Database;

/// <summary>One difficulty level of a dungeon.</summary>
public sealed class AttackDungeonDetailEntity : CommonUnlockEntity
{
    public int dungeon_id { get; set; }

    /// <summary>The level; it equals the <c>stage_id</c> of the dungeon's waves played at this level.</summary>
    public int level { get; set; }

    public string title { get; set; } = "";
    public string description { get; set; } = "";

    /// <summary>News text of a first clear; not read by the client.</summary>
    public string first_clear_news { get; set; } = "";

    /// <summary>Tickets consumed by one play of this level.</summary>
    public int need_ticket { get; set; }

    /// <summary>Ranking score of the level; not read by the client.</summary>
    public int ranking_score { get; set; }
}
