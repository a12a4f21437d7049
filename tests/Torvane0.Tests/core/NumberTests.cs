/*
 * Checks the number helpers at the edges of their ranges: shortening and parsing BigInteger
 * amounts, adding to an untyped number, and splitting an angle into laps and a remainder. Bad
 * input to the parser or adder is expected to log an error, which TakeErrors collects, while an
 * impossible angle throws.
 */
namespace Torvane0.Tests;

public sealed class NumberTests : GameTest
{
    /// <summary>
    /// Digits are cut, not rounded, so 999999 stays 999.99A. Each three zeros move one letter on:
    /// 78 / 3 = 26 gives Z, 27 gives AA and 53 gives BA.
    /// </summary>
    [Theory]
    [InlineData(999, 0, "999")]
    [InlineData(1999, 0, "1.99A")]
    [InlineData(999999, 0, "999.99A")]
    [InlineData(-12345, 3, "-12.34B")]
    [InlineData(1, 78, "1.00Z")]
    [InlineData(1, 81, "1.00AA")]
    [InlineData(1, 159, "1.00BA")]
    [InlineData(1, 1024, "ERROR")]
    public void LargeAmountsAreCutToTwoDecimalsAndALetter(int digits, int zeros, string expected) =>
        Assert.Equal(expected, (digits * BigInteger.Pow(10, zeros)).ToReadableString());

    [Theory]
    [InlineData(" 12.9", 12, 0)]
    [InlineData("", -1, 1)]
    [InlineData(".5", -1, 1)]
    public void AmountsParseWithoutTheirFraction(string text, int expected, int errors) =>
        Assert.Equal((new BigInteger(expected), errors), (text.ToBigInteger(), TakeErrors().Length));

    /// <summary>
    /// 12 + 5 gives 17; the second sum exceeds a long, so total must stay 17 with one error logged.
    /// </summary>
    [Fact]
    public void AnUntypedAmountThatDoesNotFitChangesNothing()
    {
        var total = ObjectToNumberUtil.ToInt("12");
        ObjectToNumberUtil.AddInt(ref total, new BigInteger(5));
        ObjectToNumberUtil.AddInt(ref total, new BigInteger(long.MaxValue));
        Assert.Equal(17, total);
        Assert.Single(TakeErrors());
    }

    /// <summary>
    /// The lap is cut towards zero and the normalized degree lies above -180 and up to 180.
    /// Reversing keeps the heading but turns the other way: 450 is one lap and 90, so it becomes
    /// -360 - 270 = -630.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, 0, 0)]
    [InlineData(-180, 0, 180, 180, 180)]
    [InlineData(190, 0, -170, 190, -170)]
    [InlineData(450, 1, 90, 90, -630)]
    [InlineData(-400, -1, -40, 320, 680)]
    [InlineData(720, 2, 0, 0, -720)]
    public void AnglesKeepTheirLaps(float total, int lap, float normalized, float positive, float reversed)
    {
        var angle = Angle.FromDegree(total);
        Assert.Equal(
            (lap, normalized, positive, reversed),
            (angle.Lap, angle.NormalizedDegree, angle.PositiveNormalizedDegree, angle.Reverse().TotalDegree));
    }

    [Fact]
    public void AnAngleIsAlwaysFinite()
    {
        Assert.Throws<NotFiniteNumberException>(() => Angle.Round / 0);
        Assert.Throws<NotFiniteNumberException>(() => Angle.Zero / 0);
        Assert.Throws<OverflowException>(() => Angle.FromDegree(int.MaxValue, 0));
    }
}
