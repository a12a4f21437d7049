/*
 * Checks how SVG files under art/ become textures, sprites and sheets, and how a faulty one is
 * reported. A fresh workspace with a shared palette and part is made for every test, which adds
 * its own pictures, builds, and looks up the results through Art or Assets. Colours are compared
 * by the pixel in the middle of a sprite, as RGBA hex.
 */
using System.Numerics;
using Torvane0.Engine;

namespace Torvane0.Content.Tests;

public sealed class ArtTests : IDisposable
{
    /// <summary>
    /// The palette in _folder.svg also reaches subfolders, which is how the pictures below know
    /// $red. The box is blue unless its user sets body, and its fill runs through a gradient, so
    /// the colour has to reach the gradient's stops too.
    /// </summary>
    private readonly Workspace _content = new Workspace()
        .Write("art/_folder.svg", """<svg data-palette="red=#ff0000"/>""")
        .Write("art/Parts/_shapes.svg", """
            <svg>
              <linearGradient id="flat"><stop offset="0" stop-color="$body"/><stop offset="1" stop-color="$body"/></linearGradient>
              <symbol id="box" viewBox="0 0 1 1" data-palette="body=#0000ff"><rect width="1" height="1" fill="url(#flat)"/></symbol>
            </svg>
            """);

    public void Dispose() => _content.Dispose();

    [Fact]
    public void IconsAreComposedFromPartsAndShareAnAtlas()
    {
        _content.Write("art/UI/Icons.svg", """
            <svg viewBox="0 0 16 16" data-split fill="$red-50">
              <g id="Plain"><use href="#box" width="16"/></g>
              <use id="Red" href="#box" width="16" data-palette="body=$red"/>
              <g id="Panel" viewBox="0 0 40 20" data-slice="1 2 3 4" data-pivot="0 1"><rect width="40" height="20"/></g>
            </svg>
            """).Build();

        var (plain, red, panel) = (Art.Sprite("UI/Icons/Plain"), Art.Sprite("UI/Icons/Red"), Art.Sprite("UI/Icons/Panel"));
        // Plain keeps the box's own blue and Red overrides it. Panel has no fill and inherits
        // $red-50, which is red at half strength: ff becomes 80.
        Assert.Equal(["0000FFFF", "FF0000FF", "800000FF"], new[] { plain, red, panel }.Select(Middle));
        Assert.Same(plain.Texture, panel.Texture);
        // A hundred drawing units make one unit of size, so 40 by 20 becomes 0.4 by 0.2.
        Assert.Equal((new Vector2(0.4f, 0.2f), new Vector2(0, 1)), (panel.Size, panel.Pivot));
        // The slice is given as left, top, right, bottom in drawing units, and the border is in
        // pixels at two per unit: 1 2 3 4 becomes 2 4 6 8.
        Assert.Equal(new SpriteBorder(Left: 2, Bottom: 8, Right: 6, Top: 4), panel.Border);

        // Loaded as a texture, the icon is a picture of its own and not the atlas: 16 units wide
        // at two pixels each gives 32.
        var alone = Assets.Load<Texture>("UI/Icons/Red")!;
        Assert.Equal((32, "FF0000FF"), (alone.Width, Middle(Sprite.Whole(alone))));
    }

