/*
 * Offers a home screen reward for watching a video, with a cool-down between two of them. Refresh
 * works out the remaining wait from LastMovieAdWatchedTime, picks the reward and draws both. A tap
 * runs ShowVideo, and a success leads to Grant, which pays the reward that Refresh stored and
 * starts the next cool-down.
 */
namespace Torvane0.UI;

/// <summary>The home screen's tile that pays for a video, at most once per cool-down.</summary>
public sealed class VideoAdButton : BaseRefresher
{
    private const float Side = 88;

    private RewardThumbnail _rewardThumbnail = null!;
    private Label _text = null!;
    private Node _animator = null!;
    private Button _button = null!;
    /// <summary>
    /// Written by Refresh and read by Grant, so the payout follows the offer drawn last.
    /// </summary>
    private HomeRewardEntity _homeReward = new();

    public override void Refresh()
    {
        // The interval and the reward list are master data, so until they are loaded the tile
        // stays as it is.
        if (!MasterDatas.IsInited)
            return;
        var player = PlayerDatas.PlayerEntity;
        // This clears the time on the player's own entity, so the cool-down below counts from
        // zero.
        if (DebugService.Ad.IsInfiniteHomeVideo)
            player.LastMovieAdWatchedTime = 0;
        var remaining = MWUtil.Time.GetRemainTime(MasterDatas.GetParam("interval_home_ad_movie", 300), player.LastMovieAdWatchedTime);
        // Only a negative remainder opens the button; at exactly zero the tile still waits.
        _animator.Active = _button.Interactable = remaining < 0;
        _homeReward = CurrentReward();
        _rewardThumbnail.InitWithMode(_homeReward.RewardType, _homeReward.RewardValueSuccess, RewardThumbMode.OthersWithoutCount);
        _text.Text = remaining < 0
            ? $"動画で{RewardSentenceUtil.Title(_homeReward.RewardType)}x{_homeReward.RewardValueFailed}GET!!"
            : $"あと{remaining.ToRemainTimeStringMinSecOnly()}";
    }

    public void ShowVideo() => AnaLogType.EVW_Home_Video.ShowRewardVideoAd(Grant, AdService.ShowVideoErrorAlert);

    protected override Node Layout() => _button = Tappable(Box(
        Side, Side,
        _rewardThumbnail = Node.Create<RewardThumbnail>().Untappable().Filling(),
        _animator = Box(0, 0, Icon("Video", 40).At(Anchor.Center)).At(Anchor.TopRight, -8, -8).With(new Animator(Motion.Pulse)),
        _text = Outlined(size: Theme.TextSmall).Sized(Side + 16, 52).Aligned(Anchor.Top).At(Anchor.Bottom, 0, -36)));

    protected override void OnCreate()
    {
        _text.Wraps = true;
        _button.OnClick.RefreshListenerWithSE(ShowVideo);
    }

    /// <summary>
    /// The first unlocked row wins, so the order of the list is its priority. When none is
    /// unlocked, a coin reward is built from parameters.
    /// </summary>
    private static HomeRewardEntity CurrentReward() => MasterDatas.List<HomeRewardEntity>().Find(MasterDatas.IsUnlock) ?? new(
        RewardType.Coin, (int)MasterDatas.GetParam("movie_reward_miss_2", 50), (int)MasterDatas.GetParam("movie_reward_center_2", 100));

    private void Grant()
    {
        var type = _homeReward.RewardType;
        // The bonus rate applies only to types without a parameter: an amount of 100 at a rate of
        // 3 pays 300, while a type with a parameter pays the plain 100.
        var amount = _homeReward.RewardValueFailed * (type.HasParam() ? 1 : MasterDatas.GetCurMovieAdCoinBonusRate(MovieAdPlace.Home));
        // The cool-down is booked in the settle step of a grant and not at the tap, so a video
        // that fails does not use it up.
        RewardApplyService.ApplyAndShowResultIfEnableWithBonus(type, [amount], 1, settle: () =>
        {
            if (!DebugService.Ad.IsInfiniteHomeVideo)
                PlayerDatas.PlayerEntity.LastMovieAdWatchedTime = (long)MWUtil.Time.GetRunningNow();
            PlayerDatas.AddChallengeProgress(TaskChallenge.HomeVideo, 1);
        }).Forget();
    }
}
