/*
 * Builds the win-streak ladder of a reward set from its master rows and the player's counter, and
 * pays single steps of it. GetReceivableConsecutiveWinsRewards finds the open set of a mode and
 * keeps the steps that the streak has reached. The counter's LastReceivedWinCount marks how far
 * the ladder is paid; ApplyConsecutiveWinsReward moves that mark, which also brings up the next
 * repeat.
 */
namespace Torvane0.Database.Service;

/// <summary>A reward on the win-streak ladder and the streak that reaches it.</summary>
public readonly record struct ConsecutiveWinsStep(int WinCount, bool IsReceived, ConsecutiveWinsRewardDetailEntity Detail);

partial class IngameResultService
{
    /// <summary>The fixed steps and, once the last of them is received, the next repeat.</summary>
    public static List<ConsecutiveWinsStep> GetConsecutiveWinsRewards(int id)
    {
        if (id == 0 || GetPlayerConsecutiveWinsRewardEntity(id) is not { LastReceivedWinCount: var received })
            return [];

        var details = MasterDatas.List<ConsecutiveWinsRewardDetailEntity>().FindAll(row => row.ConsecutiveWinsRewardId == id);
        var steps = details.Where(row => !row.IsRepeat)
            .Select(row => new ConsecutiveWinsStep(row.WinCount, received >= row.WinCount, row))
            .ToList();
        // The last fixed step in table order decides. With steps at 3, 5 and 10 and a repeat of 5,
        // a mark of 10 adds a step at 15, and a mark of 15 adds one at 20.
        if (steps is [.., { IsReceived: true }] && details.Find(row => row.IsRepeat) is { } repeat)
            steps.Add(new(received + repeat.WinCount, false, repeat));
        return steps;
    }

    public static List<ConsecutiveWinsStep> GetUnreceivedConsecutiveWinsRewards(int id) =>
        GetConsecutiveWinsRewards(id).FindAll(step => !step.IsReceived);

    /// <summary>
    /// With no open set the id is 0 and the list is empty. At most one repeat is offered at a time,
    /// however long the streak.
    /// </summary>
    public static List<ConsecutiveWinsStep> GetReceivableConsecutiveWinsRewards(ConsecutiveWinGameMode gameMode, bool isPermanent)
    {
        var id = GetCurrentConsecutiveWinsRewardId(gameMode, isPermanent);
        var streak = GetConsecutiveWinCount(id);
        return GetUnreceivedConsecutiveWinsRewards(id).FindAll(step => streak >= step.WinCount);
    }

    /// <summary>
    /// The winCount has to be the step's own: a repeat's row holds only the distance, such as 5 for
    /// the step at 15.
    /// </summary>
    public static void ApplyConsecutiveWinsReward(ConsecutiveWinsRewardDetailEntity? rewardDetail, int winCount, int rate)
    {
        if (rewardDetail is not { ConsecutiveWinsRewardId: not 0 and var id }
            || rate <= 0
            || GetPlayerConsecutiveWinsRewardEntity(id) is not { } counter)
        {
            return;
        }

        RewardService.Pay(
            () => counter.LastReceivedWinCount = winCount, (rewardDetail.RewardType, rate * rewardDetail.RewardValue));
    }

    /// <summary>Draws the multiplier of a step's reward: usually 1, now and then the bonus.</summary>
    public static int GetConsecutiveWinsRewardRate() => MasterDatas.GetParam("consecutive_wins_reward_bonus_rate", 0) < Rng.Range(0, 100)
        ? 1
        : (int)MasterDatas.GetParam("consecutive_wins_reward_bonus", 1);
}
