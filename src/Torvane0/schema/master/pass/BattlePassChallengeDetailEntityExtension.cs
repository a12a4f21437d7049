/*
 * Copies the goal and rewards of each battle pass row into a new shared pass step.
 */
namespace Torvane0.Database;

/// <summary>Turns battle pass rows into the steps that every pass shares.</summary>
public static class BattlePassChallengeDetailEntityExtension
{
    /// <summary>
    /// Index comes from the position in this list, from 0, so the rows must arrive in step order.
    /// </summary>
    public static List<PassDataDetailEntity> ToPassDataEntities(this List<BattlePassChallengeDetailEntity> rows) =>
        [.. rows.Select(ToStep)];

    private static PassDataDetailEntity ToStep(BattlePassChallengeDetailEntity row, int index) => new()
    {
        id = row.id,
        Goal = row.Goal,
        PayRewardType = row.PayRewardType,
        PayRewardValues = row.PayRewardValues,
        FreeRewardType = row.FreeRewardType,
        FreeRewardValues = row.FreeRewardValues,
        DataTableId = row.ChallengeId,
        Index = index,
    };
}
