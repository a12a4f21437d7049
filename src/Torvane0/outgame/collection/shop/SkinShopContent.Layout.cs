/*
 * Builds the card of a skin shop item and keeps its parts in fields for the refresh code to fill.
 * The coin button, the ticket button and the video button are all created here, and a refresh then
 * shows the one that fits the item's cost type. The video button lies under the text row, which is
 * why such a card needs the greater height.
 */
namespace Torvane0.Outgame.SkinShop;

partial class SkinShopContent
{
    /// <summary>The height of a card that has the videos' gauge and button under its text.</summary>
    public const float VideoHeight = 304;

    private Label _textName = null!, _textWord = null!, _textProgress = null!, _textCoinPrice = null!, _textPurchaseLimit = null!;
    private Label _textMax = null!;
    private Button _btnCoin = null!, _btnSkinExchangeTicket = null!;
    private Image _shadow = null!, _badgeSkinExchangeTicket = null!;
    /// <summary>
    /// The chip around _textMax. It also carries the reasons why an item is of no use now, not just
    /// the mark of a finished skin.
    /// </summary>
    private Node _shadowSkinMax = null!, _soldOut = null!;
    private RarityStars _stars = null!;
    private RewardThumbnail _rewardThumbnail = null!, _rewardThumbSkinExchange = null!;
    private ShopVideoButton _shopVideoButton = null!;
    private AttackAdSkipIcon _attackAdSkipIcon = null!;

    /// <summary>
    /// Arguments are evaluated from left to right, and the skip icon takes the button out of
    /// _shopVideoButton, so the video button must stay ahead of it.
    /// </summary>
    protected override Node Layout() => Offer(
        _rewardThumbnail = Node.Create<RewardThumbnail>().Sized(PictureSize).Holding(
            _stars = Node.Create(new RarityStars(26)).At(Anchor.Bottom, 0, -8),
            _shadowSkinMax = Chip(_textMax = Outlined(size: Theme.TextSmall), Theme.Amber).At(Anchor.TopLeft, -6, 6),
            _soldOut = Chip("売り切れ", Theme.Rose).At(Anchor.Center)),
        Column(
            Row(
                Details(_textName = NameText(), _textWord = NoteText(), _textProgress = NoteText(), _textPurchaseLimit = NoteText()),
                _btnCoin = PriceButton("Icons/Reward/Coin", _textCoinPrice = Outlined()),
                _btnSkinExchangeTicket = TicketButton()).Gap(8),
            _shopVideoButton = Node.Create<ShopVideoButton>().Stretched(),
            _attackAdSkipIcon = Node.Create(new AttackAdSkipIcon(_shopVideoButton.Button)).At(Anchor.TopRight, -8, -8)).Gap(8),
        _shadow = Veil());

    /// <summary>
    /// The ticket's picture is made untappable, so that a tap on it counts for the button around
    /// it.
    /// </summary>
    private Button TicketButton() => FaceButton(
            Tone.Teal, _rewardThumbSkinExchange = Node.Create<RewardThumbnail>().Untappable().Sized(48), Outlined("交換"))
        .Padded(new Insets(12, 0, 12, ButtonLook.Depth)).Sized(160, 76).Named("Exchange").Holding(_badgeSkinExchangeTicket = Badge());
}
