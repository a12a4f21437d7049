/*
 * Maps an event rank to an aura, and an aura to its display name and reward type. Rank limits and
 * names are looked up in master data, with the literals passed as defaults.
 */
namespace Torvane0.Extension.Enums.AuraExt;

/// <summary>The auras that event ranks earn.</summary>
public static class AuraTypeExtension
{
    /// <summary>
    /// Limits are inclusive and tested from the best down: by default rank 10 is gold, 11 silver,
    /// 500 bronze and 501 none.
    /// </summary>
    public static AuraType GetAuraType(this PlayerEventEntity pe) =>
        pe.Rank < 1 || pe.IsBlockedNormalAura ? AuraType.None
        : pe.Rank <= MasterDatas.GetParam("aura_1", 10) ? AuraType.Gold
        : pe.Rank <= MasterDatas.GetParam("aura_2", 100) ? AuraType.Silver
        : pe.Rank <= MasterDatas.GetParam("aura_3", 500) ? AuraType.Bronze
        : AuraType.None;

    public static string GetName(this AuraType type) => type switch
    {
        AuraType.Gold => MasterDatas.GetWord("aura_1", "ファーストオーラ"),
        AuraType.Silver => MasterDatas.GetWord("aura_2", "セカンドオーラ"),
        AuraType.Bronze => MasterDatas.GetWord("aura_3", "サードオーラ"),
        _ => "オーラ",
    };

    /// <summary>
    /// The last arm takes None as well as Bronze.
    /// </summary>
    public static RewardType GetRewardType(this AuraType type) => type switch
    {
        AuraType.Gold => RewardType.GoldAura,
        AuraType.Silver => RewardType.SilverAura,
        _ => RewardType.BronzeAura,
    };
}
