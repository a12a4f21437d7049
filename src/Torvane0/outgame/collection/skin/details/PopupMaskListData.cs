namespace Torvane0.Outgame.Popup;

public enum PopupMaskListThumbMode
{
    HumanOneBtn,
    HumanViewOnly,
    HumanViewOnlyAndTappedSkin,
    HumanTwoBtn,
    Blue,
    GatiPartySkinSample,
}

/// <summary>A skin as it was tapped, with its base skin and the look in which the player uses it.</summary>
public readonly record struct PopupMaskListData(
    PopupMaskListThumbMode ThumbMode, SkinEntity? OriginalSkin, SkinEntity? UsingSkin, SkinEntity? TappedSkin);

/// <summary>What the modes of a skin's details allow.</summary>
public static class PopupMaskListThumbModeExtension
{
    public static bool IsHumanViewOnly(this PopupMaskListThumbMode mode) =>
        mode is PopupMaskListThumbMode.HumanViewOnly or PopupMaskListThumbMode.HumanViewOnlyAndTappedSkin;
}
