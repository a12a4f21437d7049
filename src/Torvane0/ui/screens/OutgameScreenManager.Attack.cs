/*
 * Keeps the attack mode's flag, loading popups and music in step with the screen. TransitionTo
 * calls FinishAttackTutorialStep before it activates a screen, and SwitchMode only if a new one
 * was built. The flags are shared through AttackFlagService and replaced by changed copies. The
 * popup that leads into the mode gets this manager as its delegate.
 */
namespace Torvane0.UI;

// The way into and out of the attack mode, whose screens are out-game screens too.
partial class OutgameScreenManager : IAttackLoadingNormalToAttackDelegate
{
    private static ReactiveProperty<AttackFlagData> Flags => AttackFlagService.I.Data;

    /// <summary>Shows the attack mode's tutorial, the first time that its loading popup hides.</summary>
    public void HideAttackLoadingNormalToAttack()
    {
        // Missing player data fails the pattern too, so nothing is saved or shown then.
        if (AttackDataService.I.PlayerAttack.Value is not { LastMainTutorialShownAt: <= 0 } attack)
            return;

        // Set before the tutorial starts, so a second call finds a time above 0 and returns.
        attack.LastMainTutorialShownAt = (long)MWUtil.Time.GetNow();
        PlayerDatas.SaveAsync<PlayerAttackEntity>().Forget();
        AttackHomeTutorial.ShowAsync(() => true, Lifetime).Forget();
    }

    private static void FinishAttackTutorialStep(OutgameScreenType type) => AttackTutorial.Finish(type switch
    {
        OutgameScreenType.Gacha => [AttackTutorialStep.GoToGacha_3_End],
        OutgameScreenType.AttackParty when AttackPartyService.GetAvailablePartySlotsCount() > 1 => [AttackTutorialStep.GoToParty_5_End],
        _ => [],
    });

    private void SwitchMode(OutgameScreenType type)
    {
        // Home while the mode is on gives false against true, so the mode ends; Shop keeps it
        // either way.
        if (!type.KeepsMode() && type.IsAttack() != Flags.Value.IsNow)
        {
            // Written before the music is chosen below, which reads the new value.
            Flags.Value = Flags.Value with { IsNow = type.IsAttack() };
            if (type.IsAttack())
                BasePopup.Open<AttackLoadingNormalToAttack>()?.Delegate = this;
            else
                BasePopup.Open<AttackLoadingAttackToNormal>();
        }

        if (Flags.Value.IsNow)
            PlayMusic(AttackMusic, BgmType.Main);
        else
            PlayMusic(HomeMusic, type.ToBgmType());

        Flags.Value = Flags.Value with { CanPlayGame = type == OutgameScreenType.AttackHome };
    }
}
