namespace Torvane0.Outgame.Popup;

/// <summary>Announces the final rank of an ended ranking, over the list of what it has earned.</summary>
public abstract class PopupBaseRankResult : BasePopup
{
    private const int PatienceSeconds = 300;

    protected RankRewardList scrollContent = null!;

    protected static List<(RewardType Type, int[] Values)> Settle(
        PlayerEventEntity row, params IEnumerable<(RewardType Type, int[] Values)> rewards) =>
        RewardService.Pay(
            () =>
            {
                row.HasRewarded = true;
                PlayerDatas.AddIfEnable(row);
            },
            rewards);

    protected static PlayerEventEntity? LastUnrewarded(IEnumerable<int> rankingIds) =>
        PlayerDatas.List<PlayerEventEntity>().FindLast(row => !row.HasRewarded && rankingIds.Contains(row.EventId));

    protected Task WaitForAnswerAsync(string label) => UniTaskExtension.WaitUntil(() => IsDestroying, label, PatienceSeconds);

    protected Node Result(Label title, params ReadOnlySpan<Node?> standing) => Dialog(
        title: _Title = title,
        body: Column([.. standing, Section("獲得した報酬"), scrollContent = Node.Create(new RankRewardList(320))]).Gap(8),
        buttons: [_NoButton = PrimaryButton(GlobalWord.Close)]);
}
