namespace Torvane0.Database;

/// <summary>The names and bonuses of the pet eggs.</summary>
public static class EggTypeExtension
{
    public static bool IsGolden(this EggType type) => type is EggType.GoldFragment or EggType.GoldRealMoney or EggType.LimitedGold;

    /// <summary>The parameter that holds the egg's fragment bonus; empty when it has none.</summary>
    public static string GetFragmentBonusMasterKey(this EggType type) => type switch
    {
        EggType.GoldRealMoney => "fragment_bonus_normal_gold",
        EggType.LimitedGold => "fragment_bonus_limited_gold",
        _ => "",
    };

    public static string Title(this EggType type) => ColorWord(type) + "のたまご";

    private static string ColorWord(EggType type) => type switch
    {
        EggType.Normal or EggType.None => "青",
        EggType.Rainbow => "虹",
        _ => type.IsGolden() ? "金" : "",
    };
}
