namespace Torvane0.Database;

/// <summary>One tower.</summary>
[Table("tower")]
public sealed class TowerEntity : CommonMasterEntity
{
    [Column("name")] public string Name { get; init; } = "";

    /// <summary>Order on the tower list.</summary>
    [Column("sort_order")] public int SortOrder { get; init; }

    [Column("visual_type")] public string BgVisualType { get; init; } = "";
    [Column("thumb_type")] public string ThumbVisualType { get; init; } = "";

    /// <summary>Tower body visual key.</summary>
    [Column("body_type")] public string BodyVisualType { get; init; } = "";

    [Column("mode_type", ByName = true)] public TowerGameModeType GameModeType { get; init; }

    /// <summary>The tower that must be climbed first.</summary>
    [Column("unlock_tower_id")] public int UnlockTowerId { get; init; }

    /// <summary>The floor of that tower that must be cleared.</summary>
    [Column("unlock_floor")] public int UnlockFloor { get; init; }

    public bool IsNew => NewValue > 0;

    [Column("is_new")] private int NewValue { get; init; }
}
