namespace Torvane0.Database;

/// <summary>The mark of an option.</summary>
public sealed class LotteryOptionSetDetailEntity : CommonMasterEntity
{
    /// <summary>The option, an integer written as text; compared as an integer.</summary>
    public string option_id { get; set; } = "";

    /// <summary>1 when the mark is a monster, else a human character.</summary>
    public int is_blue_int { get; set; }

    /// <summary>The mark's picture number.</summary>
    public int item_id { get; set; }
}
