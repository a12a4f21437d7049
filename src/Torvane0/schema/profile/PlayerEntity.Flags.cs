/*
 * Presents integer columns of the profile as bools. The properties keep no state of their own:
 * each getter compares an int field with 1 and each setter writes 1 or 0. Setters change only the
 * object in memory and, unlike the id properties of this class, queue no save.
 */
namespace Torvane0.Database;

partial class PlayerEntity
{
    public bool EnableReview
    {
        // Only exactly 1 is true: a stored 0 or 2 reads as false, and setting true replaces either
        // with 1.
        get => _enableReview == 1;
        set => _enableReview = value ? 1 : 0;
    }

    public bool EnableNoti
    {
        get => _enableNoti == 1;
        set => _enableNoti = value ? 1 : 0;
    }

    public bool IsGamePadVisible
    {
        get => _isGamePadVisible == 1;
        set => _isGamePadVisible = value ? 1 : 0;
    }

    public bool IsFirstReviewCompleted
    {
        get => _isFirstReviewCompleted == 1;
        set => _isFirstReviewCompleted = value ? 1 : 0;
    }

    public bool IsEventLogVisible
    {
        get => _isEventLogVisible == 1;
        set => _isEventLogVisible = value ? 1 : 0;
    }

    public bool IsEnableVibration
    {
        get => _isEnableVibration == 1;
        set => _isEnableVibration = value ? 1 : 0;
    }

    public bool HasFirstZurezovJobRewardCompensated
    {
        get => _hasFirstZurezovJobRewardCompensated == 1;
        set => _hasFirstZurezovJobRewardCompensated = value ? 1 : 0;
    }

    public bool HasSecondZurezovProgressRewardCompensated
    {
        get => _hasSecondZurezovProgressRewardCompensated == 1;
        set => _hasSecondZurezovProgressRewardCompensated = value ? 1 : 0;
    }

    public bool HasShownDotSkinChange
    {
        get => _hasShownDotSkinChange == 1;
        set => _hasShownDotSkinChange = value ? 1 : 0;
    }

    /// <summary>
    /// The int behind this flag is public too, so code that sets HasGotQuellinFromBlueKey directly
    /// must use 1 for the flag to read true.
    /// </summary>
    public bool HasQuellinFromBlueKey
    {
        get => HasGotQuellinFromBlueKey == 1;
        set => HasGotQuellinFromBlueKey = value ? 1 : 0;
    }

    public bool HasQuellinFromExStage
    {
        get => HasGotQuellinFromExStage == 1;
        set => HasGotQuellinFromExStage = value ? 1 : 0;
    }

    public bool HasShownSkipTutorial
    {
        get => ShownSkipTutorial == 1;
        set => ShownSkipTutorial = value ? 1 : 0;
    }

    public bool IsEmotionWordPositionChanged
    {
        get => IsEmotionWordPositionChangedInt == 1;
        set => IsEmotionWordPositionChangedInt = value ? 1 : 0;
    }

    public bool IsInvisibleNamePlate
    {
        get => IsInvisibleNamePlateInt == 1;
        set => IsInvisibleNamePlateInt = value ? 1 : 0;
    }

    /// <summary>
    /// Shares its value with HasVirus, so a change to either shows in the other.
    /// </summary>
    public bool IsInfection
    {
        get => HasVirus == 1;
        set => HasVirus = value ? 1 : 0;
    }
}
