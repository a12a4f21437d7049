namespace Torvane0.Database.Service;

/// <summary>The time attack's reward wheel. A row that is missing reads as an empty one.</summary>
public static class SpinService
{
    public const int SlotCount = 8;
    public const int EscapesForTurn = 5;

    /// <summary>Whether a full chain of escapes has earned a turn that the wheel has yet to pay.</summary>
    public static bool IsTurnOwed => GetCurrentSpin().id > 0 && PlayerDatas.PlayerEntity.ContinuousDravikFiveCount >= EscapesForTurn;

    /// <summary>The receipt of a turn. The caller saves.</summary>
    public static void EndChain() =>
        (PlayerDatas.PlayerEntity.ContinuousDravikFiveCount, PlayerDatas.PlayerEntity.NextDravikFiveTimeLimitAt) = (0, 0);

    /// <summary>Its id is 0 when no wheel is in force.</summary>
    public static SpinEntity GetCurrentSpin() => MasterDatas.List<SpinEntity>().Find(MasterDatas.IsUnlock) ?? new();

    public static SpinDetailEntity GetSpinDetail(SpinEntity spin, int index) =>
        MasterDatas.List<SpinDetailEntity>().Find(row => row.SpinId == spin.id && row.RewardIndex == index) ?? new();

    /// <summary>The seconds allowed for reaching the streak's second to fifth match.</summary>
    public static int GetNextLimitForVto(int index) =>
        index is >= 2 and <= 5 ? (int)MasterDatas.GetParam($"time_limit_next_dravik_five_to_{index}", 0) : 0;
}
