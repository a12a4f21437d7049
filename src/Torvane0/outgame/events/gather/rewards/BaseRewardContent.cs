/*
 * Gives reward rows their shared layout and their reached or unreached look. Layout places two
 * backgrounds that fill the row, and RefreshState shows exactly one of them. A subclass fills the
 * texts and calls RefreshState whenever the reward's state changes.
 */
namespace Torvane0.Outgame.Gather;

/// <summary>A row of an event's reward list: the score needed, the reward, and whether it has been reached.</summary>
public abstract class BaseRewardContent : ListCell
{
    protected Label _textScore = null!;
    protected Label _textReward = null!;
    protected RewardThumbnail _thumbnail = null!;
    protected Image _bgClear = null!;
    protected Image _bgNotClear = null!;

    /// <summary>
    /// Anything but Locked counts as reached here, so a received reward keeps the bright
    /// background; the thumbnail shows the finer state.
    /// </summary>
    protected void RefreshState(StateRewardThumb state)
    {
        _thumbnail.RefreshState(state);
        _bgClear.SetActive(state != StateRewardThumb.Locked);
        _bgNotClear.SetActive(state == StateRewardThumb.Locked);
    }

    protected override Node Layout() => Row(
        _bgNotClear = Sliced("UI/Kit/Well").Filling(),
        _bgClear = Sliced("UI/Kit/Row").Filling().Holding(Highlight()),
        _textScore = GoldText(size: Theme.TextLarge).Wide(112),
        _textReward = Line().Aligned(Anchor.Left).Growing(),
        _thumbnail = Node.Create<RewardThumbnail>().Sized(60)).Padded(16, 7);
}
