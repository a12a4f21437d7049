/*
 * Stores the tally as the saved result and leaves for the gacha top, with a question first if an
 * earlier result would be overwritten.
 */
namespace Torvane0.Outgame;

/// <summary>Keeps the tally as the saved result, and ends the play.</summary>
public sealed class ButtonGachaInfinite_Result_Save() : InfiniteResultButton(Tone.Amber, "")
{
    protected override bool IsShown => InfiniteGacha.Mode == GachaResultMode.InfiniteNowEnd;

    public override void Refresh()
    {
        base.Refresh();
        var isSaved = GachaService.HasSavedInfiniteGacha();
        (_button.Interactable, _button.Label!.Text) = (!isSaved, isSaved ? "セーブ済み" : "セーブする");
    }

    protected override async Task TapAsync(CancellationToken cancellationToken)
    {
        // With nothing saved, the first test fails and no popup opens. Declining returns before
        // SaveTally, so the old rows stay.
        if (InfiniteGacha.Saved.Count > 0 && !await InfiniteGacha.ConfirmAsync<PopupGachaInfinite_Save>(cancellationToken))
            return;

        InfiniteGacha.SaveTally();
        PopupCommon.Show("", "セーブしました", GlobalWord.OK);
        InfiniteGacha.LeaveToGachaTop();
    }
}
