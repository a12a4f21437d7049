/*
 * Explains a premium reward to a player who can't take it yet. Lock picks the explanation by
 * reward type, from the type and value that Init stored, and gives nothing away. Some types get a
 * popup with the texts built here, while others use the thumbnail's own detail view.
 */
namespace Torvane0.Outgame;

partial class BattlePassChallengeReward
{
    /// <summary>
    /// Read anew on each use, because the pass on show can change.
    /// </summary>
    private static string PassNeeded => WithPassName(MasterDatas.GetWord("get_reward_need_battle_pass", ""));

    /// <summary>Previews a premium reward for a player who has no premium pass.</summary>
    public void Lock()
    {
        switch (_rewardType)
        {
            case RewardType.Skin:
                Preview(SkinService.GetSkin(_rewardValue).Name, PassNeeded);
                break;
            case RewardType.BattlePass:
                PopupCommon.Show(WithPassName(MasterDatas.GetWord("not_have_battle_pass", "")), PassNeeded, GlobalWord.Close);
                break;
            case RewardType.Pet or RewardType.AttackSkin:
                _rewardThumbnail.ShowDetailIfCantReceive(_rewardType, _rewardValue);
                break;
            // Other types are described by the general title and description, without the line
            // about needing a pass.
            default:
                Preview(RewardSentenceUtil.Title(_rewardType, _rewardValue), RewardSentenceUtil.Description(_rewardType, _rewardValue));
                break;
        }
    }

    /// <summary>
    /// Swaps the fixed pass name in the text for that of the current pass; a text without that name
    /// comes back unchanged.
    /// </summary>
    private static string WithPassName(string text) => text.Replace("プレミアム青パス", Pass.GetPassName());

    private void Preview(string title, string description)
    {
        // When the popup can't be opened, the preview is dropped.
        if (BasePopup.Open<PopupCoin>() is not { } popup)
            return;
        popup.Title.Text = title;
        popup.InitWithForceDesc(_rewardType, _rewardValue, description, withoutSe: true);
        popup.OkText?.Text = GlobalWord.Close;
    }
}
