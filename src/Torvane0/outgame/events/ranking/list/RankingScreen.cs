/*
 * Shows one of three rankings, from the top or around the player, with his own standing above it.
 * A tab runs ChangeRankingType, which starts with the top list; the mode buttons run
 * ChangeRankingModeAsync for the kind already chosen. That method fetches the lines, rebuilds the
 * rows and draws the standing again. _currentRankingType tells the buttons which kind is on view,
 * and _lastRequest tells a reply whether it is still wanted.
 */
namespace Torvane0.Outgame;

/// <summary>The season's, the five-player escape's and the total ranking, and the player's place in each.</summary>
[Prefab(PrefabsType.Ranking)]
public sealed partial class RankingScreen : OutgameBaseScreen, IRankingCellDelegate
{
    private const PrefabsType cellPrefab = PrefabsType.RankingProfile;

    private RankingType _currentRankingType;
    private int _lastRequest;

    /// <summary>Either way the player's own place is brought up to date.</summary>
    public static async Task<(RankAPIResult Result, List<RankingDto> Lines)> FetchRankingAsync(RankingType type, RankingMode mode)
    {
        var eventId = type.GetOwnEventId();
        if (mode == RankingMode.Self)
            return await EventGameService.FetchRankingListSelfAsync(eventId);

        // Waiting for a silent server once is enough.
        if ((await EventGameService.FetchRankingAsync(eventId)).Result == RankAPIResult.NetworkClientException)
            return (RankAPIResult.NetworkClientException, []);
        // Reached even if the first call failed in another way than NetworkClientException; that
        // result is dropped, and the list's own result counts.
        return await EventGameService.FetchRankingListTopAsync(eventId, limit: 0, canGetPn: true);
    }

    public void ChangeRankingType(RankingType type)
    {
        foreach (var (kind, tab) in Tabs)
        {
            tab.Button.Interactable = kind != type;
            tab.Line.SetActive(kind == type);
        }

        _btnRankRewardList.SetActive(type != RankingType.Total);
        _btnRankHistory.SetActive(type != RankingType.Total);
        ChangeRankingModeAsync(type, RankingMode.Top).Forget();
        // Shows the stored standing while the fetch is under way; it is drawn again once the reply
        // is in.
        RefreshMyProfile(type);
    }

    public async Task ChangeRankingModeAsync(RankingType type, RankingMode mode, CancellationToken cancellation = default)
    {
        RefreshBtnLineColor(_btnTop, mode == RankingMode.Top);
        RefreshBtnLineColor(_btnSelf, mode == RankingMode.Self);
        _currentRankingType = type;
        // If two quick taps make requests 4 and 5, _lastRequest is 5 when 4 answers, so the lines
        // of 4 are dropped, whichever reply comes first.
        var request = ++_lastRequest;
        var (result, lines) = await CommonLoading.I.WhileAsync(() => FetchRankingAsync(type, mode)).OrFailure();
        cancellation.ThrowIfCancellationRequested();
        // The button handlers pass no token, so a screen that is gone by the time of the reply is
        // caught here.
        if (!this.IsAlive || request != _lastRequest)
            return;

        // The old rows stay up until a reply is accepted. A failed fetch has no lines, so it
        // leaves the list empty but for the failure text.
        _scrollContent.DestroyChildren();
        foreach (var line in lines)
        {
            if (cellPrefab.InstantiateThis<RankingCell>(_scrollContent) is { } cell)
                (cell.Delegate, cell.Data.Value) = (this, new(line, IsBlue: false, "スコア", $"{line.Score64}pt"));
        }

        _failure.SetActive(result.HasFailed());
        _vacancy.SetActive(!result.HasFailed() && lines.Count < RankingKit.PodiumPlaces);
        RefreshMyProfile(type);
        await CentreOnAsync(mode == RankingMode.Self ? lines.FindIndex(line => line.IsSelf) : 0);
    }

    public void RefreshMyProfile(RankingType type)
    {
        if (!this.IsAlive)
            return;

        var row = PlayerDatas.List<PlayerEventEntity>().Get(type.GetOwnEventId());
        _textMyRank.Text = $"<size=60>{RankingKit.Place(row.Rank)}</size>位";
        _textBattleCount.Text = $"対戦数:{row.BattleCount}";
        _textScore.Text = $"スコア:{row.GetScore()}";
        _textTerm.SetActive(type != RankingType.Total);

        var escape = EventGameService.GetNowDravikFiveEvent();
        // A season's term comes from the event of the player's row. The total ranking takes the
        // escape's branch as well, but its term label is hidden.
        if ((type == RankingType.Season ? EventGameService.GetEvent(row.EventId) : (CommonUnlockEntity?)escape) is { } term)
            _textTerm.Text = term.Term();
        if (type != RankingType.DravikFive)
            _imageMyRank.SetTextureByPath(row.GetRankTitle().TexturePath());
        else if (escape is { RankingId: > 0 })
            _imageMyRank.SetTextureByPath(row.PlatePath());
    }

    public void RaceRankingProfileCellViewTapped(RankingCellData data) => data.MetaData.ShowSkin();

    public void DownloadRankingDataCompleted(RankingCellData data)
    {
        // The rows are not recycled, so each keeps its own profile.
    }

    protected override void OnCreate()
    {
        foreach (var (kind, tab) in Tabs)
            tab.Button.OnClick.RefreshListenerWithSE(() => ChangeRankingType(kind));
        // The handlers read the kind at the tap, so they need no renewal when the tab changes.
        _btnRankHistory.OnClick.RefreshListenerWithSE(() => BasePopup.Open<PopupRankHistory>()?.Init(_currentRankingType));
        _btnRankRewardList.OnClick.RefreshListenerWithSE(() => BasePopup.Open<PopupReward>()?.Init(_currentRankingType));
        _btnRankDetail.OnClick.RefreshListenerWithSE(() =>
        {
            // RankingDetailScreen reads this id when it fills itself, so it is set before the
            // transition.
            EventGameService.FocusedEventId = _currentRankingType.GetOwnEventId();
            OutgameScreenType.RankingDetail.Transition();
        });
        _btnTop.OnClick.RefreshListenerWithSE(() => ChangeRankingModeAsync(_currentRankingType, RankingMode.Top).Forget());
        _btnSelf.OnClick.RefreshListenerWithSE(() => ChangeRankingModeAsync(_currentRankingType, RankingMode.Self).Forget());
        MasterDatas.OnMasterInited(this, () => ChangeRankingType(RankingType.Season));
    }

    private async Task CentreOnAsync(int row)
    {
        // The list has its length only once the new rows have been laid out.
        await Wait.NextFrame(Lifetime);
        // The row pitch is 94 + 8 = 102. In a view 600 long, row 10 has its middle at 10.5 * 102 =
        // 1071, so the list jumps to 771.
        _scroll.JumpTo((row + 0.5f) * (RankingCell.Height + RowGap) - _scroll.ViewLength / 2);
    }
}
