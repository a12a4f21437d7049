/*
 * Redraws the card from Data: first the picture and texts, by way of RefreshSkin or RefreshReward,
 * then the ways to pay in RefreshWays. RefreshCellView is the entry; it runs when Data gets a
 * value and once a second while the card is active, so a new day or a changed balance shows
 * without a reload. Nothing here may therefore change player data or depend on running only once.
 * Cards are reused for other items, so a part set for one kind must be set or hidden for the
 * other.
 */
namespace Torvane0.Outgame.SkinShop;

partial class SkinShopContent
{
    private static readonly Color OneMoreColor = Color.FromBytes(255, 235, 4);

    /// <summary>
    /// Needs an item in Data, so use it only past the null check in RefreshCellView.
    /// </summary>
    private bool IsSkin => Detail.RewardType() == RewardType.Skin;

    public override void RefreshCellView()
    {
        // Data starts as a default struct with two nulls and reports it on subscribing; nothing is
        // drawn until the list sets an item.
        if (Data.Value is not ({ } detail, { } mine))
            return;

        Node.Name = $"Item{detail._SortOrder}";
        RefreshEndDate(detail.EndDate);
        _rewardThumbnail.InitWithMode(detail.RewardType(), detail.RewardValue, RewardThumbMode.ShowDetail);
        if (IsSkin)
            RefreshSkin(SkinService.GetSkin(detail.RewardValue));
        else
            RefreshReward(detail.RewardType(), detail.RewardValue);
        _textWord.SetActive(_textWord.Text != "");
        _textProgress.SetActive(_textProgress.Text != "");
        _textPurchaseLimit.Text = $"購入可能回数:あと {detail.PurchaseLimit - mine.PurchaseCount} 回";
        RefreshWays(detail, mine);
    }

    private void RefreshSkin(SkinEntity skin)
    {
        var (owned, change) = (SkinService.OwnedCount(skin.id), skin.CountForSkinChange);
        // The goal moves on once the first is reached. With 5 for the change and 10 more for
        // evolving, 3 owned shows 3/5, 7 owned shows 7/15, and from 15 on the text is empty.
        var target = owned < change ? change : change + skin.CountForEvolve;
        _textName.Text = skin.Name;
        // A skin without a word gives "", and RefreshCellView then hides the label.
        _textWord.Text = MasterDatas.List<EmotionWordEntity>().FindById(skin.EmotionWordId)?.EmotionWord ?? "";
        _textProgress.Text = change > 0 && owned < target ? $"{(owned < change ? "スキンチェンジ" : "進化")}まで {owned}/{target}" : "";
        _textProgress.Color = target - owned == 1 ? OneMoreColor : Color.White;
        _stars.Show(skin.Rarity);
    }

    private void RefreshReward(RewardType type, int value)
    {
        _textName.Text = RewardSentenceUtil.GetRewardSentence(type, value, ": ");
        (_textWord.Text, _textProgress.Text) = (type == RewardType.TowerTicket ? TowerService.TicketTerm : RewardSentenceUtil.GetRewardTips(type, value), "");
        _stars.SetActive(false);
    }

    // Coins buy a skin up to its colour change; videos and tickets go on to its evolution.
    private void RefreshWays(SkinShopDetailEntity detail, PlayerSkinShopDetailEntity mine)
    {
        var isInStock = !SkinShopService.HasReachedPurchaseLimit(detail, mine);
        var isOpen = MWUtil.Time.IsDailyResetDue(mine.NextEnableProgressAt);
        // Asked only of video items in stock: too few days are left to watch the videos that are
        // still missing.
        var isTooLate = isInStock && detail.CostTypeRaw == kVideo && !SkinShopService.HasDaysEnough(detail, mine);
        // A reason from the reward itself goes before the lack of days, as the chip has room for
        // one.
        var notice = RewardService.UselessNow(detail.RewardType(), detail.RewardValue) ?? (isTooLate ? "日数不足" : null);
        // Covers videos and tickets. It leaves out the colour change, which blocks only the coin
        // button.
        var canCollect = isInStock && isOpen && notice is null;
        _textMax.Text = notice ?? "チェンジ済";
        _shadowSkinMax.Active = notice is not null || (IsSkin && SkinService.CanSkinChange(detail.RewardValue));
        _soldOut.Active = !isInStock;

        _textCoinPrice.Text = $"{detail.Cost}";
        _btnCoin.SetActive(detail.CostTypeRaw == kCoin);
        // Reads the chip's state, so it must follow the line that sets it: a notice or a finished
        // colour change stops coins even if the player has enough.
        _btnCoin.Interactable = isInStock && !_shadowSkinMax.Active && PlayerDatas.PlayerEntity.Coin >= detail.Cost;

        _shopVideoButton.SetActive(detail.CostTypeRaw == kVideo);
        // With 2 of 5 videos watched, the text asks for 3 more.
        _shopVideoButton.Data.OnNext(new(
            isOpen, mine.NextEnableProgressAt, mine.Progress, detail.Cost, canCollect, CanShowShadow: false, RemainCount: -1,
            $"あと動画視聴{$"{detail.Cost - mine.Progress}".Yellow()}回でゲット", "交換する"));
        _attackAdSkipIcon.Data.Value = _attackAdSkipIcon.Data.Value with
        {
            CanHide = !AttackFlagService.I.Data.Value.IsNow || detail.CostTypeRaw != kVideo,
        };

        RefreshTicket(detail.CostTypeRaw == kSkinExchangeTicket, canCollect);
        // The veil follows the way to pay that is shown. It reads the buttons' states, so it comes
        // after both have been set.
        _shadow.SetActive(detail.CostTypeRaw switch
        {
            kCoin => !_btnCoin.Interactable,
            kVideo => !canCollect,
            _ => !_btnSkinExchangeTicket.Interactable,
        });
    }

    private void RefreshTicket(bool isWay, bool canCollect)
    {
        _btnSkinExchangeTicket.SetActive(isWay);
        // Also needs a ticket in hand: TicketHolder is null without a running event or once the
        // ticket is spent.
        _btnSkinExchangeTicket.Interactable = canCollect && TicketHolder is not null;
        _badgeSkinExchangeTicket.SetActive(_btnSkinExchangeTicket.Interactable);
        // The picture comes from the event and not from the player's ticket, so it also shows to a
        // player who has none yet. Without such an event the last picture stays.
        var gather = MasterDatas.List<GatherEntity>().Find(row => row.skin_exchange_ticket_id > 0 && MasterDatas.IsUnlock(row));
        if (isWay && gather is { skin_exchange_ticket_id: var ticketId })
            _rewardThumbSkinExchange.InitWithMode(RewardType.SkinExchangeTicket, ticketId, RewardThumbMode.ShowDetail);
    }
}
