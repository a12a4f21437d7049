namespace Torvane0.Database;

/// <summary>The price rows of the draw buttons of a gacha term.</summary>
public sealed class GachaPriceIdTableEntity : CommonMasterEntity
{
    /// <summary>Single draw paid with coins.</summary>
    public int coin_1 { get; set; }

    /// <summary>10-draw paid with coins.</summary>
    public int coin_10 { get; set; }

    public int purchase_1 { get; set; }

    public int purchase_10 { get; set; }

    public int limited_5 { get; set; }
    public int limited_10 { get; set; }

    /// <summary>The tapping gacha's paid play.</summary>
    public int consecutive_tap { get; set; }

    /// <summary>The tapping gacha's free play (also the first play of the day of the all-you-can-draw gacha).</summary>
    public int consecutive_tap_free { get; set; }

    /// <summary>The draw paid with a rewarded video.</summary>
    public int video { get; set; }

    /// <summary>The follow-up draw started from the result of the all-you-can-draw gacha (its next-draw button).</summary>
    public int other_0 { get; set; }
}
