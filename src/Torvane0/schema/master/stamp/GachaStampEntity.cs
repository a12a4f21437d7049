namespace Torvane0.Database;

/// <summary>One stamp sheet; a gacha term names its sheet by id.</summary>
public sealed class GachaStampEntity : CommonMasterEntity
{
    /// <summary>Comma list of <c>GachaStampDetailEntity</c> ids, one per stamp cell, in sheet order.</summary>
    public string detail_ids { get; set; } = "";

    /// <summary>Comma list of 0-based cell indexes that are shown as main rewards.</summary>
    public string main_reward_indexes { get; set; } = "";

    /// <summary>How many coin multi-draws of the term stamp the sheet, counted by the player's <c>FreeDrawnCount</c>.</summary>
    public int with_free { get; set; }

    /// <summary>Above 0: a stamping draw need not be a 10-draw; 0: only 10-draws stamp the sheet.</summary>
    public int with_single { get; set; }
}
