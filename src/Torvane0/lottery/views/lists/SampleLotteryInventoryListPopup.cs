/*
 * Shows the tickets a player holds, with their number against the limit. Setup fills the count and
 * the list, chooses between the list and the empty message, and opens the popup last. Layout must
 * have created those nodes by then.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

/// <summary>A held ticket, and the character that its set stands for.</summary>
public sealed record SampleLotteryInventoryDTO(LotteryDTO LotteryDTO, int CharacterId);

/// <summary>The tickets that the player holds.</summary>
[Template(SampleConst.Prefabs + nameof(SampleLotteryInventoryListPopup))]
public sealed class SampleLotteryInventoryListPopup : SamplePopupBase
{
    private SampleLotteryInventoryListController _controller = null!;
    private Label _lotteryCountText = null!;
    private Node _empty = null!;

    public void Setup(IReadOnlyList<SampleLotteryInventoryDTO> list, PublishLimitDTO currentLimitDto)
    {
        // Three tickets under a limit of ten read 3/10.
        _lotteryCountText.Text = $"{list.Count}/{currentLimitDto.LimitValue}";
        _controller.SetupController(list, isPlay: false);
        // Exactly one of the two is active, whatever an earlier Setup left.
        _controller.SetActive(list.Count > 0);
        _empty.SetActive(list.Count == 0);
        Show();
    }

    protected override Node Layout() => ListDialog("所持くじ", Column(
        Pill(Icon("Icons/Reward/LotteryTicket", 40), _lotteryCountText = Outlined()),
        _controller = Node.Create<SampleLotteryInventoryListController>().UpTo(600),
        _empty = Column(Picture(LotteryLook.Parts + "Audience", 480, 144), Paragraph("まだくじを持っていません。\nチャレンジで集めよう！"))));
}
