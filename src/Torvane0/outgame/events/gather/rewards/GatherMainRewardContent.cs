/*
 * Shows one reward of the track and records its receipt. Init fills the row and hooks the
 * thumbnail's tap, and StateOf reads the state back from the player's stored data, so the row
 * keeps no state of its own.
 */
namespace Torvane0.Outgame.Gather;

/// <summary>One reward of the medal event; a tap on its picture receives it.</summary>
[Prefab(PrefabsType.GatherMainRewardContent)]
public sealed class GatherMainRewardContent : BaseRewardContent
{
    private const int LoopNoteSize = 16;

    public void Init(GatherRewardData reward, Action? onReceive)
    {
        // The first number in item_params is the amount, and an empty list gives 0.
        var (type, amount) = ((RewardType)reward.item_type, reward.item_params.IntArray().FirstOrDefault());
        var loopNote = reward.is_loop ? "(以降繰り返し)".Size(LoopNoteSize) : "";
        _textScore.Text = $"{reward.score}{RewardType.GatherToken.Unit()}";
        _textReward.Text = $"{RewardSentenceUtil.GetRewardSentence(type, amount, ": ")} {loopNote}";
        _thumbnail.Init(type, amount);
        _thumbnail.SetBgRainbow(reward.IsLast());
        _thumbnail.OnClick = isReceived =>
        {
            if (!isReceived)
                return;
            // The receipt has to be stored before RefreshState, because StateOf looks it up again.
            PlayerDatas.GetOrAdd<PlayerGatherRewardEntity>(reward.gather_id, reward.id).ReceivedAt = (long)MWUtil.Time.GetNow();
            RefreshState(StateOf(reward));
            // Comes last because the owner may rebuild its list in this callback and destroy this
            // row.
            onReceive?.Invoke();
        };
        RefreshState(StateOf(reward));
    }

    private static StateRewardThumb StateOf(GatherRewardData reward)
    {
        var playerGather = PlayerDatas.List<PlayerGatherEntity>().Get(reward.gather_id);
        var playerReward = PlayerDatas.List<PlayerGatherRewardEntity>().Get(reward.gather_id, reward.id);
        return GatherService.GetRewardThumbState(reward, playerGather, playerReward);
    }
}
