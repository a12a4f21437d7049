/*
 * Settles what the player has earned but not yet collected when arriving at the home screen:
 * rewards of past races, an owed turn of the wheel, an ended gather event and win streaks. The
 * race and streak methods take onCloseCb and hand it to the last popup they open, so a chain of
 * steps goes on once that closes. The gather method is awaited instead and waits out its own
 * popups. In each, what counts as owed is read from the services and player rows, so a reward
 * marked as received is not offered again.
 */
namespace Torvane0.Outgame;

// All but the wheel's turn is granted before its popup shows, so leaving during one loses nothing and repeats nothing.
partial class HomeScreen
{
    private static void ShowReceivingRewardsOnPastRacePopIfNeeded(Action onCloseCb) =>
        ShowReceivingRewardsOnPastBaseRacePopIfNeeded(SpecialEventType.Race, onCloseCb);

    private static void ShowReceivingRewardsOnPastGPRacePopIfNeeded(Action onCloseCb) =>
        ShowReceivingRewardsOnPastBaseRacePopIfNeeded(SpecialEventType.RaceGP, onCloseCb);

    private static void ShowReceivingRewardsOnPastBaseRacePopIfNeeded(SpecialEventType type, Action onCloseCb)
    {
        var rewards = RaceService.GetReceivableRewardsOnPastRaces(type);
        // The callback has to run even with nothing to pay, or the steps chained behind it would
        // never start.
        if (rewards.Count == 0)
        {
            onCloseCb();
            return;
        }

        // Pay takes the marking of the rows together with the rewards, so that neither goes
        // without the other; what it returns is what the list popup shows.
        var got = RewardService.Pay(
            () => rewards.ForEach(reward => RaceService.GetPlayerReward(reward.race_id, reward.id).IsReceived = true),
            rewards.Select(reward => ((RewardType)reward.reward_type, reward.value)));
        // The list opens from the text popup's callback and receives onCloseCb itself, so the next
        // step comes after both.
        PopupInfoNewsDetail.ShowText(MasterDatas.GetWord("race_after_reward_title"), MasterDatas.GetWord("race_after_reward_desc"), () =>
            PopupCompensation.Show(
                MasterDatas.GetWord("race_after_reward_list_title")!,
                got,
                onCloseCb));
    }

    /// <summary>A game that ended on the reward wheel still owes its turn. The next step waits until the popups have closed.</summary>
    private static void ShowOwedSpinIfNeeded(Action onCloseCb)
    {
        if (SpinService.IsTurnOwed)
            BasePopup.Open<PopupTimeSpin>();
        onCloseCb();
    }

    private static async Task ShowPastGatherTokenRewardsPopup(CancellationToken cancellationToken)
    {
        // Takes the last ended event in row order: with rows 1 and 2 ended and 3 running, it is 2,
        // and row 1 is not looked at.
        if (MasterDatas.List<GatherEntity>().FindLast(gather => gather.HasPastEndDate()) is not { } ended)
            return;
        // An exchange ticket is of use only while an event runs, and one at a time. Until then it waits.
        var running = GatherEntityExtension.Current;
        // With no running event the left side is null, which does not match 0, so tickets drop out
        // here. RewardOf relies on that when it reads running!.id.
        var items = GatherService.GetUnreceivedItems(ended).FindAll(item =>
            (RewardType)item.item_type != RewardType.SkinExchangeTicket || running?.PlayerRow().ExchangeTicketGotAt is 0);
        if (items.Count == 0)
            return;

        // A skin has a popup of its own, and is paid as that opens.
        var byKind = items.ToLookup(item => (RewardType)item.item_type is RewardType.Skin or RewardType.SkinRandom);
        // A lookup gives an empty sequence for a missing key, so a list of skins alone needs no
        // case of its own.
        var got = RewardService.Pay(() => byKind[false].ToList().ForEach(MarkReceived), byKind[false].Select(RewardOf));
        foreach (var skin in byKind[true])
        {
            var (type, values) = RewardOf(skin);
            // Skins go one at a time, each marked through settle. If the wait below is cancelled,
            // the skins not yet reached stay unmarked and are found again at the next arrival.
            await RewardApplyService.ApplyAndShowResultIfEnableWithoutConfirmPopup(type, values, settle: () => MarkReceived(skin));
            await Wait.While(() => IsPopupOpen, cancellationToken);
        }

        // Lists the skins along with the rest, showing just the first value of each reward, so
        // item_params must hold at least one number.
        await PopupMultiReward.ShowAsync(
            "終了したイベントの\n未受取報酬を獲得しました",
            [.. got.Concat(byKind[true].Select(RewardOf)).Select(reward => (reward.Type, reward.Values[0]))],
            cancellationToken);

        void MarkReceived(GatherRewardData item) =>
            PlayerDatas.GetOrAdd<PlayerGatherRewardEntity>(ended.id, item.id).ReceivedAt = Now;

        (RewardType Type, int[] Values) RewardOf(GatherRewardData item) => (RewardType)item.item_type == RewardType.SkinExchangeTicket
            ? (RewardType.SkinExchangeTicket, [running!.id])
            : ((RewardType)item.item_type, item.item_params.IntArray());
    }

    /// <summary>
    /// Queues one step per receivable reward, Survival before Gati and permanent before limited
    /// within each. The list of rewards is fixed here, but a reward is applied only when its step
    /// runs.
    /// </summary>
    private static void AddConsecutiveWinsRewardPopIfNeeded(List<ArrivalStep> steps) => steps.AddRange(
        from mode in new[] { ConsecutiveWinGameMode.Survival, ConsecutiveWinGameMode.Gati }
        from isPermanent in new[] { true, false }
        from step in IngameResultService.GetReceivableConsecutiveWinsRewards(mode, isPermanent)
        select new ArrivalStep(next => ShowConsecutiveWinsRewardPopIfNeeded(step.WinCount, isPermanent, step.Detail, next)));

    private static void ShowConsecutiveWinsRewardPopIfNeeded(
        int winCount, bool isPermanent, ConsecutiveWinsRewardDetailEntity rewardDetail, Action onCloseCb)
    {
        IngameResultService.ApplyConsecutiveWinsReward(rewardDetail, winCount, 1);
        // The flag only picks the word in the title: five wins read 通常5連勝報酬獲得！ or 期間限定5連勝報酬獲得！.
        ShowRewardStep(rewardDetail.RewardType, rewardDetail.RewardValue, $"{(isPermanent ? "通常" : "期間限定")}{winCount}連勝報酬獲得！", onCloseCb);
    }
}
