/*
 * Opens the result screen on the saved rows without drawing; the button can be pressed only while
 * there are rows. ShowSaved prepares what the result screen needs before the transition.
 */
namespace Torvane0.Outgame;

/// <summary>Opens the saved result of the all-you-can-draw gacha, to be received.</summary>
public sealed class ButtonInfiniteResult : BaseRefresher
{
    private Button _button = null!;

    public GachaTermEntity? GachaTerm { get; set; }

    public override void Refresh() => _button.Interactable = InfiniteGacha.Saved.Count > 0;

    protected override Node Layout() => _button = SecondButton("保存した結果").Wide(272);

    protected override void OnCreate() => _button.OnClick.RefreshListenerWithSE(ShowSaved);

    private void ShowSaved()
    {
        var term = GachaService.GetCurrentGachaTerms().Find(other => other.RuleType() == GachaRuleType.Infinite);
        // Remembered for the way back: LeaveToGachaTop passes this index to the gacha screen.
        // Without a term it is page 0.
        GachaService.StartGachaPageIndex = GachaTerm?.PageIndex() ?? 0;
        GachaService.LastDrawedGachaParameters = new(null, null, term);
        InfiniteGacha.Mode = GachaResultMode.InfiniteConfirm;
        OutgameScreenType.GachaResult.Transition();
    }
}
