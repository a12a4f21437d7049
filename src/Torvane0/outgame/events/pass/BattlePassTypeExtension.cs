/*
 * Gives the pass views their texts and numbers: the title of a pass, a step's reward on either
 * track, its number and its progress. The methods keep no state and read the player's data through
 * the pass type on each call.
 */
namespace Torvane0.Outgame.BattlePass;

/// <summary>How the views name a pass and read its steps.</summary>
public static class BattlePassTypeExtension
{
    public static string Title(this BattlePassType type) => type switch
    {
        BattlePassType.Wolf => "ウルフパス",
        BattlePassType.Attack => "進撃パス",
        _ => "青パス",
    };

    /// <summary>Previews a reward whose step has not been reached. The wolf pass has no previews.</summary>
    public static void UnReceive(this BattlePassType type, PassType passType, PassDataDetailEntity entity)
    {
        if (type != BattlePassType.Wolf)
            PopupCommon.UnReceive(passType, entity);
    }

    /// <summary>
    /// An empty value list gives 0 as the value, not an exception.
    /// </summary>
    public static (RewardType Type, int Value) RewardOf(this PassDataDetailEntity step, PassType track) => track == PassType.Free
        ? (step.FreeRewardType, step.FreeRewardValues.FirstOrDefault())
        : (step.PayRewardType, step.PayRewardValues.FirstOrDefault());

    /// <summary>
    /// The index counts from zero, so index 0 reads "01"; a negative index, for a step not found,
    /// reads "--".
    /// </summary>
    public static string StepNumber(this BattlePassType type, PassDataDetailEntity step) =>
        type.GetCurrentPassIndex(step) is >= 0 and var index ? $"{index + 1:00}" : "--";

    public static void ShowProgress(this BattlePassType type, PassDataDetailEntity step, bool isComplete, Slider bar, Label text)
    {
        // A step without player data counts as 0, and a finished pass shows its goal in full, such
        // as "10/10" for a goal of 10.
        var progress = isComplete ? step.Goal : type.GetPlayerDetailData(step.id)?.Progress ?? 0;
        (bar.MaxValue, bar.Value, text.Text) = (step.Goal, progress, $"{progress}/{step.Goal}");
    }
}
