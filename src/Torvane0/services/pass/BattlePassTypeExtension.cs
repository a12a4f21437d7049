/*
 * Finds the running term, the levels and the current level of a pass, and derives index, state and
 * reward badge from them. Normal is handed to BattlePassService for most questions, while Wolf and
 * Attack are answered here from their own levels. IsReached compares a level's goal with the
 * player's row from PassTables, and the current level and the states rest on it.
 */
namespace Torvane0.Database.Service;

/// <summary>The terms and levels of any kind of pass.</summary>
public static partial class BattlePassTypeExtension
{
    /// <summary>The running term, or a blank one.</summary>
    public static PassDataEntity GetCurrentPassData(this BattlePassType type) => type switch
    {
        BattlePassType.Normal => BattlePassService.GetCurrentBattlePassData(),
        BattlePassType.Wolf => MasterDatas.FirstUnlocked<WolfPassEntity>() ?? new(),
        BattlePassType.Attack => MasterDatas.FirstUnlocked<AttackBattlePassTermEntity>() ?? new(),
        _ => new PassDataEntity(),
    };

    public static List<PassDataDetailEntity> GetCurrentPassDataDetails(this BattlePassType type) => type switch
    {
        BattlePassType.Normal => BattlePassService.GetCurrentDetailList().ToPassDataEntities(),
        BattlePassType.Wolf => WolfService.GetCurrentPassDataDetails(),
        BattlePassType.Attack => GetAttackLevels(),
        _ => [],
    };

    /// <summary>The first level not reached; the last once all are.</summary>
    public static PassDataDetailEntity GetCurrentPassDataDetail(this BattlePassType type)
    {
        // The service also records the level as CurrentChallenge, which its own state check reads
        // later.
        if (type == BattlePassType.Normal)
            return BattlePassService.GetCurrentPassDataDetail();

        var levels = type.GetCurrentPassDataDetails();
        // Relies on the levels being listed in playing order; a pass without levels yields a blank
        // one.
        return levels.Find(level => !type.IsReached(level)) ?? levels.LastOrDefault() ?? new();
    }

    public static int GetCurrentPassIndex(this BattlePassType type, PassDataDetailEntity? detail)
    {
        if (type == BattlePassType.Normal)
            return BattlePassService.GetCurrentPassIndex(detail);
        if (!Enum.IsDefined(type))
            return 0;

        var levels = type.GetCurrentPassDataDetails();
        // Null gives the count, one past the last index, so in HasPassCompleted a Wolf or Attack
        // pass without regular levels never counts as completed. With regular levels at 0 to 9 and
        // a repeating one at 10, a current index of 10 exceeds 9 and counts. An unknown level
        // gives -1.
        return detail is null ? levels.Count : levels.FindIndex(level => level.id == detail.id);
    }

    /// <summary>
    /// Clear is tested before Open because the last level remains the current one after all are
    /// reached, and must then show as Clear.
    /// </summary>
    public static BattlePassChallengeState GetPlayerPassDetailState(this BattlePassType type, PassDataDetailEntity detail) => type switch
    {
        BattlePassType.Normal => BattlePassService.GetPlayerPassDetailState(detail),
        _ when type.IsReached(detail) => BattlePassChallengeState.Clear,
        BattlePassType.Wolf or BattlePassType.Attack when type.GetCurrentPassDataDetail().id == detail.id => BattlePassChallengeState.Open,
        _ => BattlePassChallengeState.Close,
    };

    public static bool IsPassDataCompleted(this BattlePassType type) =>
        type == BattlePassType.Normal && BattlePassService.IsPassDataCompleted();

    /// <summary>Whether the player is past the regular levels and among the repeating ones.</summary>
    public static bool HasPassCompleted(this BattlePassType type) => Enum.IsDefined(type)
        && type.GetCurrentPassIndex(type.GetCurrentPassDataDetail())
            > type.GetCurrentPassIndex(type.GetCurrentPassDataDetails().FindLast(level => !level.IsLoop));

    /// <summary>Whether a reward is waiting, for the badge.</summary>
    public static bool IsExistsNew(this BattlePassType type)
    {
        // Reads the term, premium state and rows once, ahead of the loop. GetUniqueId must build
        // the same key as the rows' UniqueId: term 3 and level 12 give "3-12" for Wolf but "12"
        // for Normal. A level without a row offers no reward.
        var (termId, hasPremiumPass, rows) = (type.GetCurrentPassData().id, type.HasPremiumPass(), type.GetPlayerDataDictionary());
        return type.GetCurrentPassDataDetails().Exists(level =>
            BattlePassService.IsEnableToReceiveReward(hasPremiumPass, level, rows.GetValueOrDefault(type.GetUniqueId(termId, level.id))));
    }

    /// <summary>
    /// With no table for the type the progress is null, and the comparison is then false.
    /// </summary>
    internal static bool IsReached(this BattlePassType type, PassDataDetailEntity level) =>
        type.GetPlayerDetailData(level.id)?.Progress >= level.Goal;

    private static List<PassDataDetailEntity> GetAttackLevels()
    {
        var challengeId = BattlePassType.Attack.GetCurrentPassData().ChallengeId;
        var levels = MasterDatas.List<AttackBattlePassDetailEntity>().FindAll(row => row.ChallengeId == challengeId);
        // Numbers the levels from 0 by their place within this challenge, not within the whole
        // table.
        foreach (var (index, level) in levels.Index())
            level.Index = index;
        // Copies into a new list because a List of the derived type cannot be returned as a List
        // of the base type.
        return [.. levels];
    }
}
