/*
 * Builds the node tree of a tower's cell and keeps hold of the parts that Refresh fills in later,
 * such as the lock and its text.
 */
namespace Torvane0.Outgame;

partial class CellTowerSelect
{
    private RewardCellTowerSelect[] _rewards = [];
    private ImageRefresher _thumbnail = null!;
    private Label _textName = null!;
    private Node _lock = null!;
    private Label _textLock = null!;
    private Button _Button = null!;
    private Node _imageNew = null!;

    protected override Node Layout()
    {
        // The length of this array caps the rewards shown, as RefreshRewards loops over it: a
        // third highlighted floor is left out.
        _rewards = [Node.Create<RewardCellTowerSelect>(), Node.Create<RewardCellTowerSelect>()];
        return _Button = Tappable(Box(
            592, 208,
            _thumbnail = Node.Create<ImageRefresher>().Filling(),
            _textName = Outlined(size: Theme.TextTitle).Aligned(Anchor.Left).Sized(376, 56).At(Anchor.TopRight, -16, -24),
            Row(_rewards[0], _rewards[1]).Gap(8).Snug().At(Anchor.BottomRight, -20, 22),
            _imageNew = Chip("NEW", Theme.Rose).At(Anchor.TopLeft, 16, -16),
            _lock = Cover(Pill(Icon("Lock", 40), _textLock = Outlined()).Tall(64)).Filling(6)));
    }
}
