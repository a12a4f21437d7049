/*
 * Selects a tab and brings the rest of the screen in line with it. A tap goes through OnTapTab to
 * RefreshTabButtonsAsync, which marks the button, rebuilds the strip of sheets where the tab has
 * one, and reloads missions, progress and term. ChallengeService.CurrentAttackType is shared
 * state, and OnTapTab sets it before the refresh reads it.
 */
namespace Torvane0.Outgame;

partial class ChallengeScreen
{
    /// <summary>
    /// Room above the content when only the tabs are shown; the constant below adds the room of the
    /// pass buttons.
    /// </summary>
    private const float TabsRoom = 75;
    private const float TabsAndPassesRoom = 165;

    /// <summary>
    /// Null until a refresh has marked a button.
    /// </summary>
    private TabTypeChallenge? SelectedTab => Array.Find(_tabButtons, tab => tab.IsSelected)?.Type;

    public async Task RefreshTabButtonsAsync(ChallengeEntity challengeEntity, CancellationToken cancellationToken, bool canKeepSelected)
    {
        // The attack mode's beginner missions may end while the screen stands open.
        if (challengeEntity.id == 0 && ChallengeService.CurrentAttackType.IsBeginnerDay())
        {
            // Sets the tabs up again so that the beginner tab can go, then moves to the daily tab.
            // OnTapTab starts a refresh of its own, so this one ends.
            SetUpTabs();
            OnTapTab(TabTypeChallenge.AttackDaily);
            return;
        }

        var tab = challengeEntity.ToTabTypeChallenge();
        foreach (var button in _tabButtons)
            button.IsSelected = button.Type == tab;

        if (HasToggles(tab))
        {
            var sheets = tab == TabTypeChallenge.Special ? ChallengeService.GetCurrentSeasons() : ChallengeService.GetAttackBeginners();
            // Keeping the selection carries the position of the lit toggle over to the new sheets.
            // If none is lit, FindIndex gives -1 and Max turns that into 0, the first sheet.
            // Otherwise the sheet passed in is selected.
            ToggleDatas = canKeepSelected
                ? GenerateToggleDatas(sheets, Math.Max(Array.FindIndex(ToggleDatas, IsOn), 0))
                : GenerateToggleDatas(sheets, challengeEntity);
            // The strip has to be visible before the reload, which measures it to centre the
            // selected toggle.
            _toggleArea.Active = true;
            await ReloadTogglesAsync(cancellationToken);
        }

        ReloadChallenges(cancellationToken).Forget();
        ReloadTextProgressAll();
        RefreshTermText();
        ArrangeFor(tab);
    }

    public Task RefreshCurrentTabButtonAsync(CancellationToken cancellationToken) => RefreshTabButtonsAsync(
        (SelectedTab ?? TabTypeChallenge.Daily).ToCategoryChallenge(), cancellationToken, canKeepSelected: SelectedTab is not null);

    private static bool HasToggles(TabTypeChallenge tab) => tab is TabTypeChallenge.Special or TabTypeChallenge.AttackBeginner;

    private void SetUpTabs()
    {
        var isAttack = AttackFlagService.I.Data.Value.IsNow;
        foreach (var tab in _tabButtons)
        {
            var isOver = tab.Type == TabTypeChallenge.AttackBeginner && ChallengeService.HasOverAttackBeginner();
            // Attack tabs show only in attack mode and the others only outside it. The beginner
            // tab also goes once its missions are over.
            tab.SetActive(tab.Type.IsAttack() == isAttack && !isOver);
            tab.OnTap = OnTapTab;
        }

        ArrangeFor(isAttack ? TabTypeChallenge.AttackDaily : TabTypeChallenge.Daily);
    }

    private void OnTapTab(TabTypeChallenge tab)
    {
        // Reads the old tab before the refresh moves the selection. With none selected yet, the
        // new tab stands for both.
        _pages.Change(SelectedTab ?? tab, tab);
        _scroller.JumpTo(0);
        ChallengeService.CurrentAttackType = tab.ToChallengeAttackType();
        RefreshTabButtonsAsync(tab.ToCategoryChallenge(), Lifetime, canKeepSelected: false).Forget();
    }

    private void ArrangeFor(TabTypeChallenge tab)
    {
        _toggleArea.Active = HasToggles(tab);
        _passButtons.Active = !tab.IsAttack();
        _bannerAttackBeginner.Active = tab.IsAttack() && !ChallengeService.HasOverAttackBeginner();
        _verticalLayoutGroup.Padded(new Insets(0, tab.IsAttack() ? TabsRoom : TabsAndPassesRoom, 0, 0));
        _textCaution.Text = tab == TabTypeChallenge.Special
            ? MasterDatas.GetWord("challenge_special_caution", "")
            : "期間内に受け取らない場合は獲得できません\nクエストは毎日15時に解放されていきます";
    }
}
