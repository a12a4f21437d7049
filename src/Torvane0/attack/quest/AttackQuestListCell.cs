/*
 * Shows one dungeon with its banner, badge, lock and ranking, and passes taps on to the list.
 * Setting Data runs Refresh, and a frame timer runs it again with the same data, so that the
 * opening period, the lock and the badge stay up to date without an event. The cell is itself the
 * delegate of its lock mask and its ranking view. The rank is requested from the server once per
 * cell.
 */
namespace Torvane0.Outgame;

/// <summary>The dungeon of a cell; none for an empty one.</summary>
public readonly record struct AttackQuestListCellData(AttackDungeonEntity? Dungeon);

/// <summary>The list that a dungeon's cell stands in.</summary>
public interface IAttackQuestListCellDelegate
{
    void AttackQuestListCellTapped(AttackQuestListCellData cellData);

    void HelpAttackQuestListCellTapped(AttackQuestListCellType cellType);

    bool CanShowAttackQuestListCellBadge(AttackQuestListCellData data);
}

/// <summary>One dungeon's banner, locked until the player has come far enough.</summary>
[Prefab(PrefabsType.AttackQuestListCell)]
public sealed partial class AttackQuestListCell : Component, ILockMaskDelegate, IAttackQuestListRankingViewDelegate
{
    private const int PeriodFrames = 60;

    private bool _hasFetchedRanking;

    public ReactiveProperty<AttackQuestListCellData> Data { get; } = new();

    public IAttackQuestListCellDelegate? Delegate { get; set; }

    public bool CanShowLockMaskIcon => true;

    public bool CanShowLockMask => Dungeon?.IsLocked() ?? false;

    /// <summary>
    /// Counts units above level 0, such as "3/10". For stage progress the row before unlock_stage
    /// is named, so 11 shows the area and stage of wave 10. The "is var" pattern always matches and
    /// only names that row. Any other unlock type shows nothing when IsPrd is set, and an error
    /// word otherwise.
    /// </summary>
    public string DescriptionLockMask => Dungeon is not { } dungeon ? "" : dungeon.UnlockType() switch
    {
        AttackDungeonUnlockType.SkinCount =>
            $"ヴォルゲ数達成で開放 {PlayerDatas.List<PlayerAttackBlueEntity>().Count(unit => unit.Level > 0)}/{dungeon.unlock_stage}",
        AttackDungeonUnlockType.StageProgress when MasterDatas.List<AttackWaveEntity>().Get(dungeon.unlock_stage - 1) is var wave =>
            $"{wave.area_id}-{wave.stage_id}クリアで開放",
        _ => ApplicationExtension.IsPrd ? "" : "エラー",
    };

    private AttackDungeonEntity? Dungeon => Data.Value.Dungeon;

    public void Refresh(AttackQuestListCellData data)
    {
        // An empty cell keeps its look; this also covers the default data before the list assigns
        // any.
        if (data.Dungeon is not { } dungeon)
            return;

        // Hides the cell when its dungeon is no longer open, without waiting for the list to be
        // rebuilt.
        SetActive(MasterDatas.IsUnlock(dungeon));
        _buttonMain.Interactable = !CanShowLockMask;
        (_textTitle.Text, _textDescription.Text) = (dungeon.title, dungeon.description);
        _textDescription.SetActive(!CanShowLockMask);
        _imageBg.RefreshAddressablesAsync(Node, dungeon.BannerPath(), Color.Black).Forget();
        _imageBadge.SetActive(!CanShowLockMask && (Delegate?.CanShowAttackQuestListCellBadge(data) ?? false));

        _warBonus.SetActive(dungeon.gather_bonus_group_id > 0 && !CanShowLockMask);

        var ranked = PlayerDatas.List<PlayerEventEntity>().Get(dungeon.ranking_id);
        _rankingView.Data.Value = new(dungeon.ranking_id, ranked.Rank, ranked.GetScore());
        _rankingView.SetActive(dungeon.IsLimited() && dungeon.ranking_id > 0 && !CanShowLockMask);
        if (_hasFetchedRanking || dungeon.ranking_id < 1)
            return;

        // Set before the request starts, so the next periodic refresh does not send a second one.
        // It stays set after a failure, so a failed request is not repeated.
        _hasFetchedRanking = true;
        FetchRankingAsync(dungeon.ranking_id, Lifetime).Forget();
    }

    public void AttackQuestListRankingViewTapped(AttackQuestListRankingViewData data)
    {
        // Without a dungeon no popup is opened, because that is tested first.
        if (Dungeon is not { } dungeon || BasePopup.Open<PopupAttackAllOutWarRanking>() is not { } popup)
            return;

        popup.Data.Value = new(
            dungeon.title, data.RankingId, data.Rank, $"累計獲得pt {data.Score}pt".Yellow(), dungeon.StartDateTime, dungeon.EndDateTime,
            dungeon.rank_reward_group_id, ScoreDetailTitle: "累計獲得pt", IsBlue: true, ImagePath: dungeon.BannerPath());
    }

    protected override void OnStart()
    {
        _buttonMain.OnClickAsObservableWithSE().Subscribe(_ => Delegate?.AttackQuestListCellTapped(Data.Value)).AddTo(this);
        // A cell without a dungeon asks for the help on the coin type.
        _buttonHelp.OnClick.RefreshListenerWithSE(
            () => Delegate?.HelpAttackQuestListCellTapped(Dungeon?.DungeonType() ?? AttackQuestListCellType.AttackQuestListCellType_Coin));
        _rankingView.Delegate = this;
        // Subscribing also delivers the current value, so data assigned before the start is shown
        // at once.
        Data.Subscribe(Refresh).AddTo(this);
        _lockMask.Delegate.Value = this;
        Observable.IntervalFrame(PeriodFrames).Subscribe(_ => Refresh(Data.Value)).AddTo(this);
    }

    // The list comes in first: its opening frames have no room for a request.
    private async Task FetchRankingAsync(int rankingId, CancellationToken cancellation)
    {
        await Wait.Seconds(Motion.FadeIn.Length, cancellation);
        var (result, rank) = await EventGameService.FetchRankingAsync(rankingId, "", cancellation);
        // The cell may have gone during the request, so this stops before its view is touched.
        cancellation.ThrowIfCancellationRequested();
        // Reads the view's data after the wait and replaces only the rank, so a score refreshed in
        // the meantime is kept.
        if (result == RankAPIResult.Success)
            _rankingView.Data.Value = _rankingView.Data.Value with { Rank = rank };
        else
            Log.Warning($"The rank in {rankingId} was not fetched: {result}");
    }
}
