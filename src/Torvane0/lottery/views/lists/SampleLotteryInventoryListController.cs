/*
 * Sets up the grid of held tickets and plays one select sound for a tap or a long tap alike.
 */
namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

/// <summary>Held tickets, three to a row.</summary>
public sealed class SampleLotteryInventoryListController
    : SampleAnimationController<SampleLotteryInventoryDTO, SampleLotteryInventoryListCellView, SampleLotteryInventoryListRowCellView>
{
    internal const int _rowCellMax = 3;

    protected override int NumberOfCellsPerRow => _rowCellMax;

    protected override float CellViewSize => 76;

    public void SetupController(IEnumerable<SampleLotteryInventoryDTO> data, bool isPlay)
    {
        // Set before the data goes in, so the flag is already right when the base class starts on
        // the rows.
        _isPlay = isPlay;
        SetupController(data);
    }

    protected override void OnCreate() =>
        OnSelect.Merge(OnSelectByLongTap).Subscribe(_ => LotterySound.Play(SampleConst.SE.Select)).AddTo(this);
}
