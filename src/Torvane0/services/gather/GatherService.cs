/*
 * Works out what the player's medal total has earned and keeps the server's ranking score in step
 * with it. The reward methods compare Progress with the reward scores and then with the receipts;
 * they only read these, so paying and marking a reward is up to the caller. CanReceiveRewards
 * joins that result with the event's mission sheet. SyncGatherScore is a separate path, which may
 * first restore skins, then posts the total and fetches the ranking. The counter of the current
 * match is held apart from the total.
 */
namespace Torvane0.Database.Service;

/// <summary>The medal-collecting event: the player's total is at once reward progress, ranking score and gacha currency.</summary>
public static partial class GatherService
{
    /// <summary>
    /// Upper bound for the repeating rewards examined in one call, steps 0 to 999, so the search
    /// ends even if the scores never pass the total.
    /// </summary>
    private const int MaxLoopRewards = 1000;

    /// <summary>The tokens picked up in the current match.</summary>
    public static int TmpGatherTokenCount { get; set; }

    public static void Init() => TmpGatherTokenCount = 0;

    /// <summary>
    /// The score is tested before the receipt, so a reward above the total is Locked whatever its
    /// receipt says. A total equal to the score counts as reached, and a ReceivedAt below 1 means
    /// not taken.
    /// </summary>
    public static StateRewardThumb GetRewardThumbState(
        GatherRewardEntity reward, PlayerGatherEntity playerGatherData, PlayerGatherRewardEntity playerRewardData) =>
        playerGatherData.Progress < reward.score ? StateRewardThumb.Locked
        : playerRewardData.ReceivedAt < 1 ? StateRewardThumb.ReadyToReceive
        : StateRewardThumb.Received;

    /// <summary>The rewards reached and not yet taken: those of the table, then the repeating ones.</summary>
    public static List<GatherRewardData> GetUnreceivedItems(GatherEntity gather)
    {
        var total = gather.PlayerRow().Progress;
        var track = MasterDatas.List<GatherRewardEntity>().FindAll(reward => reward.gather_id == gather.id);
        var reached = track.Where(reward => reward.score <= total).Select(reward => new GatherRewardData(reward));
        // Repeats need a positive step score and at least one table row. The last row in table
        // order is the one they are built from.
        if (gather.loop_reward_score > 0 && track is [.., var last])
        {
            // The sequence is lazy and stops at the first repeat above the total, so only the
            // reached ones and one more are built. This relies on scores that rise with the step.
            var loop = Enumerable.Range(0, MaxLoopRewards).Select(step => new GatherRewardData(step, gather, last));
            reached = reached.Concat(loop.TakeWhile(reward => reward.score <= total));
        }

        var receipts = PlayerDatas.List<PlayerGatherRewardEntity>();
        // Repeats are matched to receipts by id like table rows, so each step needs its own id, or
        // one receipt would hide several rewards.
        return [.. reached.Where(reward => receipts.Get(gather.id, reward.id).ReceivedAt < 1)];
    }

    public static bool CanReceiveRewards(GatherEntity gather) => GetUnreceivedItems(gather).Count > 0 || HasMissionReward(gather);

    /// <summary>
    /// An event without a challenge parameter looks up id 0. If no sheet is found, the answer is
    /// false.
    /// </summary>
    public static bool HasMissionReward(GatherEntity gather) =>
        MasterDatas.List<ChallengeEntity>().FindById(gather.LimitedValue(GatherLimitedTimeParamType.Challenge) ?? 0) is { } sheet
        && ChallengeService.GetCanReceives(sheet, ChallengeService.PlayerDic).Count > 0;

    public static List<(RewardType Type, int[] Params)> GetRankingRewards(GatherEntity gather, int rank) =>
        GetRankingRewards(gather.ranking_reward_group_id, rank);

    public static List<(RewardType Type, int[] Params)> GetRankingRewards(int rankRewardGroupId, int rank)
    {
        // Both ends of a tier are included: top_rank 4 and bottom_rank 10 cover ranks 4 to 10. A
        // rank outside all tiers gives an empty list.
        var tier = MasterDatas.List<GatherRankingRewardEntity>()
            .Find(row => row.group_id == rankRewardGroupId && row.top_rank <= rank && rank <= row.bottom_rank);
        var details = tier?.detail_ids.IntArray().Select(id => MasterDatas.List<GatherRankingRewardDetailEntity>().Get(id)) ?? [];
        return [.. details.Select(detail => ((RewardType)detail.item_type, detail.item_params.IntArray()))];
    }

    /// <summary>Brings the server's score up to the token total. After a failure the next home visit tries again.</summary>
    public static async Task SyncGatherScore(CancellationToken ct = default)
    {
        // The medals of a match that has outlasted the event still count.
        var last = GatherEntityExtension.Current ?? MasterDatas.List<GatherEntity>().FindLast(ended => ended.HasPastEndDate());
        // This pattern also rejects null, so it covers both no event at all and an event without a
        // ranking.
        if (last is not { ranking_id: > 0 } gather)
            return;

        // Stands before the score checks, so skins are restored even when there is no new score to
        // post.
        if (MasterDatas.GetBoolParam("can_apply_gather_gacha_main_skin_by_reset_count", ApplicationExtension.IsEditor))
            RestoreMainSkin(gather);

        var total = gather.PlayerRow().Progress;
        var posted = PlayerDatas.List<PlayerEventEntity>().Get(gather.ranking_id).GetScore();
        if (total < 1 || EventGameService.IsSameScore(total, posted))
            return;

        // The ranking is fetched only after an accepted post, since before that it could not
        // contain the new total.
        if ((await EventGameService.PostScoreAsync(gather.ranking_id, total, -1, isIngame: false, ct)).IsSuccess())
            await EventGameService.FetchRankingAsync(gather.ranking_id, "", ct);
    }
}
