/*
 * Applies rewards tied to an event, a race, a gathering, a run or a scratch term, by finding the
 * current one and changing the player's row for it. ApplyEventReward returns whether it knows the
 * type, not whether anything was granted, so that ApplyRewardWithParams stops trying other groups.
 * Scratch tickets come in separately through GrantScratchTickets. The caller saves.
 */
namespace Torvane0.Database;

// Rewards that belong to an event or a mini-game. Those that need a running term are dropped without one.
partial class PlayerDatas
{
    private static bool ApplyEventReward(RewardType type, object value)
    {
        switch (type)
        {
            case RewardType.BlueFlag:
                GrantBlueFlags(value.ToInt());
                break;
            case RewardType.ResetRankingRewardGetFlag:
                // The value is an event id. With the flag cleared, ApplyRestoreEvent passes over
                // this event until it is set again.
                GetOrAdd<PlayerEventEntity>(value.ToInt()).HasRewarded = false;
                break;
            case RewardType.RaceGPTicket:
                ObjectToNumberUtil.AddInt(ref GetOrAdd<PlayerRaceEntity>(RaceGPService.SpecialEventId()).Ticket, value);
                break;
            case RewardType.GatherToken:
                GrantGatherTokens(value.ToInt());
                break;
            case RewardType.LotteryTicket:
                // One dispatch publishes one ticket, so a value of 3 sends three, and zero or less
                // sends none.
                for (var left = value.ToInt(); left > 0; left--)
                    GlobalEventDispatcher.Invoke(DispatchEventType.PublishLotteryTicket);
                break;
            case RewardType.RunTicket or RewardType.RunCoin
                or RewardType.RunExTicketPremium or RewardType.RunExTicketGold or RewardType.RunExTicketSilver:
                GrantRunReward(type, value.ToInt());
                break;
            default:
                return false;
        }

        return true;
    }

    private static void GrantBlueFlags(int count)
    {
        var row = GetOrAdd<PlayerEventEntity>(EventGameService.GetEventConsideredCollectEndDate().id);
        row.BlueFlagCount += count;
        row.FlagProgress += count;
    }

    private static void GrantGatherTokens(int count)
    {
        if (GatherEntityExtension.Current is not { } gather)
            return;

        var row = GetOrAdd<PlayerGatherEntity>(gather.id);
        row.Progress += count;
        // Only a gain is logged; a zero or negative count still goes into Progress above.
        if (count > 0)
            AnalyticsService.LogEvent(row.GetAnaLogTokenEvent(gather.id), "1");
    }

    private static void GrantRunReward(RewardType type, int value)
    {
        if (MasterDatas.FirstUnlocked<RunEntity>() is not { } run)
            return;

        // For run rewards the clock is released from its hold, so this is the run open now, even
        // if the match that won them began in an earlier one.
        var row = GetOrAdd<PlayerRunEntity>(run.id);
        if (type == RewardType.RunTicket)
            row.Ticket += value;
        else if (type == RewardType.RunCoin)
            row.Coin += value;
        else
            StartRunExPass(row, type.ToRunExTicketType(), value);
    }

    private static void StartRunExPass(PlayerRunEntity row, RunExTicketType kind, int seconds)
    {
        // The three kinds share one expiry, so they lengthen each other: 3600 seconds granted at
        // 1000 with an expiry of 2000 end at 5600. Gold and Silver also note when they were
        // granted; Premium moves only the expiry.
        row.ExPassExpireAt = Math.Max(row.ExPassExpireAt, RunningNow) + seconds;
        if (kind == RunExTicketType.Gold)
            row.ExPassGoldPurchasedAt = RunningNow;
        else if (kind == RunExTicketType.Silver)
            row.ExPassSilverPurchasedAt = RunningNow;
    }

    /// <summary>
    /// Kept out of ApplyEventReward because its result goes back to the caller of ApplyReward: true
    /// when a term took the tickets, false when none is open and they are dropped.
    /// </summary>
    private static bool GrantScratchTickets(object count)
    {
        if (MasterDatas.FirstUnlocked<ScratchTermEntity>() is not { } term)
            return false;

        ObjectToNumberUtil.AddInt(ref GetOrAdd<PlayerScratchEntity>(term.id).TicketCount, count);
        return true;
    }
}
