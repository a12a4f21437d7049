/*
 * Matches the player's stored event rank against the range in a scope row.
 */
namespace Torvane0.Database;

/// <summary>Decides whether a compensation is meant for this player.</summary>
public static class CompensationScopeEntityExtension
{
    public static CompensationScopeType ScopeType(this CompensationScopeEntity scope) => (CompensationScopeType)scope.scope_type;

    public static bool IsMe(this CompensationScopeEntity scope)
    {
        // Another scope type, or a list without exactly three numbers, targets nobody.
        if (scope.ScopeType() != CompensationScopeType.EventRank || scope.parameters.IntArray() is not [var eventId, var best, var worst])
            return false;

        var rank = PlayerDatas.List<PlayerEventEntity>().Get(eventId).Rank;
        // Both ends count: "7,1,100" accepts rank 100 in event 7, not 101.
        return best <= rank && rank <= worst;
    }
}
