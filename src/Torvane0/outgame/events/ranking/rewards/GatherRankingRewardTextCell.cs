/*
 * Shows a reward as one sentence made from its type and first parameter, which is taken as 0 when
 * there are no parameters.
 */
namespace Torvane0.Outgame.Gather;

/// <summary>One of a rank's rewards, in words.</summary>
public sealed class GatherRankingRewardTextCell : ListCell
{
    private Label _text = null!;

    public void Refresh(GatherRankingRewardData data) =>
        _text.Text = RewardSentenceUtil.GetRewardSentence(data.RewardType, data.RewardParams.FirstOrDefault(), ": ");

    protected override Node Layout() => Row(_text = Line().Aligned(Anchor.Left).Growing());
}
