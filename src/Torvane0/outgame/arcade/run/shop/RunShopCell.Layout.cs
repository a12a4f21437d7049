/*
 * Lays out a shop row: thumbnail, texts, and the buy button with its remaining count.
 * RefreshCellView hides some labels through their parent node, so the nesting here is part of how
 * the cell works.
 */
namespace Torvane0.Run.Outgame;

partial class RunShopCell
{
    private RewardThumbnail _thumbnail = null!;
    private Label _textTitle = null!, _textLimit = null!, _textDescription = null!, _textAozeni = null!;
    /// <summary>
    /// _textShadow sits in a cover over the buy button and _textBtnShadowUpper in a chip; moving
    /// either to another parent changes what gets hidden with it.
    /// </summary>
    private Label _textShadow = null!, _textBtnShadowUpper = null!;
    private Button _btnPurchase = null!, _btnAppearRateTable = null!;

    protected override Node Layout() => ListRow(
        _thumbnail = Node.Create<RewardThumbnail>().Sized(96),
        Column(
            _textTitle = Outlined().Aligned(Anchor.Left).Wide(216),
            _textDescription = Caption().Aligned(Anchor.Left).Wide(216),
            Row(
                Chip(_textBtnShadowUpper = Outlined("色ちがい解放済み", Theme.TextSmall), Theme.Teal),
                _btnAppearRateTable = LinkButton("提供割合").Tall(40)).Aligned(Anchor.Left)).Gap(2).Wide(216),
        Column(
            Row(Caption("あと"), _textLimit = Outlined()).Gap(4),
            _btnPurchase = FaceButton(Tone.Amber, RunImage.Of(RunImageType.Token, 32), _textAozeni = Outlined())
                .Gap(4).Padded(new Insets(8, 0, 8, ButtonLook.Depth)).Sized(136, 68).Named("Purchase")
                .Holding(Cover(_textShadow = Outlined(size: Theme.TextSmall)).Tinted(Theme.Ink).Hidden())).Gap(2).Wide(136)).Gap(12).Padded(12, 8);
}
