/*
 * Names the numbers in the reward type columns. Checks cast those numbers directly to this enum,
 * so a member's value must stay equal to the number in the data.
 */
namespace Torvane0.Content;

/// <summary>The reward types of the game that the checks tell apart.</summary>
internal enum RewardKind
{
    None = 0,
    Coin = 1,
    Skin = 2,
    Ball = 3,
    BattlePass = 10,
    Egg = 11,
    GoldenEgg = 12,
    RainbowEgg = 13,
    Gem = 14,
    Pet = 15,
    SkinRandom = 21,
    WolfPass = 22,
    GatherToken = 25,
    GoldAura = 26,
    SilverAura = 27,
    BronzeAura = 28,
    AttackSkin = 34,
    PremiumAttackPass = 41,
    LotteryTicket = 44,
    AttackAdSkipPass = 45,
    SkinExchangeTicket = 46,
    RealPresent = 47,
    ScratchTicket = 48,
    Hazure = 49,
    /// <summary>
    /// RewardCheck refuses this number and those above it.
    /// </summary>
    End = 50,
}
