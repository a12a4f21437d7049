/*
 * Turns a reward type and its value into text for the player: a title, a description or a one-line
 * sentence. The switches handle types whose text depends on master data, the weekday or a running
 * event; the rest come from Vocabulary, and an unknown type ends as an empty string.
 * GetRewardSentence builds on Title and decides whether the value is an amount to print or an id
 * to look up.
 */
namespace Torvane0.Rewards;

/// <summary>The names and descriptions of rewards. A value that is no reward has empty texts.</summary>
public static partial class RewardSentenceUtil
{
    /// <summary>
    /// An arm whose guard fails falls through to Vocabulary. WolfProgress with 3 reads "WP 進行+3",
    /// but with 0 it takes the fixed title.
    /// </summary>
    public static string Title(RewardType type, int rewardValue = 0) => type switch
    {
        RewardType.Skin => SkinService.GetSkin(rewardValue).Name,
        RewardType.Pet => MasterDatas.List<PetInfoEntity>().Get(rewardValue).Name,
        RewardType.AttackSkin => SkinService.GetBlueSkin(Monster(rewardValue).skin_blue_id).Name,
        RewardType.BattlePass => BattlePassType.Normal.GetPassName(),
        RewardType.WolfPass => BattlePassType.Wolf.GetPassName(),
        RewardType.PremiumAttackPass => BattlePassType.Attack.GetPassName(),
        RewardType.TowerDailyTicket => $"{Today}チケ",
        RewardType.TowerDailyPiece => $"{Today}カケラ",
        RewardType.WolfProgress when rewardValue >= 1 => $"WP 進行+{rewardValue}",
        RewardType.GatherToken when GatherEntityExtension.Current?.token_title is { } token => token,
        RewardType.GoldAura => AuraType.Gold.GetName(),
        RewardType.SilverAura => AuraType.Silver.GetName(),
        RewardType.BronzeAura => AuraType.Bronze.GetName(),
        RewardType.SkinExchangeTicket when ApplicationExtension.IsDev =>
            $"{Vocabulary[type].Title}({MasterDatas.List<GatherEntity>().Get(rewardValue).title})",
        RewardType.RealPresent when Present(rewardValue)?.title is { } title => title,
        _ => Vocabulary.GetValueOrDefault(type).Title ?? "",
    };

    public static string GetRewardName(RewardType type, int rewardValue = 0) => Title(type, rewardValue);

    public static string Description(RewardType type, int rewardValue = 0) => type switch
    {
        RewardType.Skin or RewardType.AttackSkin => Title(type, rewardValue),
        RewardType.RealPresent when Present(rewardValue)?.description is { } description => description,
        _ => Vocabulary.GetValueOrDefault(type).Description ?? "",
    };

    public static string GetRewardSentence(RewardType type, int value, string separator) => GetRewardSentence(type, [value], separator);

    /// <summary>The name, the amount and its unit in one line.</summary>
    public static string GetRewardSentence(RewardType type, int[] values, string separator)
    {
        // The first value is the id or the amount, and an empty array reads as 0.
        var value = values.FirstOrDefault();
        // The order of the arms matters. A skin with values [12, 3] gives the name of skin 12 and
        // "x3", while a single value fails that pattern and moves on to the later arms. Word
        // stands before the HasParam test so that the word itself is shown.
        return type switch
        {
            RewardType.Skin or RewardType.AttackSkin when values is [_, var count, ..] => $"{Title(type, value)} x{count}",
            RewardType.Word => $"{Title(type)}{separator}{MasterDatas.List<EmotionWordEntity>().Get(value).EmotionWord}",
            RewardType.SkinRandom => $"☆{value} ランダムスキン",
            _ when type.HasParam() || type.IsPremiumPass() => Title(type, value),
            _ => $"{Title(type)}{separator}{value} {type.Unit()}",
        };
    }

    public static string GetRewardTips(RewardType type, int rewardValue) =>
        type == RewardType.AttackSkin ? Monster(rewardValue).GetRewardTips() : "";

    private static string Today => MWUtil.Time.GetNowDateTime().DayOfWeek.Jp();

    private static AttackBlueEntity Monster(int id) => MasterDatas.List<AttackBlueEntity>().Get(id);

    /// <summary>
    /// A missing present gives null, which fails the patterns in Title and Description and leaves
    /// them the Vocabulary text.
    /// </summary>
    private static RealPresentEntity? Present(int id) => MasterDatas.List<RealPresentEntity>().FindById(id);
}
