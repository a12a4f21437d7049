/*
 * Grants the saved rows, shows what they held, and then leaves for the gacha top or the shop,
 * depending on what the skin-max popups return.
 */
namespace Torvane0.Outgame;

/// <summary>Grants the saved result.</summary>
public sealed class ButtonGachaInfinite_Result_Receive() : InfiniteResultButton(Tone.Amber, "受け取る")
{
    protected override bool IsShown => InfiniteGacha.Mode == GachaResultMode.InfiniteConfirm;

    public override void Refresh()
    {
        base.Refresh();
        _button.Interactable = InfiniteGacha.Saved.Count > 0;
    }

    protected override async Task TapAsync(CancellationToken cancellationToken)
    {
        // Copied first, because SavedPrizes is a lazy query over Saved and would find nothing once
        // ReceiveSaved has removed the rows.
        List<GachaResultData> prizes = [.. InfiniteGacha.SavedPrizes];
        await PopupCommon.ShowResultInfinite(InfiniteGacha.ReceiveSaved(), cancellationToken);
        if (!await GetComponentInParent<GachaResultScreen>()!.ApplyAndShowSkinMaxPopups(prizes))
        {
            InfiniteGacha.LeaveToGachaTop();
            return;
        }

        InfiniteGacha.Mode = GachaResultMode.Normal;
        GachaResultScreen.GoToShop();
    }
}
