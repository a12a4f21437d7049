namespace Torvane0.UI;

partial class Kit
{
    private const string KitArt = "UI/Kit/";
    private const string IconArt = "UI/Icons/";

    /// <summary>A picture fitted into a box. With no path it is blank until its sprite is set.</summary>
    public static Image Picture(string? path, float width, float height)
    {
        var image = Sliced(path).Sized(width, height);
        image.PreserveAspect = true;
        return image;
    }

    /// <summary>A square picture: a whole path, or the bare name of one in UI/Icons, such as "Lock".</summary>
    public static Image Icon(string? path = null, float size = 48) =>
        Picture(path is null || path.Contains('/') ? path : IconArt + path, size, size).Named("Icon");

    /// <summary>A picture that stretches, by its nine slices if it has them. Taps pass through it.</summary>
    public static Image Sliced(string? path) => new Node("Image").AddComponent(
        new Image { Sprite = path is null ? null : Art.Sprite(path), IsBlankWithoutSprite = true, RaycastTarget = false });

    /// <summary>A plain rectangle. Taps pass through it.</summary>
    public static Image Block(Color color) => new Node("Block").AddComponent(new Image { Color = color, RaycastTarget = false });

    /// <summary>Dims all that is behind and keeps taps from it.</summary>
    public static Image Blocker(Color? color = null) =>
        new Node("Blocker").Filling().AddComponent(new Image { Color = color ?? Theme.Shade });

    /// <summary>A picture behind a whole screen; the night sky unless another is named.</summary>
    public static Image Backdrop(string? path = null) => Sliced(path ?? "UI/Backdrop").Named("Backdrop").Filling();

    /// <summary>The pulsing dot for the top right corner of a button.</summary>
    public static Image Badge()
    {
        var badge = Picture(KitArt + "Badge", 24, 24).Named("Badge").At(Anchor.TopRight, -6, -6).With(new Animator(Motion.Pulse));
        badge.Node.Pivot = Anchor.Center;
        return badge;
    }

    /// <summary>A frame round a selected card or row.</summary>
    public static Image Highlight() => Sliced(KitArt + "Frame").Named("Highlight").Tinted(Theme.Amber).Filling();

    public static Image Glow(Color color, float size) => Picture(KitArt + "Glow", size, size).Named("Glow").Tinted(color).At(Anchor.Center);

    /// <summary>Slowly turning light behind a prize.</summary>
    public static Image Rays(float size) => Picture(KitArt + "Rays", size, size)
        .Named("Rays").Tinted(Theme.Amber.WithAlpha(0.5f)).At(Anchor.Center).With(new Animator(Motion.Turn));

    /// <summary>Stars that twinkle in turn round the middle of their parent.</summary>
    public static Node Sparkles(float size)
    {
        (float X, float Y, float Side)[] spots = [(-0.4f, 0.27f, 36), (0.42f, -0.2f, 28), (0.33f, 0.36f, 22), (-0.36f, -0.32f, 20)];
        return Box(size, size, [.. spots.Select((spot, i) => Picture(KitArt + "Sparkle", spot.Side, spot.Side)
            .Tinted(i % 2 == 0 ? Theme.Amber : Theme.Cream)
            .At(Anchor.Center, spot.X * size, spot.Y * size)
            .With(new Animator(Motion.Twinkle(1.1f + 0.23f * i))).Node)]).Named("Sparkles").At(Anchor.Center);
    }

    /// <summary>The gold frame round a reward's picture, with its amount in the corner.</summary>
    public static Node RewardTile(Node picture, Label? amount = null, float size = 128) => Surface(
        "Tile",
        Box(size, size, picture.At(Anchor.Center), amount?.Aligned(Anchor.Right).Sized(size - 20, size * 0.3f).At(Anchor.Bottom, 0, 4)));

    /// <summary>Sets a prize among rays and sparkles.</summary>
    public static Node Showcase(Node prize, float size = 280) => Box(
        size, size * 0.86f, Glow(Theme.Amber.WithAlpha(0.35f), size), Rays(size * 1.1f), prize.At(Anchor.Center), Sparkles(size));

    /// <summary>The light behind a full-screen transformation; clips find it as "Light".</summary>
    public static Node Radiance() => Box(0, 0, Glow(Theme.Amber, 640), Rays(720), Sparkles(480)).Named("Light").At(Anchor.Center);

    /// <summary>Lies over a video button whose reward has been taken.</summary>
    public static Node TakenCover() => Cover(Icon("Check"), Outlined("獲得済み", Theme.TextLarge)).Tinted(Theme.Ink);

    /// <summary>A row of stars, the first <paramref name="lit"/> of them gold.</summary>
    public static Node StarRow(int lit, int count, float size = 32) =>
        Row([.. Enumerable.Range(0, count).Select(i => Icon(i < lit ? "Star" : "StarOff", size).Node)]).Gap(0).Snug();

    /// <summary>An amount beside its currency's picture.</summary>
    public static Node CurrencyPill(Node icon, Node amount, float width = 184) =>
        Pill(icon, amount.Aligned(Anchor.Right).Growing()).Gap(4).Padded(new Insets(4, 0, 18, 0)).Wide(width);

    /// <summary>A ring of lamps that turns while the player waits.</summary>
    public static Node Spinner(float size = 96)
    {
        const int lamps = 8;
        var ring = Box(size, size).Named("Spinner").With(new Animator(Motion.Spin) { UsesUnscaledTime = true });
        for (var i = 0; i < lamps; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / lamps);
            var light = (i + 1f) / lamps;
            var side = size * (0.1f + 0.1f * light);
            ring.Add(Box(0, 0,
                Glow(Theme.Amber.WithAlpha(0.7f * light), side * 2.6f),
                Picture(KitArt + "Circle", side, side).Tinted(Color.Lerp(Theme.Rim, Theme.Gold.TopLeft, light)))
                .At(Anchor.Center, sin * size * 0.4f, cos * size * 0.4f));
        }

        return ring;
    }
}
