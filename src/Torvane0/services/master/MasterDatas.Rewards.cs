/*
 * Draws and looks up rewards, and leaves paying them and marking them received to the caller. Boss
 * rewards pass through three steps: GenerateBossReward draws one, GenerateBossRewardList gathers a
 * set, and GetBossReward picks one of that set. Name and app rewards are checked against the
 * player's receipts. The video multiplier comes from switches and a pet skill roll, so asking
 * twice may give two answers.
 */
namespace Torvane0.Database;

partial class MasterDatas
{
    private const int RareBossSkinRarity = 3;
    private const int BoostedVideoRate = 3;

    /// <summary>
    /// The three places match those of GetContinuousRewardCounts, so both arrays must keep the same
    /// order and length.
    /// </summary>
    public static int[] GetContinuousRewardSkinIds() =>
    [
        (int)GetParam("continuous_reward_skin_id", 30),
        (int)GetParam("continuous_1st_reward_skin_id_1", 30),
        (int)GetParam("continuous_1st_reward_skin_id_2", 30),
    ];

    public static int[] GetContinuousRewardCounts() =>
    [
        (int)GetParam("continuous_reward_count", 10),
        (int)GetParam("continuous_1st_reward_count_1", 10),
        (int)GetParam("continuous_1st_reward_count_2", 10),
    ];

    /// <summary>Draws a boss reward. A rare one falls back to a rare boss skin that no rare row already offers.</summary>
    public static BossRewardEntity GenerateBossReward(bool isRare, SeededRandom? random = null)
    {
        var candidates = List<BossRewardEntity>().FindAll(row => row.IsRare == isRare && IsUnlock(row));
        var drawn = candidates.DrawByLot(row => row.Lot);
        // An ordinary reward ends here, as a blank row if nothing could be drawn. Only a rare one
        // goes on to the skin fallback.
        if (drawn != null || !isRare)
            return drawn ?? new BossRewardEntity();

        // Reaching this line means that no open rare row has a lot above 0. Their skins are still
        // excluded, so a lot of 0 also keeps a skin out of the fallback.
        List<int> offered = [.. candidates.Where(row => row.RewardType == RewardType.Skin).Select(row => row.RewardValue)];
        var skin = GenerateRandomSkinByRarity(RandomSkinRewardType.Boss, RareBossSkinRarity, random, offered);
        return new BossRewardEntity { RewardType = RewardType.Skin, RewardValue = skin.id };
    }

    /// <summary>
    /// Each entry is a separate draw, so the two ordinary rewards can be the same row.
    /// </summary>
    public static List<BossRewardEntity> GenerateBossRewardList(bool isRareOnly) => isRareOnly
        ? [GenerateBossReward(isRare: true)]
        : [GenerateBossReward(isRare: false), GenerateBossReward(isRare: false), GenerateBossReward(isRare: true)];

    /// <summary>
    /// The list has one or three entries and is never empty, which is why the result is taken as
    /// not null. In the longer list one entry of three is rare.
    /// </summary>
    public static BossRewardEntity GetBossReward(bool isRareOnly) => RandomUtil.GetRandom(GenerateBossRewardList(isRareOnly))!;

    /// <summary>The open reward bound to a player name that has not been received; a blank row when there is none.</summary>
    public static NameRewardEntity GetNameReward(string name)
    {
        var skipsOwnedSkins = GetBoolParam("can_check_no_get_skin_on_name_reward", false);
        // Rows that fail a test are passed over, so a later row with the same name can still be
        // found. With the switch on, this includes skins that are not new to the player.
        return List<NameRewardEntity>().Find(row =>
            row.Names.Contains(name)
            && IsUnlock(row)
            && !(skipsOwnedSkins && row.RewardType == RewardType.Skin && !SkinService.IsNewSkin(row.RewardValue))
            && !PlayerDatas.List<PlayerNameRewardEntity>().Exists(mine => mine.NameRewardId == row.id && mine.IsReceived)) ?? new();
    }

    /// <summary>
    /// A row alone is not enough; it must also be marked as received.
    /// </summary>
    public static bool IsAlreadyGotAppFederationReward(int appFederationId) =>
        PlayerDatas.List<PlayerAppFederationRewardEntity>().Exists(row => row.AppFederationRewardId == appFederationId && row.IsReceived);

    /// <summary>Draws the coin multiplier of a rewarded video.</summary>
    public static int GetCurMovieAdCoinBonusRate(MovieAdPlace place) => place switch
    {
        MovieAdPlace.Result => IsVideoBoosted(SkillType.result_video, "movie_result_bonus_x3") ? BoostedVideoRate : 2,
        MovieAdPlace.Home => IsVideoBoosted(SkillType.home_video, "movie_home_bonus_x3") ? BoostedVideoRate : 1,
        _ => 1,
    };

    /// <summary>Plays the pick-up sound of a treasure.</summary>
    public static async Task PlayItemGetSeIfEnableAsync(TreasureType type, CancellationToken cancellationToken = default)
    {
        // Without an audio manager the method ends silently.
        if (type == TreasureType.None || GAM.I is not { } audio)
            return;

        var isWelcome = IngameService.CurrentGameMode.IsRace() || type.ObtainIsUseful();
        // A coin has its own sound, even in a race. In a race all other treasures count as
        // welcome, useful or not.
        var sound = type == TreasureType.Coin ? "se_get_coin" : isWelcome ? "se_get_item" : "se_first";
        await audio.PlaySeAsync(sound, false, cancellationToken);
    }

    /// <summary>
    /// A skill value of 30 beats the rolls 0 to 29, a chance of 30 in 100, and a value of 0 never
    /// wins. The debug switch works only outside production, while the master switch boosts every
    /// video.
    /// </summary>
    private static bool IsVideoBoosted(SkillType petSkill, string switchParam) =>
        (!ApplicationExtension.IsPrd && DebugService.Ad.IsMovieBonusRateX3)
        || PetService.GetCurPetSkillValue(petSkill) > Rng.Range(0, 100)
        || GetBoolParam(switchParam, false);
}
