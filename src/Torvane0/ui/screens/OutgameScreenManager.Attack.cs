namespace Torvane0.UI;

// The way into and out of the attack mode, whose screens are out-game screens too.
partial class OutgameScreenManager
{
    private static ReactiveProperty<AttackFlagData> Flags => AttackFlagService.I.Data;

    /// <summary>Shows the attack mode's tutorial, the first time that its loading popup hides.</summary>
    public void HideAttackLoadingNormalToAttack()
    {
        if (AttackDataService.I.PlayerAttack.Value is not { LastMainTutorialShownAt: <= 0 } attack)
            return;

        attack.LastMainTutorialShownAt = (long)MWUtil.Time.GetNow();
        PlayerDatas.SaveAsync<PlayerAttackEntity>().Forget();
        AttackHomeTutorial.ShowAsync(() => true, Lifetime).Forget();
    }

    private void SwitchMode(OutgameScreenType type)
    {
        // TODO(attack): when the mode changes, open AttackLoadingAttackToNormal, or AttackLoadingNormalToAttack with this as its delegate
        if (!type.KeepsMode())
            Flags.Value = Flags.Value with { IsNow = type.IsAttack() };

        if (Flags.Value.IsNow)
            PlayMusic(AttackMusic, BgmType.Main);
        else
            PlayMusic(HomeMusic, type.ToBgmType());

        Flags.Value = Flags.Value with { CanPlayGame = type == OutgameScreenType.AttackHome };
    }
}
