/*
 * Answers for a LockMask whether its condition is met and which text it shows until then.
 */
namespace Torvane0.UI;

/// <summary>What a <see cref="LockMask"/> waits for.</summary>
public enum LockMaskType
{
    Over_Lv10,
    Over_Lv15,
    CompletedMainTutorial,
    Custom,
}

public static class LockMaskTypeExtension
{
    private static bool IsPastTutorial => MainTutorialPhase.CompletedMainTutorial.HasCompleted();

    /// <summary>
    /// The tutorial is required for each type. Custom then falls to the last arm and gives false,
    /// so without a delegate it stays locked.
    /// </summary>
    public static bool IsUnlocked(this LockMaskType type) => IsPastTutorial && type switch
    {
        LockMaskType.Over_Lv10 => TowerService.HasReachedEntryLevel,
        LockMaskType.Over_Lv15 => MasterDatas.GetLevelUpEntity().id >= 15,
        _ => type == LockMaskType.CompletedMainTutorial,
    };

    /// <summary>
    /// Empty until the tutorial is completed, and LockMask hides its label for an empty text.
    /// </summary>
    public static string Description(this LockMaskType type) => type switch
    {
        LockMaskType.Over_Lv10 when IsPastTutorial => $"Lv.{TowerService.EntryLevel}で解放されます",
        LockMaskType.Over_Lv15 when IsPastTutorial => "Lv.15で解放されます",
        _ => "",
    };
}
