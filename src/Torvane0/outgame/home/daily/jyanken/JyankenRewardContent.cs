namespace Torvane0.Outgame;

/// <summary>One streak's reward. It is paid by the round that reaches it, so a tap only shows its details.</summary>
public sealed class JyankenRewardContent : Gather.BaseRewardContent
{
    public void Init(JyankenRewardEntity reward)
    {
        var (type, values) = ((RewardType)reward.item_type, reward.item_params.IntArray());
        _textScore.Text = $"{reward.score}連勝";
        _textReward.Text = RewardSentenceUtil.GetRewardSentence(type, values, ": ");
        _thumbnail.Init(type, values.FirstOrDefault(), isForceImageRefresh: true);
        RefreshState(JyankenService.GetRewardThumbState(reward, PlayerDatas.List<PlayerJyankenEntity>().Get(reward.jyanken_id)));
    }
}
