/*
 * Opens reward dialogs for a pass step and for the results of a draw. UnReceive borrows PopupCoin
 * and puts in its own title and text, while ShowResultInfinite turns the rows into pairs for
 * PopupMultiReward, whose task ends on closing.
 */
namespace Torvane0.Outgame.Popup;

// The standard dialogs that show rewards.
partial class PopupCommon
{
    /// <summary>Previews a step of a pass that has not been reached.</summary>
    public static void UnReceive(PassType passType, PassDataDetailEntity entity)
    {
        // A step may hold several values, but the first alone is previewed; an empty list gives
        // the default value.
        var (type, value) = passType == PassType.Free
            ? (entity.FreeRewardType, entity.FreeRewardValues.FirstOrDefault())
            : (entity.PayRewardType, entity.PayRewardValues.FirstOrDefault());
        if (Open<PopupCoin>() is not { } popup)
            return;

        if (type == RewardType.Skin)
        {
            popup.Title.Text = SkinService.GetSkin(value).Name;
            // The last argument leaves out the sound, as nothing has been received yet.
            popup.InitWithForceDesc(type, value, MasterDatas.GetWord("get_reward_requirement").Replace("{requirement}", "ミッション達成"), true);
            return;
        }

        popup.Title.Text = RewardSentenceUtil.Title(type, value);
        popup.InitWithForceDesc(type, value, RewardSentenceUtil.Description(type, value), true);
        popup.OkText?.Text = GlobalWord.Close;
    }

    public static Task ShowResultInfinite(IEnumerable<PlayerInfiniteGachaDetailEntity> playerDatas, CancellationToken cancellationToken) =>
        PopupMultiReward.ShowAsync(
            "引き放題ガチャ", [.. playerDatas.Select(row => ((RewardType)row.RewardTypeInt, row.RewardValueInt))], cancellationToken);
}
