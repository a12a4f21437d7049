namespace Torvane0.UI;

/// <summary>A row of an event's score rewards: the score needed, the reward, and a mark for whether the score is reached.</summary>
public abstract class BaseRewardContent : ListCell
{
    protected Label _textScore = null!;
    protected Label _textReward = null!;
    protected RewardThumbnail _thumbnail = null!;

    private Image _bgClear = null!;
    private Image _bgNotClear = null!;

    protected override Node Layout() => ListRow(
        Layers(_bgClear = Block(Theme.Amber).Sized(8, 72), _bgNotClear = Block(Theme.Ink).Sized(8, 72)),
        Column(_textScore = GoldText(size: Theme.TextLarge), _textReward = Line()).Gap(4).Aligned(Anchor.Left).Growing(),
        _thumbnail = Node.Create<RewardThumbnail>().Sized(96));

    protected void ShowState(StateRewardThumb state)
    {
        _thumbnail.RefreshState(state);
        _bgClear.SetActive(state != StateRewardThumb.Locked);
        _bgNotClear.SetActive(state == StateRewardThumb.Locked);
    }
}
