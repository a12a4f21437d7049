/*
 * Shows one sheet of missions as a recycled list and pays out its rewards. SelectedChallenge picks
 * the sheet, ReloadChallenges turns it into Datas, and the list pulls its rows from Datas through
 * the IListSource methods. Taps on a row come back through the delegate methods to
 * ChallengeActions, and a payout ends in Reload, which refreshes the current tab button. OnStart
 * wires all this and leaves the first load to InitAsync, which waits for the master data.
 */
namespace Torvane0.Outgame;

/// <summary>The missions of one sheet at a time, under the tabs of the mode that is on.</summary>
[Prefab(PrefabsType.Challenge)]
public sealed partial class ChallengeScreen : OutgameBaseScreen, IListSource, IChallengeContentDelegate
{
    private const float RowPitch = 120;

    public ChallengeDetailEntity[] Datas { get; private set; } = [];

    /// <summary>
    /// An attack type other than None wins over the tab. Under Special the toggle that is on
    /// decides; if none is on, Array.Find gives a default value without a sheet, and Daily's sheet
    /// is used.
    /// </summary>
    public ChallengeEntity SelectedChallenge => (ChallengeService.CurrentAttackType, SelectedTab ?? TabTypeChallenge.Daily) switch
    {
        (not ChallengeAttackType.None and var type, _) =>
            MasterDatas.List<ChallengeEntity>().GetMaxPriority(sheet => sheet.AttackType() == type && MasterDatas.IsUnlock(sheet)),
        (_, TabTypeChallenge.Special) =>
            Array.Find(ToggleDatas, IsOn).ChallengeEntity ?? TabTypeChallenge.Daily.ToCategoryChallenge(),
        (_, var tab) => tab.ToCategoryChallenge(),
    };

    public async Task InitAsync(CancellationToken cancellationToken)
    {
        await ChallengeService.RefreshProgressesAsync(cancellationToken);
        await RefreshTabButtonsAsync(StartSheet(), cancellationToken, canKeepSelected: false);
        await ChallengeService.RefreshProgressesAsync(cancellationToken);
        // Cleared only after StartSheet has read it above, so that the next opening starts on
        // Daily again.
        ChallengeService.StartChallengeId = 0;
    }

    public async Task ReloadChallenges(CancellationToken cancellationToken)
    {
        await Wait.Until(() => HasFinishedStart, cancellationToken);
        // The row at the top is kept across the reload: an offset of 250 is cut down to row 2.
        var topRow = (int)(_scroller.Offset / RowPitch);
        Datas = ChallengeService.GetDetailsByChallengeList(SelectedChallenge);
        _scroller.ReloadData();
        _scroller.JumpToDataIndex(topRow);
        RefreshReceiveAll();
    }

    public int GetNumberOfCells(RecyclingList list) => Datas.Length;

    /// <summary>
    /// Cell and spacing together make RowPitch, the figure by which ReloadChallenges divides the
    /// offset.
    /// </summary>
    public float GetCellViewSize(RecyclingList list, int dataIndex) => RowPitch - list.Spacing;

    public ListCell GetCellView(RecyclingList list, int dataIndex) =>
        list.GetCellView<ChallengeContent>(row => ChallengeActions.Fill(row, Datas[dataIndex], this));

    public void ChallengeContentSuccessGetReward(ChallengeContentData data) => ChallengeActions.Receive(data, Datas, Reload);

    public void ChallengeContentTransitionButtonTapped(ChallengeContent challengeContent)
    {
        ChallengeActions.Follow(challengeContent);
        RefreshReceiveAll();
    }

    public void ChallengeContentDebugPlusButtonTapped() => Reload();

    protected override void OnStart()
    {
        base.OnStart();
        SetUpTabs();
        _scroller.Source = this;
        MasterDatas.OnMasterInited(this, () => CommonLoading.I.WhileAsync(() => InitAsync(Lifetime)).Forget());
        _buttonReceiveAll.OnClick.RefreshListenerWithSE(() => ChallengeActions.ReceiveAll(Datas, _buttonReceiveAll, () =>
        {
            Reload();
            GlobalEventDispatcher.Invoke(DispatchEventType.ReloadPlayerAttackDatas);
        }));
    }

    private static ChallengeEntity StartSheet()
    {
        var sheets = MasterDatas.List<ChallengeEntity>();
        if (ChallengeService.CurrentAttackType != ChallengeAttackType.None)
            return sheets.Find(sheet => sheet.AttackType() == ChallengeService.CurrentAttackType) ?? new();
        return ChallengeService.StartChallengeId < 1
            ? TabTypeChallenge.Daily.ToCategoryChallenge()
            : sheets.Get(ChallengeService.StartChallengeId);
    }

    private void RefreshReceiveAll() => _buttonReceiveAll.Interactable = ChallengeService.GetAllCanReceives(Datas).Count > 0;

    /// <summary>
    /// A payout may finish after the screen is gone, hence the check.
    /// </summary>
    private void Reload() => this.IfAlive()?.RefreshCurrentTabButtonAsync(Lifetime).Forget();
}
