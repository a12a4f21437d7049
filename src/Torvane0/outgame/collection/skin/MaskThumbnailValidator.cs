namespace Torvane0.Outgame;

/// <summary>How the thumbnails of one list look and answer taps.</summary>
public sealed class MaskThumbnailValidator
{
    /// <summary>A tap opens the skin's details; otherwise it is reported to the owner.</summary>
    public bool CanOpen { get; set; }

    public bool CanShowUsingIcon { get; set; } = true;
    public bool IsGatiBattleBlueList { get; set; }

    /// <summary>Which skins are covered, in place of the rule of dot mode.</summary>
    public Func<SkinEntity, bool>? IsShowShadowChecker { get; set; }

    /// <summary>Which skins are marked as in use, in place of the one that the player wears.</summary>
    public Func<SkinEntity, bool>? IsUsingChecker { get; set; }
}
