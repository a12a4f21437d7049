/*
 * Measures a tower floor by counting finished gimmicks: CompleteCountables ties the kind of floor
 * to one of the field's lists, and the other methods count within it. Before the count-down is
 * over, these gimmicks yield no progress. Ruin stands apart, as it asks for gate keys.
 */
namespace Torvane0.Ingame;

/// <summary>How far the task of a tower floor has come.</summary>
public static class TowerGoalExtension
{
    /// <summary>The gimmicks that a floor of this kind asks to complete.</summary>
    public static IReadOnlyList<ICompleteCountable> CompleteCountables(this TowerGameModeType type) =>
        ThisMatch.Field is not { } field ? [] : type switch
        {
            TowerGameModeType.Fortress => field.Valves,
            TowerGameModeType.Cave => field.FragileStatues,
            TowerGameModeType.Temple => field.RendaStatues,
            TowerGameModeType.Hell => field.SpinStatues,
            _ => [],
        };

    public static bool HasCompletedGimmicks(this TowerGameModeType type)
    {
        if (type == TowerGameModeType.Ruin)
            return IngameCharaService.HasCompletedCollectingGateKey(0);

        // An empty list compares 0 with 0 and so counts as complete once the count-down is over.
        var gimmicks = type.CompleteCountables();
        return IngameService.HasCompletedCountDown && CountCompleted(gimmicks) == gimmicks.Count;
    }

    /// <summary>
    /// Three finished out of four give 0.75; the cast prevents integer division. An empty list
    /// gives 0 and never reaches the division, which holds for Ruin too.
    /// </summary>
    public static float CalcRateCompletedGimmicks(this TowerGameModeType type) =>
        IngameService.HasCompletedCountDown && type.CompleteCountables() is { Count: > 0 } gimmicks
            ? (float)CountCompleted(gimmicks) / gimmicks.Count
            : 0;

    private static int CountCompleted(IReadOnlyList<ICompleteCountable> gimmicks)
    {
        var count = 0;
        for (var i = 0; i < gimmicks.Count; i++)
            count += gimmicks[i].IsCompleted ? 1 : 0;

        return count;
    }
}
