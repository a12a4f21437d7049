/*
 * Runs a page where watched videos add up to a free draw, beside a ten-draw button for coins.
 * Progress, the next permitted time and the last draw live in the player's
 * PlayerMultiVideoGachaEntity row for the term. Refresh turns that row into the video button's
 * state, and a tap either plays a video or starts the free draw through a hidden GachaDrawButton.
 * Data carries no values and serves only as a signal to refresh, sent about once a second and
 * after each change.
 */
namespace Torvane0.Outgame;

/// <summary>
/// It has no members, so all its values are equal and assigning one would signal no change. Callers
/// use ForceNotify instead.
/// </summary>
public readonly record struct GachaContentCoinFesData;

/// <summary>The coin festival's page: a cheap coin draw, and a free one for every few videos watched.</summary>
[Prefab(PrefabsType.GachaContentCoinFes)]
public sealed class GachaContentCoinFes : GachaContent, IShopVideoButtonDelegate
{
    /// <summary>
    /// Counted in frames, so the time between refreshes varies with the frame rate.
    /// </summary>
    private const int RefreshFrames = 60;
    private const int DebugIntervalSeconds = 2;

    private GachaDrawButton _videoGachaDrawButton = null!;
    private ShopVideoButton _shopVideoButton = null!;

    public ReactiveProperty<GachaContentCoinFesData> Data { get; } = new();

    private static long RunningNow => (long)MWUtil.Time.GetRunningNow();

    private static int IntervalSeconds =>
        DebugService.IsSkinShopIntervalShort ? DebugIntervalSeconds : (int)MasterDatas.GetParam("multi_video_gacha_interval_seconds", 300);

    /// <summary>
    /// Is 0 until the page has a term.
    /// </summary>
    private int TermId => GachaTerm.Value?.id ?? 0;

    public void Refresh(GachaContentCoinFesData data)
    {
        var price = MasterDatas.List<GachaPriceEntity>().Get(_videoGachaDrawButton.GachaPriceId);
        // Must come before the row and the remaining count are read, since it may reset them.
        GachaService.ResetMultiVideoGachaDrawCountIfEnable(price, TermId);
        var (row, remain) = (PlayerDatas.List<PlayerMultiVideoGachaEntity>().Get(TermId), price.GetDrawRemainCount(TermId));
        var cost = (int)MasterDatas.GetParam("multi_video_gacha_need_play_video_count", 3);
        // The start is worked back from the stored end: with an interval of 300 and an end at
        // 1000, it passes 300 and 700. Only a negative remainder counts as over.
        var isIntervalOver = MWUtil.Time.GetRemainTime(IntervalSeconds, row.NextEnableProgressAt - IntervalSeconds) < 0;
        var isEnabled = isIntervalOver && remain > 0;
        // With a cost of 3 and a progress of 1, the text asks for 2 more videos.
        _shopVideoButton.Data.OnNext(new(
            isIntervalOver, row.NextEnableProgressAt, row.Progress, cost, isEnabled, CanShowShadow: remain < 1, remain,
            RemainString: $"あと動画視聴{cost - row.Progress}回で\n" + "無料ガチャ".Size(24),
            ExecuteString: "無料ガチャ".Size(30)));
    }

    /// <summary>
    /// The same button serves both steps: below the cost a tap plays a video, and from the cost on
    /// it draws.
    /// </summary>
    public void ShopVideoButtonTapped(ShopVideoButtonData data)
    {
        if (data.Progress < data.Cost)
            WatchVideoAsync(data.Cost).Forget();
        else
            DrawFreeAsync().Forget();
    }

    protected override Node Layout() => Page(
        Row(
            _shopVideoButton = Node.Create<ShopVideoButton>().Wide(284),
            Node.Create(new GachaDrawButton(GachaPriceIdType.Coin10)).Named("DrawTen")).Aligned(Anchor.Top),
        _videoGachaDrawButton = Node.Create(new GachaDrawButton(GachaPriceIdType.Limited10)).Hidden());

    protected override void OnStart()
    {
        base.OnStart();
        _shopVideoButton.Delegate = this;
        Data.Subscribe(Refresh).AddTo(this);
        // The wait runs out without any event, so the button has to be refreshed regularly to
        // become enabled.
        Observable.IntervalFrame(RefreshFrames).Subscribe(_ => Data.ForceNotify()).AddTo(this);
    }

    private async Task WatchVideoAsync(int cost)
    {
        // Progress is counted only after the ad call reports success.
        if (!await CommonLoading.I!.WhileAsync(() => AnaLogType.EVW_GachaCoinFes.ShowRewardVideoAdAsync(Lifetime, TermId)))
        {
            VideoFailure.Report();
            return;
        }

        var row = PlayerDatas.GetOrAdd<PlayerMultiVideoGachaEntity>(TermId);
        // The wait starts after each video but the last. With a cost of 3, videos 1 and 2 set it,
        // while the third leaves the old time, so the free draw is open at once.
        if (++row.Progress < cost)
            row.NextEnableProgressAt = RunningNow + IntervalSeconds;
        PlayerDatas.SaveAsync<PlayerMultiVideoGachaEntity>().Forget();
        Data.ForceNotify();
    }

    // The draw's own save stores the spent videos, so that a kill keeps both or neither.
    private async Task DrawFreeAsync()
    {
        var row = PlayerDatas.GetOrAdd<PlayerMultiVideoGachaEntity>(TermId);
        // These are kept for undoing the draw. The parameters of the last draw also serve as a
        // marker, since ExecuteGachaAsync returns no result.
        var (videos, drawnAt, draw) = (row.Progress, row.LastDrawnAt, GachaService.LastDrawedGachaParameters);
        (row.Progress, row.LastDrawnAt) = (0, RunningNow);
        GachaService.GachaResultMode = GachaResultMode.Normal;
        // Shows the videos as spent while the draw is running.
        Data.ForceNotify();
        await ExecuteGachaAsync(_videoGachaDrawButton, random: null, Lifetime);

        // A draw that failed has left the one before it in place, and costs no videos.
        if (GachaService.LastDrawedGachaParameters == draw)
            (row.Progress, row.LastDrawnAt) = (videos, drawnAt);
    }
}
