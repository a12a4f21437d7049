namespace Torvane0.Database;

/// <summary>The collecting bonus that owned skins give.</summary>
public static class GatherBonusEntityExtension
{
    /// <summary>Keeps a product such as 100 × 0.29 from being cut down to 28.</summary>
    public const float Epsilon = 1e-7f;

    /// <summary>The percent of the highest threshold reached; with <paramref name="canGetMinimum"/>, at least the first.</summary>
    public static int GetRate(this GatherBonusEntity? bonus, int playerOwnedCount, bool canGetMinimum = false)
    {
        if (bonus is null)
            return 0;

        var rates = bonus.rate_values.IntArray();
        var reached = Array.FindLastIndex(bonus.owned_counts.IntArray(), threshold => playerOwnedCount >= threshold);
        if (reached < 0)
            return canGetMinimum ? rates[0] : 0;

        return reached < rates.Length ? rates[reached] : -1;
    }

    /// <summary>The player's bonus over all the rows, as a fraction.</summary>
    public static float GetRate(this IEnumerable<GatherBonusEntity> bonuses) =>
        bonuses.Sum(bonus => bonus.GetRate(SkinService.GetPlayerSkin(bonus.skin_id).OwnedCount())) * 0.01f + Epsilon;
}
