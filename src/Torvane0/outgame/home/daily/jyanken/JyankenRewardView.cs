namespace Torvane0.Outgame;

/// <summary>The reward at the current streak plus an offset, unless it was already paid earlier today.</summary>
public sealed class JyankenRewardView(int offset) : Component
{
    private Label _text = null!;
    private RewardThumbnail _rewardThumbnail = null!;

    /// <summary>Shows it although it has been paid: the round that paid it has just ended.</summary>
    public bool CanShow { get; set; }

    protected override Node Layout() => ListRow(
        offset == 0 ? Highlight().Node : null,
        offset == 0 ? Chip("GET", Theme.Rose) : Chip("つぎ", Theme.Teal),
        _text = Outlined().Growing(),
        _rewardThumbnail = Node.Create<RewardThumbnail>().Sized(offset == 0 ? 96 : 64));

    protected override void OnStart()
    {
        var jyanken = JyankenService.GetEnable();
        if (jyanken?.RewardAt(jyanken.Record.Progress + offset) is not { } reward || (!CanShow && JyankenService.IsReceived(reward)))
        {
            SetActive(false);
            return;
        }

        _text.Text = $"{reward.score}回目の報酬";
        _rewardThumbnail.Init((RewardType)reward.item_type, reward.item_params.IntArray().FirstOrDefault());
    }
}
