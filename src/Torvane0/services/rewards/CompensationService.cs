namespace Torvane0.Database.Service;

/// <summary>The presents that the operators send to everybody, to a scope of players or to one.</summary>
public static class CompensationService
{
    /// <summary>The reward rows of the first present that is due for this player; empty when none is.</summary>
    public static List<CompensationEntity> GetEnables(List<CompensationEntity> compensationList) =>
        compensationList.Find(IsDue) is { CompensationId: > 0 } due
            ? compensationList.FindAll(row => row.CompensationId == due.CompensationId)
            : [];

    private static bool IsDue(CompensationEntity row) =>
        !string.IsNullOrEmpty(row.StartDate)
        && !string.IsNullOrEmpty(row.EndDate)
        && MasterDatas.IsUnlock(row)
        && (string.IsNullOrEmpty(row.PlayerId) || row.PlayerId == PlayerDatas.PlayerEntity.OldPlayerId)
        && (row.scope_id == 0 || MasterDatas.List<CompensationScopeEntity>().Get(row.scope_id).IsMe())
        && !PlayerDatas.GetPlayerCompensation(row.CompensationId).IsReceived;
}
