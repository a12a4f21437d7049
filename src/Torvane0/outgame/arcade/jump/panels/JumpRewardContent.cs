
/*
 * Fills a reward row's score, sentence, thumbnail and state from Data whenever it changes.
 */
namespace Torvane0.Jump;

public readonly record struct JumpRewardContentData(JumpRewardEntity? JumpReward, StateRewardThumb StateRewardThumb);

/// <summary>One score reward, ticked once it has been reached.</summary>
public sealed class JumpRewardContent : BaseRewardContent
{
    public ReactiveProperty<JumpRewardContentData> Data { get; } = new();

    protected override void OnCreate() => Data.Subscribe(Refresh).AddTo(this);

    private void Refresh(JumpRewardContentData data)
    {
        // The initial Data has no reward, so the row stays as it is until one is set.
        if (data.JumpReward is not { } reward)
            return;
        var (type, values) = ((RewardType)reward.reward_type_int, reward.reward_params.IntArray());
        _textScore.Text = $"{reward.score}";
        _textReward.Text = RewardSentenceUtil.GetRewardSentence(type, values, ": ");
        // The thumbnail takes just the first parameter, or the default value if there are none.
        _thumbnail.Init(type, values.FirstOrDefault());
        RefreshState(data.StateRewardThumb);
    }
}
