/*
 * Binds a gacha page to its term and passes draws on to the screen's delegate. Setting GachaTerm
 * runs Refresh, which fills the banner, band and stamp button and gives each draw button the term
 * and this page as its delegate. A tapped button comes back through ExecuteGachaAsync, which adds
 * the price and the free-coin choice and calls BaseDelegate. Subclasses supply the layout through
 * Page and extend Refresh, calling the base first because it sets listeners and states that they
 * may replace.
 */
namespace Torvane0.Outgame;

/// <summary>Runs the draws that a page asks for.</summary>
public interface IGachaContentDelegate
{
    Task ExecuteGacha(int gachaPriceId, int gachaTermId, bool isFreeCoin, SeededRandom? random, CancellationToken cancellationToken);
}

/// <summary>A page of the gacha screen: one term's banner, period and draw buttons. Overrides call the base first.</summary>
public abstract partial class GachaContent : Component, IGachaDrawButtonDelegate
{
    /// <summary>
    /// Holds null until a term is assigned, so Refresh and its overrides must cope with null.
    /// </summary>
    public ReactiveProperty<GachaTermEntity?> GachaTerm { get; } = new();

    public IGachaContentDelegate? BaseDelegate { get; set; }

    /// <summary>
    /// Does nothing without a delegate or before the button has received its term from
    /// RefreshDrawButtons.
    /// </summary>
    public virtual async Task ExecuteGachaAsync(GachaDrawButton gachaDrawButton, SeededRandom? random, CancellationToken cancellationToken)
    {
        if (BaseDelegate is null || gachaDrawButton.GachaTerm.Value is not { } term)
            return;

        var priceId = gachaDrawButton.GachaPriceId;
        var isFreeCoin = GachaService.CanDrawFreeCoin(term, priceId);
        // A cancelled draw ends here quietly, so a caller can't tell it from a finished one by an
        // exception.
        await BaseDelegate.ExecuteGacha(priceId, term.id, isFreeCoin, random, cancellationToken).SuppressCancellation();
    }

    public virtual void Refresh(GachaTermEntity? gachaTerm)
    {
        if (gachaTerm is null || gachaTerm.IsAodama())
            return;

        // The term's own text wins, and the end date is worked out only when that text is empty.
        ObiText.Text = gachaTerm.GachaObiDescription.Length > 0 ? gachaTerm.GachaObiDescription : EndText(gachaTerm.EndDateTime);
        ObiGORevival.Active = gachaTerm.IsReopen;
        RefreshBanner(gachaTerm);
        RefreshDrawButtons(gachaTerm);
        ButtonGachaStampContainer.Active = gachaTerm.GachaStampId > 0;
        // The listener is replaced rather than added on each refresh, so one tap opens one popup,
        // for the latest term.
        ButtonGachaStamp.OnClick.RefreshListenerWithSE(() => BasePopup.Open<PopupGachaStamp>()?.GachaTerm = gachaTerm);
    }

    /// <summary>
    /// Subscribing also delivers the value already held, so a term set before the start is shown
    /// too.
    /// </summary>
    protected override void OnStart() => GachaTerm.Subscribe(Refresh).AddTo(this);

    // A term ends in the last minute of an hour, and is announced by the hour that follows.
    private static string EndText(DateTime end)
    {
        // An end of 12/31 23:59 becomes 1/1 0:00 and reads "1月1日(…) 0時", with the weekday of the
        // new day.
        var shown = end.AddMinutes(1);
        // DayOfWeek counts from Sunday as 0, so the string of weekdays must begin with 日.
        return $"{shown:M月d日}({"日月火水木金土"[(int)shown.DayOfWeek]}) {shown.Hour}時".GachaObiYellow() + "まで開催中！";
    }

    /// <summary>
    /// Gives the id of the first price of that type in table order, or 0 when there is none.
    /// </summary>
    private static int FirstPriceId(GachaPriceType type) =>
        MasterDatas.List<GachaPriceEntity>().Find(price => price.GetGachaPriceType() == type)?.id ?? 0;

    private void RefreshBanner(GachaTermEntity term)
    {
        Banner.Show(term.GachaTopBannerPath(), term.PrizeRows(PayTypeGachaPercentage.Purchase));
        Banner.Button.OnClick.RefreshListenerWithSE(() =>
        {
            // Checked at the tap and not at the refresh, so the flag's current state decides.
            if (!AttackFlagService.I.Data.Value.IsNow)
                PopupGachaAppeal.ShowIfEnable(term);
        });
    }

    private void RefreshDrawButtons(GachaTermEntity term)
    {
        // Prices and visibility are set before the buttons receive the term, so that they react to
        // it with the right price id.
        RefreshPurchaseOnlyButtons(term.PurchaseOnlyType);
        GachaService.ResetDrawLimit(term.id, (int)MasterDatas.GetParam("gacha_wait_days", 30));
        foreach (var button in GachaButtons)
        {
            button.GachaTerm.OnNext(term);
            button.Delegate = this;
        }

        // Comes last because it reads which buttons are active and what their prices guarantee,
        // both settled above. Pages that never call Promise have no note to switch.
        _promise?.Active = GachaButtons.Any(button => button.Node.Active && button.Price.GuaranteeCount > 0);
    }

    private void RefreshPurchaseOnlyButtons(PurchaseOnlyType type)
    {
        // The first two buttons in layout order are taken as the single and the ten draw, so a
        // page for such terms must keep that order. Ordinary terms keep the prices given in
        // Layout.
        if (type == PurchaseOnlyType.NotPurchaseOnly || GachaButtons is not [var single, var ten, ..])
            return;

        single.SetActive(type != PurchaseOnlyType.With10GachaOnly);
        single.GachaPriceId = FirstPriceId(GachaPriceType.PurchaseOnlySingle_NoLimit);
        ten.SetActive(type != PurchaseOnlyType.WithSingleOnly);
        // The unlimited ten-draw price applies only when both buttons are offered. A term with ten
        // draws only uses the Limited1 price.
        ten.GachaPriceId = FirstPriceId(
            type == PurchaseOnlyType.WithSingleAnd10Gacha ? GachaPriceType.PurchaseOnly10_NoLimit : GachaPriceType.PurchaseOnly10_Limited1);
    }
}
