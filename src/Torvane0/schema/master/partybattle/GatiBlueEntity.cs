namespace Torvane0.Database;

/// <summary>A monster of the party battle, made from source skins.</summary>
[Table("gati_blue")]
public sealed class GatiBlueEntity : CommonUnlockEntity
{
    public GatiBlueEntity() { }

    public GatiBlueEntity(int id, int blueId, int[] sourceSkinIds, string startDate, string endDate)
    {
        this.id = id;
        BlueId = blueId;
        SourceSkinIds = sourceSkinIds;
        RefreshDateTimes(startDate, endDate);
    }

    [Column("blue_id")] public int BlueId { get; init; }

    /// <summary>The skins that count as this monster, in this order.</summary>
    public int[] SourceSkinIds { get => field ??= [SourceSkin1, SourceSkin2, SourceSkin3]; private init; }

    [Column("source_skin_1")] private int SourceSkin1 { get; init; }
    [Column("source_skin_2")] private int SourceSkin2 { get; init; }
    [Column("source_skin_3")] private int SourceSkin3 { get; init; }
}
