/*
 * Runs the home screen's chain of due popups. StartLoopSubscribeAsync waits a second and, if the
 * screen is free, awaits one pass of LoopSubscribeAsync, so passes do not overlap. A pass goes
 * from the rank results through the lottery, the gather event, the new season and the tutorials to
 * the login bonus, which comes last because it leaves the screen.
 */
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

namespace Torvane0.Outgame;

partial class HomeScreen
{
    /// <summary>Once a second, shows whatever has come due. Any popup, and the loading overlay, holds the loop.</summary>
    private async Task StartLoopSubscribeAsync(CancellationToken cancellationToken)
    {
        while (true)
        {
            await Wait.Seconds(1, cancellationToken);
            if (IsFree)
                await LoopSubscribeAsync(cancellationToken);
        }
    }

    private async Task LoopSubscribeAsync(CancellationToken cancellationToken)
    {
        await PopupSeasonRankResult.ShowSeasonIfEnable(cancellationToken);
        await PopupSeasonRankResult.ShowGatherIfEnable(cancellationToken);
        await PopupGPRaceRankResult.ShowIfEnable(cancellationToken);
        await PopupAttackAllOutWarRankResult.ShowIfEnable(cancellationToken);
        // Asked again, since the screen may have changed while the rank results were awaited; the
        // rest is then left to a later pass.
        if (!IsFree)
            return;

        if (IsLotteryDrawn() && !PM.I.HasPopup)
            await LotterySampleAdapter.I.LotterySampleSceneStarter.ExecuteLotteryAsync(cancellationToken);
        // Holds the pass until the lottery's rewards are closed. The task was not given this
        // loop's token, so the token is checked right after it.
        await _lotteryRewardsClosed;
        cancellationToken.ThrowIfCancellationRequested();
        await ShowPastGatherTokenRewardsPopup(cancellationToken);
        await PopupNewSeason.ShowIfEnable();
        await PopupStartEffectGather.ShowIfEnable(this, cancellationToken);
        cancellationToken.ThrowIfCancellationRequested();
        await ShowTermTutorialAsync<QuizTermEntity, PlayerQuizTermEntity>(TutorialType.Quiz, cancellationToken);
        await ShowTermTutorialAsync<ScratchTermEntity, PlayerScratchEntity>(TutorialType.Scratch, cancellationToken);
        if (!IsExistsEventPopNow() && !IsPopupOpen && !CommonLoading.I.IsShown)
            GoToLoginBonusIfDue();
    }

    /// <summary>
    /// Only the first event found in its presentation term is looked at: if its min_game1_version
    /// is above the player's, the answer is false even when another event would fit.
    /// </summary>
    private static bool IsLotteryDrawn() => MasterDatas.List<LotteryEventEntity>()
            .Find(row => MWUtil.Time.IsDuringTerm(row.presentation_start_date_time, row.presentation_end_date_time)) is { } drawn
        && Player.Game1Version >= drawn.min_game1_version;

    private static async Task ShowTermTutorialAsync<TTerm, TRow>(TutorialType type, CancellationToken cancellationToken)
        where TTerm : CommonUnlockEntity
        where TRow : CommonPlayerEntity, ITermTutorialRow, new()
    {
        if (MasterDatas.FirstUnlocked<TTerm>() is not { } term || PlayerDatas.List<TRow>().Get(term.id).LastTutorialShownAt > 0)
            return;
        await type.ShowPopupAsync(isAlwaysShowButton: true, onClose: null, cancellationToken);
        // Stamped after the popup, so a tutorial broken off by cancellation is shown again.
        PlayerDatas.GetOrAdd<TRow>(term.id).LastTutorialShownAt = Now;
        PlayerDatas.SaveAsync<TRow>().Forget();
    }

    private static void GoToLoginBonusIfDue()
    {
        // Home as the answer means that no bonus screen is due.
        if (LoginBonusService.GetLoadTypeLoginBonusIfEnable() is not OutgameScreenType.Home and var bonusScreen)
            bonusScreen.Transition();
    }
}
