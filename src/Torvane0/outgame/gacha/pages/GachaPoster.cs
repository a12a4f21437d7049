/*
 * Draws a gacha page's banner with up to four prizes along its foot, and offers helpers that place
 * it above the page's controls. Layout builds an empty picture and prize row, and Show fills them
 * for a term and may be called again for another. GachaContent owns the poster and attaches the
 * tap listener to Button.
 */
namespace Torvane0.Outgame;

/// <summary>The large picture of a gacha page, with the machine's best prizes along its foot.</summary>
public sealed class GachaPoster : Component
{
    /// <summary>
    /// The band made by Obi is a little wider than this, so that it juts out past the poster.
    /// </summary>
    public const float Width = 576;
    private const float Height = 400;
    private const int ShownPrizes = 4;

    private Image _picture = null!;
    private Node _prizes = null!;

    /// <summary>
    /// Covers the whole picture. The prize thumbnails are untappable and leave the tap to it.
    /// </summary>
    public Button Button { get; private set; } = null!;

    /// <summary>A page: its poster, and its controls in the room that is left.</summary>
    public static Node Page(Node poster, ReadOnlySpan<Node?> controls) =>
        new Node("Page", Column(poster, Column(controls).Gap(12).Growing()).Gap(Theme.Margin).Filling(new Insets(32, 0)))
            .With(new Image { IsBlankWithoutSprite = true });

    /// <summary>The band across the poster's lower edge.</summary>
    public static Node Obi(Label text) => Row(Sliced("UI/Gacha/Obi").Filling(), text)
        .Named("Obi").Padded(36, 0).Sized(Width + Theme.Gap, 52).At(Anchor.Bottom, 0, -Theme.Gap);

    public void Show(string picturePath, IEnumerable<GachaDetailEntity> prizes)
    {
        // The picture loads in the background, so the prizes can appear before it.
        _picture.SetTextureByPathAddressablesAsync(Node, picturePath).Forget();
        // The old thumbnails go first, or each call would add up to four more.
        _prizes.DestroyChildren<RewardThumbnail>();
        // Pickup prizes come first whatever their sort value, and the value orders the prizes
        // within both groups. With two pickups, the other two places go to the highest of the
        // rest.
        foreach (var prize in prizes.OrderByDescending(prize => prize.IsPickup()).ThenByDescending(prize => prize.SortOrderValue())
            .Take(ShownPrizes))
        {
            _prizes.Add(Prize(prize));
        }
    }

    protected override Node Layout() => Box(
        Width, Height,
        Button = Tappable(FullScreen(
            _picture = Sliced(null).Filling(),
            Sparkles(300).At(Anchor.Center, 0, 64),
            _prizes = Row().Gap(12).At(Anchor.Bottom, 0, 56))).Named("Banner"));

    private static Node Prize(GachaDetailEntity prize)
    {
        var thumbnail = Node.Create<RewardThumbnail>().Untappable().Sized(104);
        thumbnail.Init(prize.GetItemType(), prize.item_value);
        // The rarity is shown on each prize, the "UP" chip only on pickups.
        return thumbnail.Holding(
            GoldText(SkinEntityExtension.GetRarityStr(prize.GetRarity()), 22).At(Anchor.Bottom, 0, -12),
            prize.IsPickup() ? Chip("UP", Theme.Rose).At(Anchor.TopLeft, -6, 10) : null);
    }
}
