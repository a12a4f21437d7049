namespace Torvane0.Outgame.SkinShop;

/// <summary>The card of one offer in the shop, and the pieces that all kinds of offer share.</summary>
public abstract class SkinShopBaseContent : ListCell
{
    public const float Height = 184;

    protected const float PictureSize = 120;

    private static readonly Color DateColor = Color.Lerp(Theme.Rose, Theme.Panel, 0.4f);

    private Label _textRedNoti = null!;

    public static string GenerateRedNotiText(string? endDate) =>
        string.IsNullOrEmpty(endDate) ? "" : $"{MWUtil.Time.GetDateTime(MWUtil.Time.ConvertStringToDate(endDate)):yyyy/MM/dd HH:mm}まで";

    protected static Label NameText() => Outlined(size: Theme.TextLarge).Aligned(Anchor.Left).Stretched();

    protected static Label NoteText() => Caption().Aligned(Anchor.Left).Stretched();

    protected static Label DescriptionText() => Paragraph(size: Theme.TextSmall).Tinted(Theme.Muted).Aligned(Anchor.Left);

    protected static Node Details(params ReadOnlySpan<Node?> lines) => Column(lines).Gap(2).Aligned(Anchor.Left).Wide(0).Growing();

    protected static Node LimitLine(Label count) => Row(Caption("交換可能:あと"), count).Gap(4).Aligned(Anchor.Left);

    protected static Button PriceButton(string currency, Label price, Tone tone = Tone.Amber) =>
        FaceButton(tone, Icon(currency, 40), price).Gap(4).Padded(new Insets(12, 0, 12, ButtonLook.Depth)).Sized(160, 76).Named("Buy");

    protected static Button OddsButton() => LinkButton("提供割合").Tall(44);

    /// <summary>Lies over a price button, and says why it is not worth pressing.</summary>
    protected static Node Notice(Label text) => Cover(text).Tinted(Theme.Ink).Hidden();

    /// <summary>Dims a card that cannot be had now. Its picture can still be tapped.</summary>
    protected static Image Veil() => Sliced("UI/Kit/Round").Named("Shadow").Tinted(Theme.Ink.WithAlpha(0.22f)).Filling(3).Hidden();

    protected Node Offer(Node picture, Node body, Node? veil = null) => Column(
        ListRow(picture, body.Growing(), veil).Gap(12).Padded(new Insets(18, 20, 18, 14)).Growing(),
        Chip(_textRedNoti = Outlined(size: Theme.TextSmall), DateColor).At(Anchor.TopRight, -16)).Padded(new Insets(0, 14, 0, 0));

    protected void RefreshEndDate(string? endDate)
    {
        _textRedNoti.Text = GenerateRedNotiText(endDate);
        _textRedNoti.Node.Parent!.Active = _textRedNoti.Text != "";
    }
}
