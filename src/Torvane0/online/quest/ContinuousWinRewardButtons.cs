/*
 * Shows the prize of each streak as a thumbnail with a title, filled in once the master data is
 * ready. The callback looks up one reward id per streak and passes it to
 * InitConsecutiveWinsRewardUI, which sets text, picture and tap. Either tap opens the same popup
 * with both ids and names the tab that belongs to it.
 */
using TabType = Torvane0.Outgame.Popup.PopupConsecutiveWinsRewardList.TabType;

namespace Torvane0.Online;

/// <summary>The next prize of the permanent and of the limited streak; a tap on either opens their lists.</summary>
public sealed class ContinuousWinRewardButtons(ConsecutiveWinGameMode mode) : Component
{
    private readonly ConsecutiveWinsRewardComponent ParmanetReward = new("PermanentStreak");
    private readonly ConsecutiveWinsRewardComponent LimitedReward = new("LimitedStreak");

    protected override Node Layout() => Row(ParmanetReward.Wrapper, LimitedReward.Wrapper).Gap(4).Snug();

    protected override void OnCreate() => MasterDatas.OnMasterInited(this, () =>
    {
        var permanentId = IngameResultService.GetCurrentConsecutiveWinsRewardId(mode, isPermanent: true);
        var limitedId = IngameResultService.GetCurrentConsecutiveWinsRewardId(mode, isPermanent: false);
        InitConsecutiveWinsRewardUI(permanentId, "通常", ParmanetReward, () => ShowPopupConsecutiveWinsRewardList(TabType.Permanent));
        InitConsecutiveWinsRewardUI(limitedId, "期間限定", LimitedReward, () => ShowPopupConsecutiveWinsRewardList(TabType.Limited));

        // With a permanent streak alone, StreakLines starts with its line break, which would leave
        // an empty first line here.
        void ShowPopupConsecutiveWinsRewardList(TabType tab) => BasePopup.Open<PopupConsecutiveWinsRewardList>()
            ?.Init(permanentId, limitedId, ContinuousWinCountText.StreakLines(mode).TrimStart('\n'), tab);
    });

    private static void InitConsecutiveWinsRewardUI(int id, string title, ConsecutiveWinsRewardComponent component, Action onClick)
    {
        var unreceived = IngameResultService.GetUnreceivedConsecutiveWinsRewards(id);
        // Id 0 means that there is no such streak now, and hides the whole button.
        component.Wrapper.Active = id != 0;
        // A next prize at 5 wins reads "5連勝報酬"; with none left, the null adds nothing and the
        // number is simply missing.
        component.Title.Text = $"{title}\n{(unreceived is [var next, ..] ? next.WinCount : null)}連勝報酬";
        component.Thumbnail.OnClick = _ => onClick();

        // Once everything is received, the last prize stays on show and is marked as received
        // below.
        var shown = unreceived.Count > 0 ? unreceived[0] : IngameResultService.GetConsecutiveWinsRewards(id).LastOrDefault();
        if (shown.Detail is not { } prize)
            return;
        component.Thumbnail.InitWithMode(prize.RewardType, prize.RewardValue, RewardThumbMode.Others);
        if (unreceived.Count == 0)
            component.Thumbnail.RefreshState(StateRewardThumb.Received);
    }

    private sealed class ConsecutiveWinsRewardComponent(string name)
    {
        public Label Title { get; } = Line(size: Theme.TextSmall).Aligned(Anchor.Left).Wide(104);

        public RewardThumbnail Thumbnail { get; } = Node.Create<RewardThumbnail>().Sized(68).Named(name);

        /// <summary>
        /// Built on first use and then kept, so the node that Layout places is the one whose Active
        /// is set later.
        /// </summary>
        public Node Wrapper => field ??= Row(Thumbnail, Title).Gap(6).Snug();
    }
}
