/*
 * Checks how rich text is parsed, broken into lines, measured and drawn as glyphs.
 * `RichText.Parse` turns a string into styled characters and `TextLayout.Break` divides those into
 * lines. The label tests go through the whole path with the helper from `UiTest`.
 */
namespace Torvane0.Engine.Tests;

public class TextTests : UiTest
{
    [Theory]
    [InlineData("あいうえおかきく", "あいうえお|かきく")]
    [InlineData("あいうえお。かき", "あいうえ|お。かき")]
    [InlineData("あいうえ「おか」", "あいうえ|「おか」")]
    [InlineData("あいう12345個", "あいう|12345個")]
    [InlineData("あ  い\n\nう", "あ  い||う")]
    [InlineData("<size=40>あいう</size>え", "あい|うえ")]
    [InlineData("宝箱を開ける", "宝箱を|開ける")]
    [InlineData("宝箱を開けましょう", "宝箱を開け|ましょう")]
    public void WrapsJapanese(string text, string expected)
    {
        var layout = new TextLayout();
        RichText.Parse(text, 20, readsTags: true, layout.Chars);
        // A width of 100 holds five characters of size 20. Fewer stay on the line when a break
        // would start a line with "。", end one with "「", or split a number or a word.
        layout.Break(100, 1, 1);
        var lines = layout.Lines.Select(line => string.Concat(layout.Chars[line.Start..line.End].Select(c => (char)c.CodePoint)));
        Assert.Equal(expected, string.Join('|', lines));
    }

    /// <summary>
    /// Names match in either case and values may be quoted. A surplus closing tag vanishes, while a
    /// tag whose value cannot be read stays as text.
    /// </summary>
    [Theory]
    [InlineData("<COLOR=\"Yellow\">あ<Size=30>い</size></Color>う", "あいう")]
    [InlineData("1 < 2 <color=#f00>あ", "1 < 2 あ")]
    [InlineData("<<size=9>あ</size></size><", "<あ<")]
    [InlineData("<size=big><>あ", "<size=big><>あ")]
    public void TagsAreReadAndStrayBracketsStay(string text, string plain) => Assert.Equal(plain, Text(text, 0, 0).PlainText);

    [Fact]
    public void TagsNestAndEscapedNamesShowLiterally()
    {
        var chars = new List<StyledChar>();
        RichText.Parse("<color=#f00>a<color=#00f><size=9>b</color>c</size></color>d", 20, readsTags: true, chars);
        // Colour and size close independently: after the inner colour ends, "c" is red again but
        // keeps size 9.
        Assert.Equal([(Color.Red, 20), (Color.Blue, 9), (Color.Red, 9), (null, 20)], chars.Select(c => (c.Color, c.Size)));
        Assert.Equal("<size=99>名", Text(RichText.Escape("<size=99>名"), 0, 0).PlainText);
    }

    [Fact]
    public void ALabelMeasuresCountsAndShrinks()
    {
        var label = Text("あいうえおかきくけこさし", 100, 60);
        // Twelve characters make three lines of 30, which is 90 in a height of 60. Two lines fit,
        // so ten characters do.
        Assert.Equal((90, true, 10), (label.PreferredHeight, label.Overflows, label.CountFitting(label.Text)));
        // At 12, eight characters fit a line and two lines take 36, so a fitting size exists.
        label.MinFontSize = 12;
        Assert.False(label.Overflows);
    }

    [Fact]
    public void AGlyphIsSolidInsideAndFadesToNothingAtItsBorder()
    {
        var (page, uv, _) = Font.GetGlyph('■').Image;
        // Reads one byte of the glyph page, at the given fraction across the glyph and halfway
        // down.
        byte At(float x) => page!.Pixels[(int)(uv.At(x, 0.5f).Y * page.Height) * page.Width + (int)(uv.At(x, 0.5f).X * page.Width)];
        Assert.Equal(255, At(0.5f));
        Assert.InRange(At(0), 0, 12);
    }
}
