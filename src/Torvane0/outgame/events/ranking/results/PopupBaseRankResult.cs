namespace Torvane0.Outgame.Popup;

/// <summary>Announces the final rank of an ended ranking, over the list of what it has earned.</summary>
public abstract class PopupBaseRankResult : BasePopup
{
    private const int PatienceSeconds = 300;
    private const int AnswerSeconds = 3;

    // Whoever was in a lobby as the term ended still plays his match, and its score counts.
    private const int LateScoreSeconds = 15 * 60;

    /// <summary>The ended rankings that were asked for the final place during this visit to the home screen.</summary>
    private static readonly Dictionary<int, Task<bool>> Answers = [];

    protected RankRewardList scrollContent = null!;

    /// <summary>Results that had no answer are asked for again.</summary>
    public static void BeginVisit() => Answers.Clear();

    /// <summary>Whether a ranking's term has ended, and with it every match that began in it.</summary>
    protected static bool IsOver(string endDate) => MWUtil.Time.HasPassed(endDate, -LateScoreSeconds);

    protected static List<(RewardType Type, int[] Values)> Settle(
        PlayerEventEntity row, params IEnumerable<(RewardType Type, int[] Values)> rewards) =>
        RewardService.Pay(
            () =>
            {
                row.HasRewarded = true;
                PlayerDatas.AddIfEnable(row);
            },
            rewards);

    /// <summary>The last unpaid result whose final place is known.</summary>
    protected static async Task<PlayerEventEntity?> FindLastUnrewardedAsync(IEnumerable<int> rankingIds, CancellationToken cancellationToken)
    {
        var unpaid = PlayerDatas.List<PlayerEventEntity>().FindAll(row => !row.HasRewarded && rankingIds.Contains(row.EventId));
        foreach (var row in unpaid.AsEnumerable().Reverse())
        {
            if (await IsFinalAsync(row, cancellationToken))
                return row;
        }

        return null;
    }

    /// <summary>
    /// Whether the row holds the final place, and a popup may tell it. A slow answer holds nothing up: it is found on a later pass.
    /// </summary>
    protected static async Task<bool> IsFinalAsync(PlayerEventEntity row, CancellationToken cancellationToken)
    {
        if (row.GetScore() < 1)
            return true;

        if (!Answers.TryGetValue(row.EventId, out var answer))
        {
            answer = Answers[row.EventId] = EventGameService.SyncRankingAsync(row.EventId);
            answer.Forget();
            await Task.WhenAny(answer, Wait.Seconds(AnswerSeconds, cancellationToken));
            cancellationToken.ThrowIfCancellationRequested();
        }

        return answer.IsCompletedSuccessfully && await answer && OutgameBaseScreen.IsFree;
    }

    protected Task WaitForAnswerAsync(string label) => UniTaskExtension.WaitUntil(() => IsDestroying, label, PatienceSeconds);

    protected Node Result(Label title, params ReadOnlySpan<Node?> standing) => Dialog(
        title: _Title = title,
        body: Column([.. standing, Section("獲得した報酬"), scrollContent = Node.Create(new RankRewardList(320))]).Gap(8),
        buttons: [_NoButton = PrimaryButton(GlobalWord.Close)]);
}
