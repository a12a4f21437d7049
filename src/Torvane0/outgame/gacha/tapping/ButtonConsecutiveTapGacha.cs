/*
 * Opens the draw popup for the current term and acts as its delegate. OnTapped picks the free or
 * the paid price from the player's record; the popup's choice comes back through the delegate
 * methods, which start the matching draw in GachaGame. The button is enabled only with a score
 * above 0.
 */
namespace Torvane0.Outgame;

/// <summary>Turns the best tap score into draws: free the first time, and at a price after that.</summary>
public sealed class ButtonConsecutiveTapGacha : TapTermWidget, IPopupRendaPurchaseDelegate
{
    private ButtonCovered _button = null!;

    public void PopupRendaPurchase_ExecuteFreeTapped(PopupRendaPurchaseData data)
    {
        if (GachaTerm is { } term)
            DrawFreeAsync(term).Forget();
    }

    public Task PopupRendaPurchase_ExecutePurchaseTappedAsync(
        PopupRendaPurchaseData data, SeededRandom? random, CancellationToken cancellationToken) =>
        GachaGame.DrawPaidAsync(data, random, cancellationToken);

    protected override Node Layout() => _button = Node.Create(new ButtonCovered(SecondButton("ガチャを引く").Wide(272)));

    protected override void OnCreate()
    {
        base.OnCreate();
        _button.onClick.RefreshListenerWithSE(OnTapped);
    }

    protected override void Refresh(PlayerConsecutiveTapGachaEntity record) => _button.interactable = record.MaxScore > 0;

    private void OnTapped(bool hasScore)
    {
        if (!hasScore || GachaTerm is not { } term || BasePopup.Open<PopupRendaPurchase>() is not { } popup)
            return;

        // A draw time below 1 means that no draw is recorded yet, so the free price applies; once
        // a time is stored, the paid one does.
        var isFree = ConsecutiveTapService.GetCurrentPlayerData(term.id).LastDrawedAt < 1;
        var priceId = isFree ? term.ConsecutiveTapFreeGachaPriceId() : term.ConsecutiveTapPurchaseGachaPriceId();
        popup.Data.Value = new(MasterDatas.List<GachaPriceEntity>().FindById(priceId), term, term.TapDrawCount(), isFree);
        popup.Delegate = this;
    }

    private async Task DrawFreeAsync(GachaTermEntity term)
    {
        var row = PlayerDatas.GetOrAdd<PlayerConsecutiveTapGachaEntity>(term.id);
        // The record is checked again because the popup stays open between the choice of price and
        // this call. The callback stores the draw time, which ends the free offer, and the event
        // is logged only if the draw reports success.
        if (row.LastDrawedAt < 1
            && await GachaGame.DrawFreeAsync(term.ConsecutiveTapFreeGachaPriceId(), term, time => row.LastDrawedAt = time, Lifetime))
            AnaLogType.draw_free_renda_gacha.LogEvent(term.id);
    }
}
