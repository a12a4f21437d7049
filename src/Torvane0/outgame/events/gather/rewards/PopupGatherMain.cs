/*
 * Shows the event's rewards with the player's total and the distance to the next and the featured
 * reward. Refresh draws everything from master and player data, and Rows decides which rewards get
 * a row. Receiving a reward in a row calls back into RefreshIfOpen, which rebuilds the whole list.
 * The track is used in master data order and is not sorted here, so that order must be by rising
 * score.
 */
namespace Torvane0.Outgame.Gather;

/// <summary>A medal event's track of rewards, and how far the player has come along it.</summary>
public sealed partial class PopupGatherMain : BasePopup, IPopupGather
{
    /// <summary>
    /// Limits the search for an unreceived repeat; once steps 0 to 999 are all received, no
    /// repeating row is added.
    /// </summary>
    private const int MaxLoopRewards = 1000;
    private const int RemainingSize = 16;
    private const RewardThumbMode GoalMode = RewardThumbMode.ShowDetailWithoutBalloonAndLocked;

    /// <summary>The fixed rewards, and the first repeating one that has not been received.</summary>
    public static List<GatherRewardData> Rows(GatherEntity gather)
    {
        var track = Track(gather);
        var rows = track.ConvertAll(reward => new GatherRewardData(reward));
        if (gather.loop_reward_score > 0 && track is [.., var last])
        {
            // The query is lazy, so it stops at the first step without a receipt: with steps 0 and
            // 1 received, just step 2 is added. Each step is built from the last fixed reward,
            // which is why an empty track gets no repeats.
            rows.AddRange(Enumerable.Range(0, MaxLoopRewards)
                .Select(step => new GatherRewardData(step, gather, last))
                .Where(reward => Receipt(reward).ReceivedAt < 1)
                .Take(1));
        }

        return rows;
    }

    public void Refresh()
    {
        // Cleared before the event check, so a refresh after the event has ended leaves an empty
        // list and not old rows.
        _scrollContent.DestroyChildren();
        if (GatherEntityExtension.Current is not { } gather)
            return;

        var (track, row) = (Track(gather), gather.PlayerRow());
        var last = track.LastOrDefault();
        // The comparison is strict, so a score just reached is no longer next. With rewards at
        // 100, 300 and 500 and a progress of 300, next is 500 with 200 to go; at 700 it falls back
        // to the last one with 0 to go.
        var next = track.Find(reward => reward.score > row.Progress) ?? last;
        // Looks for the nearest pick-up reward still ahead, which may lie beyond the next one.
        var featured = track.Find(reward => reward.IsPickUp() && reward.score > row.Progress) ?? last;
        _Title.Text = gather.title;
        _textTerm.Text = MWUtil.Time.ConvertDateToString(gather.StartDate, gather.EndDate, TimeFormatType.Full);
        _textTotalItemCount.Text = $"{row.Progress} {GatherKit.Unit}";
        _textItemCountForNext.Text = "次回報酬獲得まで\n" + Remaining(next, row);
        _textItemCountForMain.Text = "次の目玉報酬".Yellow() + "まで\n" + Remaining(featured, row);
        ShowGoal(rewardThumbnailForNext, next, row, isRainbow: next == last);
        ShowGoal(rewardThumbnailForMain, featured, row, isRainbow: true);
        foreach (var reward in Rows(gather))
            PrefabsType.GatherMainRewardContent.InstantiateThis<GatherMainRewardContent>(_scrollContent)?.Init(reward, RefreshIfOpen);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        MasterDatas.OnMasterInited(this, Refresh);
        _buttonHelp.OnClick.RefreshListenerWithSE(GatherKit.ShowHelp);
    }

    private static List<GatherRewardEntity> Track(GatherEntity gather) =>
        MasterDatas.List<GatherRewardEntity>().FindAll(reward => reward.gather_id == gather.id);

    private static PlayerGatherRewardEntity Receipt(GatherRewardEntity reward) =>
        PlayerDatas.List<PlayerGatherRewardEntity>().Get(reward.gather_id, reward.id);

    /// <summary>
    /// A missing reward counts as score 0, and the result never drops below 0 when progress has
    /// passed the score.
    /// </summary>
    private static string Remaining(GatherRewardEntity? reward, PlayerGatherEntity row) =>
        $"残り {Math.Max((reward?.score ?? 0) - row.Progress, 0)} ".Red().Size(RemainingSize) + GatherKit.Unit.Red();

    private static void ShowGoal(RewardThumbnail thumbnail, GatherRewardEntity? reward, PlayerGatherEntity row, bool isRainbow)
    {
        // An empty track gives no goal, and the thumbnail is left as it was.
        if (reward is null)
            return;

        thumbnail.InitWithMode((RewardType)reward.item_type, reward.item_params.IntArray()[0], GoalMode);
        thumbnail.SetBgRainbow(isRainbow);
        thumbnail.RefreshState(GatherService.GetRewardThumbState(reward, row, Receipt(reward)), GoalMode);
    }

    /// <summary>
    /// A receipt can be reported after the popup has closed, and the refresh is then skipped.
    /// </summary>
    private void RefreshIfOpen() => this.IfAlive()?.Refresh();
}
