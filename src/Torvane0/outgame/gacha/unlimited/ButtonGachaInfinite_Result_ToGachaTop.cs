namespace Torvane0.Outgame;

/// <summary>Ends the play. A first tally is kept; one that differs from the saved result is given up after a question.</summary>
public sealed class ButtonGachaInfinite_Result_ToGachaTop() : InfiniteResultButton(Tone.Violet, "ガチャTOPへ")
{
    protected override bool IsShown => InfiniteGacha.Mode is GachaResultMode.InfiniteNowEnd or GachaResultMode.InfiniteConfirm;

    protected override async Task TapAsync(CancellationToken cancellationToken)
    {
        if (InfiniteGacha.Mode == GachaResultMode.InfiniteNowEnd)
        {
            if (InfiniteGacha.Saved.Count == 0)
                InfiniteGacha.SaveTally();
            if (!GachaService.HasSavedInfiniteGacha()
                && !await InfiniteGacha.ConfirmAsync<PopupGachaInfinite_DeleteConfirm>(cancellationToken))
                return;
            InfiniteGacha.End();
        }

        InfiniteGacha.LeaveToGachaTop();
    }
}
