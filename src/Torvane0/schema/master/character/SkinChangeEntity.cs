namespace Torvane0.Database;

/// <summary>One kind of in-match skin change of the monsters.</summary>
[Table("skin_change")]
public sealed class SkinChangeEntity : CommonUnlockEntity
{
    /// <summary>The kind that leaves the monsters as they are, and so keeps the standard announcements.</summary>
    private const int NoChangeId = 1;

    private static readonly string StandardBlueAppear = "{count}体目" + "ヴォルゲ".Cyan() + "が出現！";
    private static readonly string StandardRareBlueAppear = "{count}体目" + "レアヴォルゲ".Orange() + "が出現！";

    /// <summary>Draw weight among the active kinds.</summary>
    [Column("lot")] public int Lot { get; init; }

    /// <summary>Title of the change.</summary>
    [Column("title")] public string Title { get; init; } = "";

    /// <summary>0 or below: any map; otherwise only on that map.</summary>
    [Column("map_id")] public int MapId { get; set; }

    /// <summary>Announces a new monster; "{count}" stands for its number.</summary>
    [Column("blue_appear")] public string TextBlueAppear { get; set; } = StandardBlueAppear;

    [Column("rare_blue_appear")] public string TextRareBlueAppear { get; set; } = StandardRareBlueAppear;

    protected override void OnLoaded(DataRow row)
    {
        if (id <= NoChangeId)
            (TextBlueAppear, TextRareBlueAppear) = (StandardBlueAppear, StandardRareBlueAppear);
    }
}
