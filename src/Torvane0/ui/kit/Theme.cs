namespace Torvane0.UI;

/// <summary>The colours and sizes of the look.</summary>
public static class Theme
{
    public const float TextSmall = 18;
    public const float TextBody = 24;
    public const float TextLarge = 30;
    public const float TextTitle = 36;
    public const float TextHuge = 48;

    /// <summary>The width of a text's dark edge, in ems.</summary>
    public const float TextOutline = 0.13f;

    public const float Gap = 16;
    public const float Margin = 24;
    public const float TouchSize = 64;
    public const float ButtonHeight = 88;
    public const float DialogWidth = 584;
    public const float HeaderHeight = 96;
    public const float FooterHeight = 120;

    /// <summary>Where the buttons at a screen's sides begin, below the header and a row of banners.</summary>
    public const float SideButtonsTop = 188;

    public static readonly Color Ink = Color.Hex(0x15122b);
    public static readonly Color Night = Color.Hex(0x1d1a3a);
    public static readonly Color Panel = Color.Hex(0x2e2a5c);
    public static readonly Color Rim = Color.Hex(0x6f66c9);
    public static readonly Color Cream = Color.Hex(0xfff3d6);
    public static readonly Color Amber = Color.Hex(0xffb52e);
    public static readonly Color Teal = Color.Hex(0x2ec9b0);
    public static readonly Color Rose = Color.Hex(0xff5d7a);
    public static readonly Color Flame = Color.Hex(0x4db5ff);

    /// <summary>Text of second rank.</summary>
    public static readonly Color Muted = Color.Hex(0xc3bcf2);

    /// <summary>What lies between a popup and the screen behind it.</summary>
    public static readonly Color Shade = Color.Hex(0x090718).WithAlpha(0.74f);

    public static readonly TextGradient Gold = new(Color.Hex(0xffe98f), Color.Hex(0xff9f22));
}
