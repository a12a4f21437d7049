namespace Torvane0.Database;

/// <summary>One row per item obtained by a gacha draw.</summary>
[Table("player_gacha_history")]
public sealed class PlayerGachaHistoryEntity : CommonPlayerEntity
{
    private string _uniqueId = "";

    /// <summary>Value of the reward: a skin id or an amount, by <c>item_type</c>.</summary>
    [Column("skin_id")] public int ItemParam;

    [Column("time", Whole = true)] public double Time;

    /// <summary>What paid for the draw, stored as the value's name.</summary>
    [Column("type", Default = "None", ByName = true)] public GachaConsumeType ConsumeType;

    /// <summary>Number of items the draw gave.</summary>
    [Column("continue_count")] public int ContinueCount;

    /// <summary>Gacha price row of the draw.</summary>
    [Column("price_id")] public int GachaPriceId;

    [Column("gacha_id", Reserved = true)] public int _GachaId;

    /// <summary>Kind of the reward, stored as the value's name.</summary>
    [Column("item_type", Default = "None", ByName = true)] public RewardType ItemType;

    /// <summary>Gacha term of the draw.</summary>
    [Column("gacha_term_id")] public int GachaTermId;

    /// <summary><c>AdditionalVideoGachaType</c> of the draw.</summary>
    [Column("is_additional_video_reward")] public int _AdditionalVideoGachaTypeInt;

    /// <summary>The row is hidden from the history list and from history-based repairs.</summary>
    [Column("state")] public bool IsHidden;

    /// <summary>The prize is paid for but not granted, because the player may still redraw; with <see cref="IsHidden"/>, because the play goes on.</summary>
    [Column("is_held")] public bool IsHeld;

    /// <summary>Random and never stored, because two draws may well be alike in every column.</summary>
    public override string UniqueId
    {
        get => _uniqueId.Length > 0 ? _uniqueId : _uniqueId = $"{GachaTermId}-{(int)ConsumeType}-{Guid.NewGuid()}";
        set => _uniqueId = value;
    }

    public AdditionalVideoGachaType AdditionalVideoGachaType
    {
        get => (AdditionalVideoGachaType)_AdditionalVideoGachaTypeInt;
        set => _AdditionalVideoGachaTypeInt = (int)value;
    }
}
