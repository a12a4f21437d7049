/*
 * Shows one row of the win-streak reward table: the wins needed, the reward and whether it has
 * been received. The list popup creates a cell per step and calls Init once the layout has built
 * its labels.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>One step of a win-streak table.</summary>
[Prefab(PrefabsType.ConsecutiveWinsRewardCell)]
public sealed class ConsecutiveWinsRewardCell : Component
{
    private RewardThumbnail _thumb = null!;
    private Label _winsCountText = null!;
    private Label _rewardText = null!;
    private Label _limitDateTimeText = null!;
    private Node _receivedBG = null!;

    public void Init(int winCount, bool isReceived, string termText, RewardType rewardType, int rewardValue, bool isPermanent)
    {
        _receivedBG.Active = isReceived;
        _winsCountText.Text = $"{winCount}連勝:";
        _rewardText.Text = RewardSentenceUtil.GetRewardSentence(rewardType, rewardValue, ": ");
        // A permanent reward has no deadline, so its label is hidden. The text is still assigned,
        // which lets the caller pass the same term text for both tables.
        _limitDateTimeText.SetActive(!isPermanent);
        _limitDateTimeText.Text = termText;
        _thumb.InitWithMode(rewardType, rewardValue, RewardThumbMode.ShowDetail);
        // The received state is shown twice, by the chip and by the thumbnail, and both must
        // follow the same flag.
        _thumb.RefreshState(isReceived ? StateRewardThumb.Received : default);
    }

    protected override Node Layout() => ListRow(
        _thumb = Node.Create<RewardThumbnail>().Sized(88),
        Column(_winsCountText = GoldText(size: Theme.TextLarge), _rewardText = Line(), _limitDateTimeText = Caption())
            .Gap(0).Aligned(Anchor.Left).Growing(),
        _receivedBG = Chip("受取済", Theme.Teal).At(Anchor.TopRight, -12, -12));
}
