using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

/// <param name="IsPresentationLotteryTerm">Until then the winning number is secret.</param>
public sealed record SampleLotteryPrizeRewardDTO(
    LotteryPrizeDTO LotteryPrizeDTO, IReadOnlyList<PrizeItemDTO> PrizeList, bool IsPresentationLotteryTerm);

/// <summary>What each grade of the event asks of a ticket, and what it pays.</summary>
[Template(SampleConst.Prefabs + nameof(SampleLotteryPrizeListPopup))]
public sealed class SampleLotteryPrizeListPopup : SamplePopupBase
{
    private SampleLotteryPrizeListController _controller = null!;

    public void Setup(IEnumerable<SampleLotteryPrizeRewardDTO> list)
    {
        _controller.SetupController(list);
        Show();
    }

    protected override Node Layout() =>
        ListDialog("賞品一覧", _controller = Node.Create<SampleLotteryPrizeListController>().Tall(800).Growing(0));
}
