/*
 * Opens a confirmation for the tapping game and starts the game once it is accepted. Refresh
 * enables the button while the term allows a free play; a tap when it does not brings up a message
 * instead. The popup reports back through the delegate methods.
 */
using Torvane0.Outgame.Gacha.ConsecutiveTap.PopupStart;

namespace Torvane0.Outgame;

/// <summary>Starts the day's tapping game.</summary>
public sealed class ButtonConsecutiveTapStart : TapTermWidget, IPopupRendaStartDelegate
{
    private const string StartText = "カウントダウンで\n連打タイムがスタートします\n準備は大丈夫ですか?";

    private ButtonCovered _button = null!;

    public void PopupRendaStartOkTapped(PopupRendaStartData data)
    {
        if (GachaTerm is not { } term)
            return;

        // The time is recorded and its save begun before the screen opens, so leaving the game
        // midway does not undo it.
        PlayerDatas.GetOrAdd<PlayerConsecutiveTapGachaEntity>(term.id).LastTappedAt = (long)MWUtil.Time.GetNow();
        PlayerDatas.SaveAsync<PlayerConsecutiveTapGachaEntity>().Forget();
        ConsecutiveTapService.Init();
        ConsecutiveTapService.CurrentGachaTerm = term;
        // The term's own time wins; a term without tap parameters falls back to the master
        // parameter, for which 20 is passed as the default.
        ConsecutiveTapScreen.Show(term.TapParam()?.time_0 ?? (int)MasterDatas.GetParam("time_consecutive_tap", 20), canShowVideo: true);
        AnaLogType.start_renda.LogEvent($"1st:{term.id}");
    }

    /// <summary>
    /// Does nothing, as OnTapped opens the popup with CanShowVideo false; the delegate interface
    /// asks for the method.
    /// </summary>
    public void PopupRendaStartVideoButtonTapped(PopupRendaStartData data) { }

    protected override Node Layout() =>
        _button = Node.Create(new ButtonCovered(PrimaryButton("連打に挑戦").Wide(272)) { IconNew = Badge() });

    protected override void OnCreate()
    {
        base.OnCreate();
        _button.onClick.RefreshListenerWithSE(OnTapped);
    }

    /// <summary>
    /// Without a term the comparison gives false, and the button is disabled.
    /// </summary>
    protected override void Refresh(PlayerConsecutiveTapGachaEntity record) =>
        _button.interactable = GachaTerm?.CanPlayFree() == true;

    private void OnTapped(bool isOpen)
    {
        var isLimited = GachaTerm?.RuleType().GetConsecutiveTapType() == ConsecutiveTapType.Limited;
        if (isOpen)
            PopupRendaStart.Show(new("連打タイム", StartText, CanShowVideo: false, CanShowTips: isLimited), this);
        else
            PopupCommon.Show("", "本日のチャレンジは終了しました", GlobalWord.OK);
    }
}