    [Fact]
    public void VariantsOfASheetHaveTheSameRectanglesOnTheirOwnTextures()
    {
        _content.Write("art/Skins/figure.svg", """
            <svg viewBox="0 0 8 8" data-frames>
              <variant id="a" data-palette="body=$red"/>
              <variant id="b" data-palette="body=#00ff00" data-delivery="addressable"/>
              <use href="#box" width="8"/><g data-name="empty"/>
            </svg>
            """).Write("art/Skins/tiles.svg", """
            <svg viewBox="0 0 16 8" data-grid="2 1" data-names="left right"><rect x="8" width="8" height="8" fill="$red"/></svg>
            """).Build();

        // Variant b is marked addressable, so it is missing from the package and must not be found
        // until the served folder is mounted.
        Assert.False(Art.Has("Skins/b"));
        Assets.MountServed(_content.Options.ServedFolder);
        var (a, b) = (Art.Sheet("Skins/a"), Art.Sheet("Skins/b"));
        // A frame without a name gets the variant's id and its index; data-name replaces that.
        Assert.Equal(["b_0", "empty"], b.Select(frame => frame.Name));
        Assert.Equal(a.Select(frame => frame.Rect), b.Select(frame => frame.Rect));
        // The empty frame draws nothing but still has its place in the sheet, so its middle is
        // fully transparent.
        Assert.Equal(["FF0000FF", "00FF00FF", "00000000"], new[] { a[0], b[0], b[1] }.Select(Middle));
        // The rectangle covers the right half of the drawing, so the left cell of the grid stays
        // transparent.
        Assert.Equal(["00000000", "FF0000FF"], new[] { Art.Sprite("Skins/tiles#left"), Art.Sprite("Skins/tiles#right") }.Select(Middle));
    }

    [Fact]
    public void OneVariantSuppliesPicturesInSeveralFolders()
    {
        // The braces stand for the variant's id, so variant a yields Sheets/a and Thumbs/a_thumb.
        // With split paths these count from the art root and not from Cast, where the file lies.
        _content.Write("art/Cast/figure.svg", """
            <svg viewBox="0 0 8 8" data-split="paths">
              <variant id="a" data-palette="body=#00ff00"/>
              <g id="Sheets/{}" data-frames><use href="#box" width="8"/></g>
              <use id="Thumbs/{}_thumb" href="#box" width="8"/>
            </svg>
            """).Build();

        Assert.Equal(["00FF00FF", "00FF00FF"], new[] { Art.Sprite("Sheets/a#a_0"), Art.Sprite("Thumbs/a_thumb") }.Select(Middle));
    }

    /// <summary>
    /// Positions count from one and point at a name, not at the bracket before it: in " &lt;rect
    /// fill=" the f is the eighth character, hence 2:8.
    /// </summary>
    [Theory]
    [InlineData("<svg viewBox='0 0 8 8'>\n <rect fill='$nope'/></svg>", "2:8: $nope is in no palette")]
    [InlineData("<svg viewBox='0 0 8 8'>\n<use href='#nope'/></svg>", "2:2: no part has the id 'nope'")]
    [InlineData("<svg viewBox='0 0 8 8'>\n<g id='a'><use href='#a'/></g></svg>", "a part contains itself")]
    [InlineData("<svg viewBox='0 0 8 8' data-slise='2'/>", "1:24: data-slise is not a setting")]
    [InlineData("<svg viewBox='0 0 8 8'>\n<g></svg>", "Bad.svg:2:6:")]
    public void AFaultyPictureIsNamedAndTheOthersAreStillBuilt(string svg, string expected)
    {
        _content.Write("art/Bad.svg", svg).Write("art/Good.svg", "<svg viewBox='0 0 8 8'/>");

        // Exactly one mistake is expected, so the good picture must not add any.
        Assert.Contains(expected, Assert.Single(ContentBuild.Run(_content.Options)).ToString());
        App.PackagePath = _content.Options.PackageFolder;
        Assert.True(Art.Has("Good"));
        // A second run must report the picture again and not pass over it as already handled.
        Assert.NotEmpty(ContentBuild.Run(_content.Options));
    }

    /// <summary>
    /// Takes the pixel at the centre of the sprite's rectangle within its texture, at four bytes a
    /// pixel. For a 32 by 32 rectangle at the origin of a texture 64 wide, that is (16 * 64 + 16) *
    /// 4 = byte 4160.
    /// </summary>
    private static string Middle(Sprite sprite)
    {
        var (x, y) = ((int)(sprite.Rect.X + sprite.Rect.Width / 2), (int)(sprite.Rect.Y + sprite.Rect.Height / 2));
        return Convert.ToHexString(sprite.Texture.Pixels.AsSpan((y * sprite.Texture.Width + x) * 4, 4));
    }
}
