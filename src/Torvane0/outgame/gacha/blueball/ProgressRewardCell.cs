/*
 * Shows the number of flags needed on one line and the reward on the next. Init writes the text,
 * while the mark for a reward already received starts hidden and is switched separately by
 * SetActiveMaskGot.
 */
namespace Torvane0.Outgame;

/// <summary>One reward for a number of blue flags collected.</summary>
public sealed class ProgressRewardCell : Component
{
    private Label _textReward = null!;
    private Node _maskGot = null!;

    public void Init(EventProgressRewardEntity row) => _textReward.Text =
        $"{RewardSentenceUtil.GetRewardName(RewardType.BlueFlag)}{row.Progress}{RewardType.BlueFlag.Unit()}達成\n"
        + RewardSentenceUtil.GetRewardSentence(row.RewardType, row.Param, ": ");

    public void SetActiveMaskGot(bool isActive) => _maskGot.Active = isActive;

    protected override Node Layout() =>
        ListRow(Icon("Icons/Reward/BlueFlag"), _textReward = Line().Growing(), _maskGot = Cover(Icon("Check")).Hidden());
}
