namespace Torvane0.Outgame.Popup;

/// <summary>Announces a season and its rewards, once, and starts afresh a mission sheet that is older.</summary>
public sealed class PopupNewSeason : BasePopup, IPopupSeasonNotice
{
    private const int FirstSeasonId = 2;
    private const int MatchesBeforeNotice = 2;
    private const int PatienceSeconds = 300;

    private Image rankingBanner = null!;
    private Node _bannerOn = null!;
    private RankRewardList _scrollContent = null!;

    public static async Task ShowIfEnable()
    {
        // A team battle interrupts a season; announcing it would wipe that season's missions and pay them again.
        if (EventGameService.GetNowEventInfo() is not { id: >= FirstSeasonId, IsTeamBattle: false } season
            || EventGameService.GetNowPlayerEvent().HasNoticed
            || PlayerDatas.AnalyticsEntity.TotalMatchCount() < MatchesBeforeNotice)
            return;

        PlayerDatas.GetOrAdd<PlayerEventEntity>(season.id).HasNoticed = true;
        if (Open<PopupNewSeason>(() => StartMissionsAfresh(season)) is not { } popup)
            return;

        popup.Init(season);
        await UniTaskExtension.WaitUntil(() => popup.IsDestroying, typeof(HomeScreen), PatienceSeconds);
    }

    public void Init(EventEntity e)
    {
        _Description.Text = e.Term();
        _bannerOn.SetActive(e.IsBannerExists);
        if (e.IsBannerExists)
            rankingBanner.SetTextureByPathAddressablesAsync(Node, $"{ResourcesData.BannerPath}EventBanner0002").Forget();
        _scrollContent.AddContents(EventGameService.GetEventRewardList(e.id));
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading("新シーズン開幕！"),
        body: Column(
            _bannerOn = Row(rankingBanner = Picture(null, 504, 176)).Named("BannerOn"),
            _Description = Caption(),
            _scrollContent = Node.Create(new RankRewardList(520))).Gap(8),
        buttons: [_NoButton = PrimaryButton(GlobalWord.Close)]);

    /// <summary>A sheet that began with the season has nothing old in it.</summary>
    private static void StartMissionsAfresh(EventEntity season)
    {
        var sheet = MasterDatas.List<ChallengeEntity>().GetMaxPriority(row => ChallengeService.IsSeason(row) && MasterDatas.IsUnlock(row));
        if (sheet.StartDateTime < season.StartDateTime)
            ChallengeService.ResetPlayerReceiveState(sheet);
        PlayerDatas.SaveAsync<PlayerEventEntity>().Forget();
    }
}
