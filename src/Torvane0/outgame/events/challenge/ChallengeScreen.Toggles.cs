/*
 * Handles the strip of sheets within a tab. ToggleDatas holds the sheets and their states, and a
 * tap replaces the whole array, so that the old selection goes out as the new one lights up.
 * ReloadTogglesAsync passes the array to the cells and then scrolls the selected one to the
 * middle. The term and progress texts are worked out again for each selection.
 */
namespace Torvane0.Outgame;

partial class ChallengeScreen : IChallengeToggleDelegate
{
    public ChallengeToggleData[] ToggleDatas { get; private set; } = [];

    private ChallengeEntity[] ToggleSheets => Array.ConvertAll(ToggleDatas, toggle => toggle.ChallengeEntity!);

    /// <summary>
    /// Only the sheet at selectedIndex is asked for its selected state. With three sheets and index
    /// 1, the calls pass false, true, false.
    /// </summary>
    public static ChallengeToggleData[] GenerateToggleDatas(ChallengeEntity[] datas, int selectedIndex) =>
        [.. datas.Select((sheet, i) => new ChallengeToggleData(sheet, (ChallengeToggleState)sheet.GetToggleState(i == selectedIndex)))];

    /// <summary>A sheet that is not among them selects the first.</summary>
    public static ChallengeToggleData[] GenerateToggleDatas(ChallengeEntity[] datas, ChallengeEntity challengeEntity) =>
        GenerateToggleDatas(datas, Math.Max(Array.FindIndex(datas, sheet => sheet.id == challengeEntity.id), 0));

    public async Task ReloadTogglesAsync(CancellationToken cancellationToken)
    {
        var toggles = _togglesContent.Content.FitCells<ChallengeToggle, ChallengeToggleData>(PrefabsType.ChallengeToggle, ToggleDatas);
        foreach (var (toggle, data) in toggles.Zip(ToggleDatas))
        {
            toggle.Delegate = this;
            toggle.Data.OnNext(data);
        }

        // The strip has its size only once it has been shown.
        await Wait.NextFrame(cancellationToken);
        // A toggle may have gone or received other data during the wait, so this checks that it is
        // alive and reads its current value.
        if (Array.Find(toggles, toggle => toggle.IsAlive && IsOn(toggle.Data.Value)) is { } selected)
            CentreOn(selected.Node);
    }

    public void ChallengeToggleTapped(ChallengeToggle selectedToggle)
    {
        // Ignores a toggle that has no sheet or is locked.
        if (selectedToggle.Data.Value is not ({ } sheet, not ChallengeToggleState.Locked))
            return;
        ToggleDatas = GenerateToggleDatas(ToggleSheets, sheet);
        ChallengeService.CurrentAttackType = sheet.AttackType();
        _scroller.JumpTo(0);
        ReloadTextProgressAll();
        ReloadTogglesAsync(Lifetime).Forget();
        ReloadChallenges(Lifetime).Forget();
        RefreshTermText();
    }

    public void RefreshTermText()
    {
        // The first arm that fits wins. A season's sheet shows the running season's term, if there
        // is one. A beginner day shows the term of the first day, whichever day is selected. Other
        // sheets show their own, and a null leaves the text as it was.
        CommonUnlockEntity? term = SelectedChallenge switch
        {
            var sheet when ChallengeService.IsSeason(sheet) && EventGameService.GetNowSeason() is { id: > 0 } season => season,
            var sheet when sheet.AttackType().IsBeginnerDay() =>
                MasterDatas.List<ChallengeEntity>().Find(day => day.AttackType() == ChallengeAttackType.BeginnerDay1),
            var sheet => sheet,
        };
        if (term is not null)
            _textTerm.Text = MWUtil.Time.ConvertDateToString(term.StartDateTime, term.EndDateTime, TimeFormatType.Full);
    }

    public void ReloadTextProgressAll()
    {
        // Counts the missions of all sheets in the strip, not just the selected one.
        var missions = ToggleSheets.SelectMany(sheet => ChallengeService.GetDetailsByChallengeList(sheet)).ToList();
        var received = missions.Count(mission => ChallengeService.GetPlayerData(mission.id).IsReceived);
        _textProgressAll.Text = $"クエスト完了:{received}/{missions.Count}";
        _textProgressAll.Node.Parent!.Active = ChallengeService.CurrentAttackType.IsBeginnerDay();
    }

    private static bool IsOn(ChallengeToggleData toggle) => toggle.State == ChallengeToggleState.On;

    private void CentreOn(Node toggle)
    {
        // Adds the width and gap of each toggle before this one. With toggles 100 wide, the third
        // starts at 2 × 108 = 216. In a strip 500 wide the jump goes to 216 + (100 - 500) / 2 =
        // 16, which puts the toggle's middle at the strip's middle.
        var before = _togglesContent.Content.Children.TakeWhile(child => child != toggle).Sum(child => child.Size.X + ToggleGap);
        _togglesContent.JumpTo(before + (toggle.Size.X - _togglesContent.Node.Size.X) / 2);
    }
}
