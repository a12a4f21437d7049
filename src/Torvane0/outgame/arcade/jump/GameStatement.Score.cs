/*
 * Turns the character's height into the score and, on death, closes the run. RefreshJumpPlayer
 * receives the character's data and calls GameOver once; that has Record pay and save the rewards,
 * publishes the final state, and leaves ShowRewardsAsync to present what was already paid. The
 * last step moves the state to GameOverDone.
 */
namespace Torvane0.Jump;

partial class GameStatement
{
    private const int DebugScoreRate = 1000;
    private const int LoggedScoreStep = 500;
    private const double SecondsBeforeRewards = 3;
    /// <summary>
    /// Added to the height of the top floor: with that floor at 200, a score of 203 or more counts
    /// as the summit.
    /// </summary>
    private const int BounceHeight = 3;

    /// <summary>
    /// The height is cut to a whole number before the debug rate multiplies it, so 12.9 gives 12 or
    /// 12000. After death the data may still change; IsOver, which GameOver sets through the state,
    /// keeps the run from being recorded twice.
    /// </summary>
    public void RefreshJumpPlayer(JumpPlayerData player)
    {
        if (!player.IsDead)
            Data.Value = Data.Value with { ThisGameScore = (int)player.MaxReachY * (DebugService.Jump.CanScoreUp ? DebugScoreRate : 1) };
        else if (!Data.Value.IsOver)
            GameOver(Data.Value.ThisGameScore);
    }

    /// <summary>The rewards of the event's groups, by which they are listed and paid.</summary>
    private static List<JumpRewardEntity> RewardsOf(JumpEntity jump)
    {
        var groups = jump.reward_group_ids.IntArray();
        return MasterDatas.List<JumpRewardEntity>().FindAll(reward => groups.Contains(reward.reward_group_id));
    }

    /// <summary>
    /// Pays the rules whose threshold lies above from and up to to: going from 100 to 250 pays 250
    /// but not 100. A run that does not beat the old best therefore pays nothing for it.
    /// </summary>
    private static List<(RewardType Type, int Value)> Grant(JumpEntity jump, JumpRewardRuleType rule, int from, int to)
    {
        var rewards = RewardsOf(jump).FindAll(reward => reward.rule_type_int == (int)rule && from < reward.score && reward.score <= to);
        Debug.Log(rule == JumpRewardRuleType.Best ? $"ハイスコア({from}→{to})報酬: {rewards.Count}" : $"累計({from}→{to})報酬: {rewards.Count}");
        return rewards.ConvertAll(reward =>
        {
            // Hatch can return another type and values than the table row, so its result is what
            // gets applied and listed. The list carries just the first value, or 0 when there is
            // none.
            var (type, values) = RewardService.Hatch(((RewardType)reward.reward_type_int, reward.reward_params.IntArray()));
            PlayerDatas.ApplyReward((int)type, values);
            return (type, values.FirstOrDefault());
        });
    }

    /// <summary>
    /// Record runs before the state is published, so the total read back below includes this run.
    /// BestScore in the state stays the old one, which a score must exceed, not equal, to be a new
    /// record. Without an event nothing is recorded or paid.
    /// </summary>
    private void GameOver(int score)
    {
        var isNewRecord = Data.Value.BestScore < score;
        var (bestRewards, totalRewards) = Event is { } jump ? Record(jump, score) : ([], []);
        GAM.I?.PlaySeAsync("se_gameover", false, Lifetime).Forget();
        Data.Value = Data.Value with
        {
            TotalScore = Event is { } open ? JumpService.RecordOf(open).TotalScore : Data.Value.TotalScore,
            IsNewRecord = isNewRecord,
            GameStatementType = GameStatementType.GameOverPreApplyRewards,
            ReviveRemainCount = IsAtSummit(score) ? -1 : Data.Value.ReviveRemainCount,
        };
        ShowRewardsAsync(bestRewards, totalRewards).Forget();
    }

    /// <summary>A bounce from the last floor leads no higher, so a revive would earn nothing.</summary>
    private static bool IsAtSummit(int score) =>
        Scene.Find<JumpBlockManager>()?.GetComponentsInChildren<JumpFloor>() is { Count: > 0 } floors
        && score >= floors.Max(floor => floor.Node.Position.Y) + BounceHeight;

    // The rewards are saved with the scores that earned them: a threshold is crossed only once, so they could never be earned again.
    private static (List<(RewardType Type, int Value)> Best, List<(RewardType Type, int Value)> Total) Record(JumpEntity jump, int score)
    {
        var record = PlayerDatas.GetOrAdd<PlayerJumpEntity>(jump.id);
        // A revived run starts from a score that was already added when it first ended, so that
        // part is taken off. With a total of 500, a revive at 40 and a final score of 100, the
        // total becomes 560.
        var total = record.TotalScore + score - (int)JumpService.ReviveHeight;
        // Both grants need the old scores as their lower bound, so they must run before the record
        // is raised on the next line.
        var rewards =
            (Grant(jump, JumpRewardRuleType.Best, record.BestScore, score), Grant(jump, JumpRewardRuleType.Total, record.TotalScore, total));
        (record.BestScore, record.TotalScore) = (Math.Max(record.BestScore, score), total);
        record.LastChallengedAt = (long)MWUtil.Time.GetNow();
        PlayerDatas.SaveAllDataAsync().Forget();
        // Integer division rounds the best score down to a step of 500: 1740 is logged as 1500.
        AnaLogType.Jump_High_Score.LogEventOnce(record.BestScore / LoggedScoreStep * LoggedScoreStep);
        return rewards;
    }

    /// <summary>
    /// Waits, then shows the two popups one after the other. An empty list is passed over, so
    /// GameOverDone is reached even when nothing was earned.
    /// </summary>
    private async Task ShowRewardsAsync(List<(RewardType Type, int Value)> best, List<(RewardType Type, int Value)> total)
    {
        await Wait.Seconds(SecondsBeforeRewards, Lifetime);
        await ShowAsync("ハイスコア報酬", best);
        await ShowAsync("累計スコア報酬", total);
        Enter(GameStatementType.GameOverDone);

        Task ShowAsync(string title, List<(RewardType Type, int Value)> rewards) =>
            rewards.Count == 0 ? Task.CompletedTask : PopupMultiReward.ShowAsync(title, rewards, Lifetime);
    }
}
