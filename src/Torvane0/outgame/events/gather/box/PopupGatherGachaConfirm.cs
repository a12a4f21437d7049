/*
 * Asks whether to spend medals and returns the answer to an awaiting caller. Show opens the popup,
 * has Init fill in the cost and waits for the popup to go away. Only an OK makes the result true;
 * cancelling, or a popup that does not open, gives false.
 */
namespace Torvane0.Outgame.Gather.PopupConfirm;

/// <summary>Asks before a draw that is paid in medals.</summary>
public sealed class PopupGatherGachaConfirm : BasePopup, IPopupGather
{
    private Label _text = null!;

    public static async Task<bool> Show(GachaPriceEntity gachaPrice)
    {
        if (Open<PopupGatherGachaConfirm>() is not { } popup)
            return false;

        var isAccepted = false;
        popup.Init(gachaPrice);
        popup.OkEvent += () => isAccepted = true;
        // The second condition ends the wait for a popup destroyed without hiding, which would
        // otherwise keep the caller waiting.
        await Wait.Until(() => popup.IsHiding || !popup.IsAlive);
        return isAccepted;
    }

    public void Init(GachaPriceEntity gachaPrice)
    {
        if (GatherEntityExtension.Current is not { } gather)
            return;

        var held = gather.PlayerRow().OwnedCount();
        // The price is for as many draws as GetDrawnGachaDetails returns for the medals held.
        var cost = gachaPrice.GetCostValue(GatherService.GetDrawnGachaDetails(gachaPrice, held).Count);
        _Description.Text = "イベントメダル" + $"{cost}{GatherKit.Unit}を使って".Red() + "\nガチャを回しますか？";
        // Stops at 0: 30 held against a cost of 50 shows 0, not -20.
        _text.Text = $"{held}".Yellow() + "  →  " + $"{Math.Max(0, held - cost)}".Red();
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading("メダルガチャ"),
        body: Column(
            Showcase(GatherKit.Medal(112), 200),
            _Description = Paragraph(),
            Pill(Caption("所持数"), _text = Outlined(size: Theme.TextLarge)).Tall(56)),
        buttons: [_NoButton = QuietButton(GlobalWord.Cancel), _OkButton = PrimaryButton("回す")]);
}
