/*
 * Repaints the button for its current term and price. Refresh lets the services reset their video
 * draw counts, then writes count, cost, marks and state from a single read of the price. It runs
 * when a term is set and after a video offer has been accepted. Whether the price can be paid is
 * decided once and passed to RefreshState.
 */
namespace Torvane0.Outgame;

partial class GachaDrawButton
{
    private const int TenDraw = 10;

    /// <summary>
    /// A paid draw of ten or more shows the stamp whenever the term has one, but a single draw
    /// needs with_single above zero. The stamp id is tested first, so a term without a stamp is not
    /// looked up.
    /// </summary>
    public static bool CanShowIconStampPurchase(GachaPriceEntity gachaPrice, GachaTermEntity gachaTerm) =>
        gachaPrice.ConsumeType() == GachaConsumeType.Purchase
        && gachaTerm.GachaStampId > 0
        && (MasterDatas.List<GachaStampEntity>().Get(gachaTerm.GachaStampId).with_single > 0 || gachaPrice.DrawCount() >= TenDraw);

    public void Refresh()
    {
        if (GachaTerm.Value is not { } term)
        {
            Log.Error("GachaTerm is null.");
            return;
        }

        var price = Price;
        // The resets come before the reads below, so that the button is not painted from counts
        // that are due to be cleared.
        GachaService.ResetMultiVideoGachaDrawCountIfEnable(price, term.id);
        GachaService.ResetGatherVideoGachaDrawCountIfEnable(price, term.id);
        AttackDataService.ResetAttackVideoGachaDrawCountIfEnable(price, term.id);
        RefreshCount(price, term);
        RefreshCost(price, term);
        RefreshMarks(price, term);
        RefreshState(price, isDisabled: !CanPay(term, random: null));
    }

    private void RefreshCount(GachaPriceEntity price, GachaTermEntity term)
    {
        var count = price.DrawCountWithTokenCount(GachaPriceEntityExtension.OwnedGatherTokens());
        // Shows what the owned tokens allow, or the base count when they allow none. Just one of
        // this label and the next exists.
        _components.DrawCountText?.Text = $"{(count > 0 ? count : price.BaseDrawCount())}".Size(40) + " ".Size(6) + "回".Size(26);
        _components.TitleText?.Text = GachaService.GetTitleText(price, term);
        _components.DrawLimitText.Text = price.GetDrawLimitCountText(term.id);
    }

    private void RefreshCost(GachaPriceEntity price, GachaTermEntity term)
    {
        var cost = GachaService.CanDrawFreeCoin(term, price.id)
            ? $"0{RewardType.Coin.Unit()}"
            : GachaService.GetCostValueTextWithTokenCount(price, GachaPriceEntityExtension.OwnedGatherTokens());
        // An empty cost means the draw is free and hides the currency. A free coin draw is
        // different: its cost reads 0 with the unit, so the coin icon stays.
        var (currency, hasCost) = (price.ConsumeType().ToRewardType(), cost.Length > 0);
        _components.ValueText.Text = hasCost ? cost : "無料";
        _components.TextConsumeType.Text = RewardSentenceUtil.Title(currency);
        _components.TextConsumeType.SetActive(hasCost && !IsNarrow);
        _components.IconCurrency.SetActive(hasCost);
        if (hasCost)
            _components.IconCurrency.Sprite = Art.Sprite(IconPath(currency));
    }

    /// <summary>
    /// Other currencies find their picture by enum name, so renaming a RewardType member changes
    /// the path.
    /// </summary>
    private static string IconPath(RewardType currency) =>
        currency == RewardType.TowerDailyPiece ? PlayerDataType.TowerDailyPiece.TexturePath() : $"Icons/Reward/{currency}";

    private void RefreshMarks(GachaPriceEntity price, GachaTermEntity term)
    {
        // With three free draws allowed and one taken, the chip shows 2/3. When one is allowed,
        // the chip stands without a count.
        var (drawn, allowed) = GachaService.GetDrawCountDrawFreeCoin(term, price.id);
        _components.ProvideFreeIcon.Active = price.ConsumeType() == GachaConsumeType.Coin && drawn < allowed;
        _components.FreeCountText.Text = $"{allowed - drawn}/{allowed}";
        _components.FreeCountText.SetActive(allowed != 1);
        _components.PieceIcon.Active = price.PieceCount > 0;
        _components.PieceCountText.Text = $"+{price.PieceCount}";
        _components.IconStampFree.SetActive(GachaService.CanShowFreeStampIcon(price, term));
        _components.IconStampPurchase.SetActive(CanShowIconStampPurchase(price, term));
    }

    /// <summary>
    /// isDisabled means the price cannot be paid; isShaded means that a tap would be of no use
    /// either. The button and its cover follow isShaded, while the new and video marks follow
    /// isDisabled.
    /// </summary>
    private void RefreshState(GachaPriceEntity price, bool isDisabled)
    {
        // A price with a video offer stays usable, so that the tap can make the offer.
        var isShaded = isDisabled && !(HasVideoOffer(price) && MasterDatas.IsUnlock("not_enough_token_video"));
        _components.Button.Interactable = !isShaded;
        // With 20 hours of the gather left the text points to the next event, and with 30 hours
        // left to 15:00. Other prices get an empty text.
        _components.ShadowText.Text = price.ConsumeType() == GachaConsumeType.GatherVideo && GatherEntityExtension.Current is { } gather
            ? MWUtil.Time.GetNowDateTime().AddDays(1) > gather.EndDateTime ? "次回の開催をお楽しみに" : "15時の開催をお楽しみに"
            : "";
        // Without a text there is no cover, so a shaded button of another kind keeps its face.
        _components.ShadowImage.Active = isShaded && _components.ShadowText.Text.Length > 0;
        _components.Face.Active = !_components.ShadowImage.Active;
        _components.IconNew?.SetActive(!isDisabled);
        _components.IconVideo?.SetActive(!isDisabled);
        _attackAdSkipIcon?.Data.Value = _attackAdSkipIcon.Data.Value with { CanHide = isDisabled };
        // This hides but does not show again, which is left to the owner.
        if (isDisabled && type == TypeOnDrawCompleted.Hidden)
            SetActive(false);
    }
}
