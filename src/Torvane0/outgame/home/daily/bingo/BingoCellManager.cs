/*
 * Runs the bingo card. Each new Data value starts RefreshAsync, which stamps the cells, waits for
 * the stamps to land, lights the lines and then has the delegate pay, missions first and lines
 * after. The static helpers derive cells, lines and the number of new lines from the data alone.
 * Stored lines serve as the record of what has been paid, so a refresh that was cut short finds
 * the unpaid lines still owed the next time.
 */
namespace Torvane0.Outgame;

public sealed record BingoCellManagerData(PopupBingoData PopupBingoData, int LastBingoCount = 0);

public interface IBingoCellManagerDelegate : IBingoCellDelegate
{
    /// <summary>
    /// Awaited by the card, so the line rewards start only after this has finished.
    /// </summary>
    Task ChallengeContentSuccessGetRewardAsync(ChallengeContentData[] datas, CancellationToken cancellationToken);

    /// <summary>Pays the new lines, of which there may be none, and stores them; then pays the whole card if that is due.</summary>
    Task BingoCellManagerSuccessGetBingoRewardAsync(BingoCellManagerData data, int bingoCount, CancellationToken cancellationToken);
}

/// <summary>The card: stamps what has been achieved, lights the lines, and asks its delegate for whatever is owed.</summary>
public sealed class BingoCellManager : Component, IBingoCellDelegate
{
    public const int CellCount = 9;

    private readonly BingoCell[] _cells = new BingoCell[CellCount];
    private BingoReward _bingoRewardBingo = null!;
    private BingoReward _bingoRewardComplete = null!;
    private BingoLineManager _lineManager = null!;

    public ReactiveProperty<BingoCellManagerData?> Data { get; } = new();

    public IBingoCellManagerDelegate? Delegate { get; set; }

    /// <summary>A cell that has no mission is never stamped.</summary>
    public static BingoCellData[] GenerateCellDatas(BingoCellManagerData data, int size) => [.. Enumerable.Range(0, size).Select(index =>
        new BingoCellData(
            data.PopupBingoData.BingoTerm,
            index,
            data.PopupBingoData.ChallengeDetails.ElementAtOrDefault(index) is { } detail
                ? new(detail, ChallengeContent.GetStateType(detail))
                : default))];

    /// <summary>
    /// Gives one entry per line type in the enum's order; old and new lines are matched by
    /// position, so stored lines have to keep that order.
    /// </summary>
    public static BingoLineData[] GenerateBingoLineDatas(BingoCellData[] cellDatas) =>
        [.. Enum.GetValues<BingoLineType>().Select(type => new BingoLineData(type, type.CanShow(cellDatas)))];

    /// <summary>
    /// Counts lines that show now but did not before: with 0, 3 and 6 now and only 0 before, the
    /// result is 2. A position missing from the old array counts as not shown.
    /// </summary>
    public static int CalcBingoCount(BingoLineData[] newBingoLineDatas, BingoLineData[] oldBingoLineDatas) =>
        newBingoLineDatas.Where((line, i) => line.CanShow && !oldBingoLineDatas.ElementAtOrDefault(i).CanShow).Count();

    public void ChallengeContentDebugPlusButtonTapped() => Delegate?.ChallengeContentDebugPlusButtonTapped();

    /// <summary>
    /// Creating the cells here also fills _cells, which every refresh relies on.
    /// </summary>
    protected override Node Layout() => Column(
        Box(528, 528, [
            Sliced("UI/Kit/Well").Filling(),
            .. Enumerable.Range(0, CellCount).Select(Cell),
            _lineManager = Node.Create<BingoLineManager>()]),
        Row(
            _bingoRewardBingo = Node.Create(new BingoReward("1列ごとに")).Wide(260),
            _bingoRewardComplete = Node.Create(new BingoReward("コンプリート")).Wide(260)).Gap(8)).Gap(8);

    /// <summary>
    /// The property starts as null, which is skipped; the work is tied to the component's lifetime.
    /// </summary>
    protected override void OnCreate() => Data.WhereNotNull().Subscribe(data => RefreshAsync(data, Lifetime).Forget()).AddTo(this);

    private Node Cell(int index)
    {
        var centre = BingoCell.Centre(index);
        return _cells[index] = Node.Create(new BingoCell { Delegate = this }).At(Anchor.Center, centre.X, centre.Y);
    }

    private async Task RefreshAsync(BingoCellManagerData data, CancellationToken cancellationToken)
    {
        var card = data.PopupBingoData;
        _bingoRewardBingo.Data.Value = card.LineReward;
        _bingoRewardComplete.Data.Value = card.CompleteReward;
        var cells = GenerateCellDatas(data, CellCount);
        var lines = GenerateBingoLineDatas(cells);
        // Lines must not light up before the stamps that complete them have landed.
        await StampAsync(cells, cancellationToken);

        // A new line is stored only with its reward, so that leaving before that loses nothing.
        var paid = card.StoredLines;
        _lineManager.Data.Value = new(lines);
        card.StoreLines(lines.Zip(paid, (line, old) => line with { CanShow = line.CanShow && old.CanShow }));
        PlayerDatas.SaveAsync([typeof(PlayerBingoLineEntity), typeof(PlayerBingoStampEntity)]).Forget();
        // Without a delegate the card is still drawn and saved, but nothing is paid.
        if (Delegate is null)
            return;

        // Uses the states read at the start of this refresh, and leaves out missions already
        // collected.
        ChallengeContentData[] receivable =
            [.. cells.Select(cell => cell.ChallengeContentData).Where(cell => cell.StateType == ChallengeContentStateType.Receivable)];
        if (receivable.Length > 0)
            await Delegate.ChallengeContentSuccessGetRewardAsync(receivable, cancellationToken);
        // Called even for a count of 0, since the whole card's reward may be due while no line is
        // new. The count compares with the lines read before the store above.
        await Delegate.BingoCellManagerSuccessGetBingoRewardAsync(data, CalcBingoCount(lines, paid), cancellationToken);
    }

    private async Task StampAsync(BingoCellData[] cells, CancellationToken cancellationToken)
    {
        // All cells get their data before any waiting, so that new stamps drop together. A cell
        // without a mission is hidden.
        foreach (var (cell, data) in _cells.Zip(cells))
        {
            cell.SetActive(data.ChallengeContentData.Detail is not null);
            cell.Data.OnNext(data);
        }

        // With no new stamp there is neither sound nor delay; several new ones share a single
        // sound.
        if (!_cells.Any(cell => cell.IsStampAnimationNow))
            return;
        GAM.I?.PlaySeAsync("se_bingo_stamp").Forget();
        await Wait.While(() => _cells.Any(cell => cell.IsStampAnimationNow), cancellationToken);
    }
}
