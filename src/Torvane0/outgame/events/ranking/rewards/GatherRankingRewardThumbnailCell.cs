/*
 * Shows a reward as a thumbnail beside its sentence, both replaced by each Refresh.
 */
namespace Torvane0.Outgame.Gather;

/// <summary>One of a band's rewards.</summary>
public sealed class GatherRankingRewardThumbnailCell : ListCell
{
    private RewardThumbnail _rewardThumb = null!;
    private Label _textTitle = null!;

    public void Refresh(GatherRankingRewardData data)
    {
        // The thumbnail takes the first parameter, or 0 if there is none, while the sentence below
        // is given the whole array.
        _rewardThumb.Init(data.RewardType, data.RewardParams.FirstOrDefault());
        _rewardThumb.SetAmount(0);
        _textTitle.Text = RewardSentenceUtil.GetRewardSentence(data.RewardType, data.RewardParams, ": ");
    }

    protected override Node Layout() => ListRow(
        _rewardThumb = Node.Create<RewardThumbnail>().Sized(80),
        _textTitle = Line().Aligned(Anchor.Left).Growing()).Padded(Theme.Gap, 6);
}
