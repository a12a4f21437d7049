namespace Torvane0.Debugging;

/// <summary>Makes up a player's part in ranked events, so that their result screens can be tried.</summary>
public static class EventEntityExtension
{
    public static void FillJoinedDatas(this IEnumerable<int> eventIds, int rank, bool isReceived)
    {
        foreach (var id in eventIds)
        {
            var row = PlayerDatas.GetOrAdd<PlayerEventEntity>(id);
            (row.BattleCount, row.Rank, row.Pn, row.HasRewarded) = (10, rank, 1000, isReceived);
            row.SetScore(3000);
        }
        PlayerDatas.SaveAsync<PlayerEventEntity>().Forget();
    }
}
