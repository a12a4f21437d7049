namespace Torvane0.UI;

partial class Kit
{
    private const float ButtonWidth = 240;

    /// <summary>The one main action of a view.</summary>
    public static Button PrimaryButton(string text = GlobalWord.OK) => TextButton(Tone.Amber, text);

    public static Button SecondButton(string text = "") => TextButton(Tone.Teal, text);

    /// <summary>Cancels, closes or leads aside.</summary>
    public static Button QuietButton(string text = GlobalWord.Close) => TextButton(Tone.Violet, text);

    public static Button DangerButton(string text = "") => TextButton(Tone.Rose, text);

    /// <summary>An action that shows an advert first.</summary>
    public static Button VideoButton(string text = "") => TextButton(Tone.Teal, text, Icon("Video"));

    /// <summary>A button for a list row.</summary>
    public static Button SmallButton(string text = "", Tone tone = Tone.Amber) =>
        FaceButton(tone, Outlined(text)).Padded(new Insets(16, 0, 16, ButtonLook.Depth)).Sized(152, Theme.TouchSize + 4);

    /// <summary>The large button that starts a game.</summary>
    public static Button HeroButton(string text) => FaceButton(Tone.Amber, Outlined(text, Theme.TextHuge)).Sized(384, 112);

    /// <summary>A square button; <paramref name="icon"/> is as for <see cref="Icon"/>.</summary>
    public static Button IconButton(string icon, Tone tone = Tone.Violet, float size = 72) => FaceButton(tone, Icon(icon, size * 0.56f))
        .Padded(new Insets(0, 0, 0, ButtonLook.Depth)).Sized(size, size + 4).Named($"Button_{icon[(icon.LastIndexOf('/') + 1)..]}");

    public static Button CloseButton() => IconButton("Close", Tone.Rose, Theme.TouchSize);

    public static Button BackButton() => IconButton("Back");

    /// <summary>A picture on a card with its name across the foot, for menus and the sides of the home screen.</summary>
    public static Button TileButton(string icon, string text, float size = 88) => Tappable(Surface("Card", Box(
        size, size,
        Icon(icon, size * 0.7f).At(Anchor.Center, 0, 2),
        Touchable(Outlined(text, size > 96 ? Theme.TextBody : Theme.TextSmall)).Sized(size + 24, 32).At(Anchor.Bottom, 0, -14))));

    /// <summary>Teal text, for links.</summary>
    public static Button LinkButton(string text) => Tappable(
        Row(Line(text).Tinted(Theme.Teal), Icon("Right", 20).Tinted(Theme.Teal)).Gap(4).Padded(8, 0).Snug().Tall(Theme.TouchSize));

    /// <summary>A raised button round a row of anything, such as a price with its currency.</summary>
    public static Button FaceButton(Tone tone, params ReadOnlySpan<Node?> content)
    {
        var shine = Sliced("UI/Button/Shine").Tinted(Color.Clear).Filling();
        var face = Sliced(null).Named("Face").Filling(new Insets(0, 0, 0, ButtonLook.Depth)).Holding(shine);
        var node = Row([face, .. content]).Named("Button")
            .Gap(8).Padded(new Insets(24, 0, 24, ButtonLook.Depth)).Snug().Tall(Theme.ButtonHeight);
        node.GetOrAddComponent<LayoutItem>().MinWidth = ButtonWidth;
        var lip = node.AddComponent(new Image { Sprite = Art.Sprite("UI/Button/Base") });
        var button = node.AddComponent<Button>();
        return button.With(new ButtonLook(button, lip, face, shine) { Tone = tone });
    }

    /// <summary>Makes any piece, such as a card, a row or a picture, a button that dips when pressed.</summary>
    public static Button Tappable(Node piece)
    {
        var button = Touchable(piece).AddComponent<Button>();
        return button.With(new PressLook(button));
    }

    public static Button TextButton(Tone tone, string text, Node? icon = null) => FaceButton(tone, icon, Outlined(text, Theme.TextLarge));

    /// <summary>A piece of a button that sticks out of its face and is to take taps all the same, such as a name.</summary>
    public static Node Touchable(Node node)
    {
        var graphic = node.GetComponent<Graphic>() ?? node.AddComponent(new Image { IsBlankWithoutSprite = true });
        graphic.RaycastTarget = true;
        return node;
    }
}
