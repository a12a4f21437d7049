namespace Torvane0.Ingame;

/// <summary>The reward wheel of the five-player time attack. A missing row reads as a blank one, whose id is 0.</summary>
public static class SpinService
{
    public static SpinEntity GetCurrentSpin() => MasterDatas.List<SpinEntity>().Find(spin => MasterDatas.IsUnlock(spin)) ?? new();

    public static SpinDetailEntity GetSpinDetail(SpinEntity spin, int index) =>
        MasterDatas.List<SpinDetailEntity>().Find(slot => slot.SpinId == spin.id && slot.RewardIndex == index) ?? new();

    /// <summary>The seconds allowed until the <paramref name="index"/>th play of a chain.</summary>
    public static int GetNextLimitForVto(int index) =>
        index is >= 2 and <= 5 ? (int)MasterDatas.GetParam($"time_limit_next_dravik_five_to_{index}") : 0;
}
