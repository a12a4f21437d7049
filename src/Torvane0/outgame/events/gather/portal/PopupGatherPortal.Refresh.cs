/*
 * Fills the open portal from the current event and the player's stored data. RefreshWithRankAsync
 * draws once from what is stored, fetches the ranking and draws again. Refresh sets the texts and
 * gives each door its data through Offer, with TowerData working out the tower's lock. It can run
 * repeatedly, since it only overwrites widget values.
 */
namespace Torvane0.Outgame.Gather;

partial class PopupGatherPortal
{
    private static ButtonGatherPortalData TowerData(GatherEntity gather)
    {
        // A missing tower value compares as not greater than 0, so it counts as not held. If the
        // tower is held but the level is not reached, the door gets mask, lock icon and level
        // text; if the level is reached but no tower is held, it gets the mask without the icon.
        var (isHeld, isReached) = (gather.LimitedValue(GatherLimitedTimeParamType.Tower) > 0, TowerService.HasReachedEntryLevel);
        return new(
            ButtonGatherPortalType.Tower, gather, CanTap: isHeld && isReached, CanShowMask: !(isHeld && isReached),
            CanShowLockIcon: !isReached, LockDescription: isHeld ? TowerService.EntryLevelText : "塔の開催はありません");
    }

    /// <summary>The place that is stored shows until the server has given today's.</summary>
    private async Task RefreshWithRankAsync(CancellationToken cancellationToken)
    {
        Refresh();
        await EventGameService.FetchRankingAsync(GatherEntityExtension.Current?.ranking_id ?? 0, ct: cancellationToken);
        Refresh();
    }

    private void Refresh()
    {
        // The popup may have closed or the event ended during the fetch, so both are checked on
        // each run.
        if (!this.IsAlive || GatherEntityExtension.Current is not { } gather)
            return;

        var row = gather.PlayerRow();
        // An id below 1 means the event has no ranking, so the lookup is skipped and the rank is
        // 0.
        var rank = gather.ranking_id < 1 ? 0 : PlayerDatas.List<PlayerEventEntity>().Get(gather.ranking_id).Rank;
        _Title.Text = gather.title;
        _textLabelOwned.Text = gather.PortalType() == PortalType.Normal ? "累計所持数" : "所持数";
        _textTerm.Text = TimeFormatType.YearMonthDayHourMinute.Convert(gather.StartDateTime, gather.EndDateTime);
        _textCopyRight.Text = gather.copy_right;
        _textCopyRight.SetActive(gather.copy_right != "");
        // While a medal gacha runs the player sees the medals still owned, otherwise the event
        // progress.
        _textToken.Text = $"{(MedalGacha is null ? row.Progress : row.OwnedCount())} {GatherKit.Unit}";
        _textRanking.Text = $"{RankingKit.Place(rank)} 位";

        _buttonGatherMain.SetTitle(MedalGacha is null ? "メダル報酬" : "メダルガチャ");
        Offer(_buttonGatherMain, Badged(ButtonGatherPortalType.Medal));
        Offer(_buttonTower, TowerData(gather));
        Offer(_buttonChallenge, Badged(ButtonGatherPortalType.Challenge));
        Offer(_buttonRanking, Badged(ButtonGatherPortalType.Ranking));
        _buttonShop.SetActive(gather.PortalLinkButtonType() == PortalLinkButtonType.Shop);
        _buttonBingo.SetActive(gather.PortalLinkButtonType() == PortalLinkButtonType.Bingo);

        ButtonGatherPortalData Badged(ButtonGatherPortalType type) => new(type, gather, CanShowBadge(gather, type));
    }

    /// <summary>
    /// The tuple assigns from left to right, so the delegate is in place before the new data
    /// reaches the button.
    /// </summary>
    private void Offer(ButtonGatherPortal button, ButtonGatherPortalData data) => (button.Delegate, button.Data.Value) = (this, data);
}
