/*
 * Shows how many draws a game has won and offers them either as the free draw or through a paid
 * draw button. The opener fills Data and Delegate. Refresh then sets the texts, points the draw
 * button at the price and term, and shows one of the two columns. A tap on either button goes to
 * the delegate with the current Data, so the popup itself neither draws nor saves.
 */
namespace Torvane0.Outgame.Popup;

public readonly record struct PopupRendaPurchaseData(
    GachaPriceEntity? GachaPrice, GachaTermEntity? GachaTerm, int GachaCount, bool CanDrawFree);

public interface IPopupRendaPurchaseDelegate
{
    void PopupRendaPurchase_ExecuteFreeTapped(PopupRendaPurchaseData data);

    Task PopupRendaPurchase_ExecutePurchaseTappedAsync(
        PopupRendaPurchaseData data, SeededRandom? random, CancellationToken cancellationToken);
}

/// <summary>Confirms the draws won in a gacha game, free or paid. Its delegate does the drawing.</summary>
public sealed class PopupRendaPurchase : BasePopup, IPopupConsecutiveTap, IGachaDrawButtonDelegate
{
    private const float LimitTextRoom = 24;

    private Node _freeDraw = null!;
    private Node _paidDraw = null!;
    private GachaDrawButton _drawButton = null!;

    public IPopupRendaPurchaseDelegate? Delegate { get; set; }

    public ReactiveProperty<PopupRendaPurchaseData> Data { get; } = new();

    /// <summary>
    /// Reached from the paid button, because Refresh makes this popup its delegate. Without a
    /// Delegate the tap ends in a completed task.
    /// </summary>
    public Task ExecuteGachaAsync(GachaDrawButton gachaDrawButton, SeededRandom? random, CancellationToken cancellationToken) =>
        Delegate?.PopupRendaPurchase_ExecutePurchaseTappedAsync(Data.Value, random, cancellationToken) ?? Task.CompletedTask;

    protected override Node Layout() => Dialog(
        title: _Title = Heading(),
        body: Column(
            Showcase(Icon("UI/Gacha/Machine", 200)),
            Row(Line("引ける回数"), _Description = GoldText()),
            _freeDraw = Column(Line("無料で引けるのは期間中1回だけです"), _OkButton = PrimaryButton("無料で引く").Wide(320)),
            _paidDraw = Column(_drawButton = Node.Create(new GachaDrawButton())).Padded(new Insets(0, 0, 0, LimitTextRoom)).Hidden())
            .Gap(Theme.Margin),
        close: _NoButton = CloseButton());

    protected override void OnStart()
    {
        base.OnStart();
        OkEvent += () => Delegate?.PopupRendaPurchase_ExecuteFreeTapped(Data.Value);
        Data.Subscribe(Refresh).AddTo(this);
    }

    private void Refresh(PopupRendaPurchaseData data)
    {
        // Data starts as a default value without a term. It is ignored, which leaves the layout as
        // built, with the paid column hidden.
        if (data.GachaTerm is not { } term)
            return;

        (_Title.Text, _Description.Text) = (term.Title, $"{data.GachaCount}回");
        (_drawButton.GachaPriceId, _drawButton.Delegate) = (data.GachaPrice?.id ?? 0, this);
        // Sent after the price id and the delegate, so both are in place when the button hears of
        // the term.
        _drawButton.GachaTerm.OnNext(term);
        (_freeDraw.Active, _paidDraw.Active) = (data.CanDrawFree, !data.CanDrawFree);
    }
}
