namespace Torvane0.Database;

/// <summary>A scratch-card term.</summary>
public sealed class ScratchTermEntity : CommonUnlockEntity
{
    private DateTime? _limitDateTime;

    /// <summary>The <c>ScratchEntity</c> of the term.</summary>
    public int main_id { get; set; }

    /// <summary>Last moment at which the term's scratch cards can be used.</summary>
    public string limit_date { get; set; } = "";

    /// <summary>Comma list of the gacha terms promoted on the scratch home banners.</summary>
    public string gacha_term_ids { get; set; } = "";

    /// <summary>The limit as a date, parsed once. An empty limit has already passed.</summary>
    public DateTime GetLimitDateTime() =>
        _limitDateTime ??= string.IsNullOrEmpty(limit_date) ? DateTime.MinValue : MWUtil.Time.GetDateTime(limit_date);
}
