/*
 * Shows the top 30 of the ranking that Data names, together with the player's own place. Data has
 * to be filled before OnStart, which starts LoadAsync; that fetches the lines and writes them back
 * into Data, and a change of Data runs Refresh. The list draws its rows through the IListSource
 * methods. A row that has read its player's profile hands it back, so that it is at hand when the
 * line scrolls into view again.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The best of a grand prix, as the score server has them.</summary>
public partial class PopupGPRaceRanking : BasePopup, IPopupRaceGp, IListSource, IRankingCellDelegate
{
    private const int ListedCount = 30;

    private bool _isLoaded;

    public ReactiveProperty<PopupGPRaceRankingData> Data { get; } = new();

    /// <summary>
    /// The stored list is null until the load succeeds, which reads as no rows.
    /// </summary>
    private List<RankingCellData> Lines => Data.Value.RankingProfileCellDatas ?? [];

    public int GetNumberOfCells(RecyclingList list) => Lines.Count;

    public float GetCellViewSize(RecyclingList list, int dataIndex) => RankingCell.Height;

    /// <summary>
    /// The tuple is assigned from left to right, so the cell knows its delegate before the new data
    /// starts its refresh.
    /// </summary>
    public ListCell GetCellView(RecyclingList list, int dataIndex) =>
        list.GetCellView<RankingCell>(cell => (cell.Delegate, cell.Data.Value) = (this, Lines[dataIndex]));

    public void RaceRankingProfileCellViewTapped(RankingCellData data)
    {
        if (!data.IsBlue)
            data.MetaData.ShowSkin();
    }

    // Kept in place, since a reload would throw the player back to the top of the list.
    public void DownloadRankingDataCompleted(RankingCellData data)
    {
        if (Lines.FindIndex(line => line.Dto.RankingImageId == data.Dto.RankingImageId) is >= 0 and var index)
            Lines[index] = data;
    }

    public void Refresh(PopupGPRaceRankingData data)
    {
        _Title.Text = data.Title;
        _textTerm.Text = MWUtil.Time.ConvertDateToString(data.StartDateTime, data.EndDateTime, TimeFormatType.Full);
        SetTextRank(data.Rank);
        _textBestTime.Text = data.ScoreDetail;
        _imageRefresher.Node.Parent!.SetActive(!string.IsNullOrEmpty(data.ImagePath));
        _imageRefresher.RefreshAddressablesAsync(Node, data.ImagePath).Forget();
        _vacancy.SetActive(_isLoaded && Lines.Count < RankingKit.PodiumPlaces);
        _spinner.SetActive(!_isLoaded);
        _scroller.ReloadData();
    }

    public virtual void SetTextRank(int rank) => _textRank.Text = $"現在順位 {RankingKit.Place(rank)}位";

    protected override void OnStart()
    {
        base.OnStart();
        _buttonRewards.OnClick.RefreshListenerWithSE(() => ShowRewards(Data.Value));
        _scroller.Source = this;
        LoadAsync(Lifetime).Forget();
        Data.Subscribe(Refresh).AddTo(this);
    }

    private static void ShowRewards(PopupGPRaceRankingData data)
    {
        if (data.IsBlue)
        {
            Open<PopupGatherRankingReward>()?.Data.Value =
                new(GatherRankingRewardDataUtil.OfGroup(data.RewardGroupId), data.StartDateTime, data.EndDateTime);
        }
        else
        {
            Open<PopupReward>()?.InitGpRace(data.RewardGroupId);
        }
    }

    private async Task LoadAsync(CancellationToken cancellation)
    {
        var data = Data.Value;
        var (result, lines) = await EventGameService
            .FetchRankingListTopAsync(data.RankingId, ListedCount, canGetPn: true, cancellation).OrFailure();
        // OrFailure turns a cancelled fetch into a failed one, so the token is asked again before
        // a node is touched.
        cancellation.ThrowIfCancellationRequested();
        _spinner.SetActive(false);
        if (result.HasFailed())
        {
            Log.Error($"Ranking {data.RankingId} was not fetched: {result}");
            _failure.SetActive(true);
            return;
        }

        // Set before Data below, since that assignment runs Refresh, which reads it to decide on
        // the vacancy text and the spinner.
        _isLoaded = true;
        // The stored place is as old as the last look.
        var rank = lines.Find(line => line.IsSelf) is { Rank: > 0 and var listed } ? listed : data.Rank;
        // With a stored rank of 12 and an own line at rank 9, the popup shows 9; a player who is
        // not among the fetched lines keeps 12.
        Data.Value = Data.Value with { Rank = rank, RankingProfileCellDatas = lines.ConvertAll(Line) };

        // With IsBlue the score is shown as points; otherwise it is converted to seconds with two
        // decimals.
        RankingCellData Line(RankingDto line) => new(
            line, data.IsBlue, data.ScoreDetailTitle,
            data.IsBlue ? $"{line.Score64}pt" : $"{RaceService.ConvertScoreToRapTime(line.Score64):f2}秒");
    }
}
