namespace Torvane0.Database;

/// <summary>One level step of a season.</summary>
public sealed class WolfPassLvEntity : CommonMasterEntity
{
    public int table_id { get; set; }

    /// <summary>Level number, for the data editors; the order of the rows in the table gives the level order.</summary>
    public int lv { get; set; }

    /// <summary>Progress needed to complete this level step.</summary>
    public int exp { get; set; }
}
