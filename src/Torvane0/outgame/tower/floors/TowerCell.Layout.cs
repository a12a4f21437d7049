/*
 * Builds the look of a floor as one tappable box and keeps its parts for the rest of the class and
 * its subclasses to fill. The unit after the floor number and the ticket icon come from virtual
 * properties.
 */
namespace Torvane0.Outgame;

partial class TowerCell
{
    protected Button _btnCell = null!;
    protected ImageRefresher _banner = null!;
    protected Image _iconLock = null!;
    protected Node _maskLock = null!;
    protected Node _clearNoti = null!;
    protected Label _textFloor = null!;
    protected Label _textTicket = null!;
    protected Label _textTitleTicket = null!;

    private Image _highlight = null!;

    protected RewardThumbnail Thumbnail { get; private set; } = null!;

    protected virtual string FloorUnit => "F";

    /// <summary>
    /// Layout reads this once to make the icon, so a value that changes later does not reach the
    /// picture.
    /// </summary>
    protected virtual string TicketIcon => "Icons/Reward/TowerTicket";

    /// <summary>
    /// The lock cover, highlight and CLEAR chip are all created whatever the floor's state, so
    /// showing the right ones is left to later code.
    /// </summary>
    protected override Node Layout() => _btnCell = Tappable(Box(
        432, 144,
        _banner = Node.Create<ImageRefresher>().Named("banner").Filling(),
        Pill(_textTitleTicket = Caption("必要"), Icon(TicketIcon, 32), _textTicket = Outlined())
            .Named("Ticket").Gap(4).Padded(12, 0).Tall(40).At(Anchor.BottomLeft, 10, 10),
        _maskLock = Cover(_iconLock = Icon("Lock", 56)).Filling(5),
        _highlight = Highlight().Filling(-4),
        Row(_textFloor = GoldText(), GoldText(FloorUnit, Theme.TextLarge).Tall(44))
            .Named("MissionNumber").Gap(0).Aligned(Anchor.Bottom).Snug().At(Anchor.TopLeft, 24, -12),
        _clearNoti = Chip("CLEAR", Theme.Teal).At(Anchor.Top, 0, 12),
        Thumbnail = Node.Create<RewardThumbnail>().Sized(96).At(Anchor.Right, -20)));
}
