/*
 * Offers a reward for a video in two ways that share one layout and Fill. ShowAsync serves a
 * player who is short of a currency: it asks, plays the video, sends the reward through the global
 * dispatcher and waits until the player has been told. Create serves a campaign and leaves both
 * answers to the caller's callbacks. In the first way the day's count travels with the reward as a
 * callback, so a refusal or an unfinished video does not raise it.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Offers a reward for a video: as a campaign, or to a player who is short of a currency.</summary>
public sealed class PopupSpecialChance : BasePopup
{
    private const int RemainTextSize = 20;

    public RewardThumbnail RewardThumb { get; private set; } = null!;

    /// <summary>True once the video has been watched and its reward applied. The caller has checked today's limit.</summary>
    public static async Task<bool> ShowAsync(
        NotEnoughTokenVideoEntity data, PlayerNotEnoughTokenVideoEntity playerData, CancellationToken cancellationToken = default)
    {
        var (type, values) = ((RewardType)data.item_type, data.item_params.IntArray());

        // The videos left are those of the day on which the player is asked.
        using (MWUtil.Time.Hold())
        {
            // The video is requested only after a yes. With a limit of 5 and a progress of 2, the
            // popup offers 3 more.
            if (!await AskAsync(type, values, data.limit_count - playerData.Progress, cancellationToken)
                || !await AnaLogType.EVW_LackCost.ShowRewardVideoAdAsync(cancellationToken))
                return false;
        }

        var isTold = false;
        Action onTold = () => isTold = true;
        var count = () =>
        {
            playerData.Progress++;
            playerData.LastShownAt = (long)MWUtil.Time.GetNow();
            PlayerDatas.AddIfEnable(playerData);
        };
        // Only the first value is sent, or 0 if the list is empty. The count is handed over and
        // not run here, so it is up to the handler to carry it out.
        GlobalEventDispatcher.Invoke(
            DispatchEventType.ApplyRewardsAndShowResultIfEnable, (int)type, values.FirstOrDefault(), onTold, null, count);
        // The event's handler has to run onTold; until it does, only cancellation ends this wait.
        await Wait.Until(() => isTold, cancellationToken);
        return true;
    }

    public static PopupSpecialChance? Create(SpecialChanceEntity sc, Action? onOk, Action? onCloseCb)
    {
        var popup = Open<PopupSpecialChance>();
        popup?.Init(sc);
        popup?.OkEvent += onOk;
        popup?.NoEvent += onCloseCb;
        return popup;
    }

    /// <summary>
    /// Fills the placeholders of the campaign text, so "{count}" becomes the number followed
    /// directly by the unit of its reward type.
    /// </summary>
    public void Init(SpecialChanceEntity campaign) => Fill(
        campaign.Title,
        campaign.DescText
            .Replace("{item}", RewardSentenceUtil.GetRewardName(campaign.Reward))
            .Replace("{count}", $"{campaign.RewardValue}{campaign.Reward.Unit()}"),
        campaign.Reward,
        campaign.RewardValue);

    protected override Node Layout() => Dialog(
        title: _Title = Heading(),
        body: Column(Showcase(RewardThumb = Node.Create<RewardThumbnail>().Sized(160)), _Description = Paragraph()),
        buttons: [_NoButton = QuietButton(), _OkButton = FaceButton(Tone.Teal, Icon("Video"), Outlined("動画視聴"))]);

    private static async Task<bool> AskAsync(RewardType type, int[] values, int videosLeft, CancellationToken cancellationToken)
    {
        // A popup that does not open counts as a refusal, so no video is played.
        if (Open<PopupSpecialChance>() is not { } popup)
            return false;
        var isAccepted = false;
        popup.Fill(
            $"{RewardSentenceUtil.Title(type)}が不足しています",
            $"動画視聴で {RewardSentenceUtil.GetRewardSentence(type, values, ": ")} ゲット！",
            type,
            values.FirstOrDefault());
        popup.OkText!.Text = $"動画視聴\n{$"(あと{videosLeft}回)".Size(RemainTextSize)}";
        // Only OK raises the flag; closing the popup in another way leaves the answer at no.
        popup.OkEvent += () => isAccepted = true;
        await popup.WaitForCloseAsync(cancellationToken);
        return isAccepted;
    }

    private void Fill(string title, string description, RewardType type, int value)
    {
        (_Title.Text, _Description.Text) = (title, description);
        RewardThumb.InitWithMode(type, value, RewardThumbMode.OthersWithoutCount);
    }
}
