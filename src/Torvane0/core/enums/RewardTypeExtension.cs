namespace Torvane0.Common.Enum;

// Inside the namespace, so that these names win over classes that share them.
using static Torvane0.Database.RewardType;

/// <summary>The fixed traits of each kind of reward.</summary>
public static partial class RewardTypeExtension
{
    public const string UnitMai = "枚";
    public const string UnitKo = "個";

    public static RunExTicketType ToRunExTicketType(this RewardType type) => type switch
    {
        RunExTicketPremium => RunExTicketType.Premium,
        RunExTicketGold => RunExTicketType.Gold,
        _ => RunExTicketType.Silver,
    };

    public static bool IsAddressables(this RewardType type) => type is Skin or Pet;

    /// <summary>Whether the reward's value names one particular item, rather than an amount.</summary>
    public static bool HasParam(this RewardType type) => type
        is Skin or Word or Virus or Egg or GoldenEgg or RainbowEgg or Pet or SkinRandom or RunExTicketPremium or RunExTicketGold
        or RunExTicketSilver or AttackSkin or AttackAdSkipPass or SkinExchangeTicket or RealPresent or Hazure;

    /// <summary>A premium pass has no amount: its value names a term.</summary>
    public static bool IsPremiumPass(this RewardType type) => type is RewardType.BattlePass or WolfPass or PremiumAttackPass;

    public static EggType TypeEgg(this RewardType type) => type switch
    {
        Egg => EggType.Normal,
        GoldenEgg => EggType.GoldRealMoney,
        RainbowEgg => EggType.Rainbow,
        _ => EggType.None,
    };

    /// <summary>The counter word that follows an amount.</summary>
    public static string? Unit(this RewardType type) => type switch
    {
        None => "",
        Coin or TowerTicket or RaceGPTicket or GatherToken or RunTicket or RunCoin => UnitMai,
        AllOutWarTicket or LotteryTicket or SkinExchangeTicket or ScratchTicket => UnitMai,
        Ball or Egg or GoldenEgg or RainbowEgg or Gem or EvolveBook => UnitKo,
        BlueFlag => "本",
        _ => null,
    };

    public static string? ObtainPath(this RewardType type) => type == Skin ? "skin" : null;
}
