namespace Torvane0.Extension.BigIntegerExtension;

/// <summary>Reading and showing the attack mode's unbounded amounts.</summary>
public static class BigIntegerExtensions
{
    public const int MaxDigit = 1024;
    public const char Dot = '.';
    public const string Error = "ERROR";

    private const int DigitsPerUnit = 3;
    private const int Decimals = 2;

    private static readonly UnitManager conv = new(MaxDigit);

    /// <summary>999, 1.00A, 12.34A, 1.23B: a letter per factor of 1000, and two decimals that are cut, not rounded.</summary>
    public static string ToReadableString(this BigInteger src)
    {
        if (src.Sign < 0)
        {
            var magnitude = BigInteger.Negate(src).ToReadableString();
            return magnitude == Error ? Error : $"-{magnitude}";
        }

        Span<char> digits = stackalloc char[MaxDigit];
        if (!src.TryFormat(digits, out var length))
        {
            return Error;
        }

        if (length <= DigitsPerUnit)
        {
            return new string(digits[..length]);
        }

        var (unit, extra) = Math.DivRem(length - 1, DigitsPerUnit);
        return string.Concat(digits[..(extra + 1)], [Dot], digits.Slice(extra + 1, Decimals), conv.GetUnitSpan(unit));
    }

    /// <summary>Drops any fraction. An empty or bad text logs an error and gives -1.</summary>
    public static BigInteger ToBigInteger(this string? src)
    {
        if (string.IsNullOrEmpty(src))
        {
            Log.Error("文字列がありません");
            return BigInteger.MinusOne;
        }

        var dot = src.IndexOf(Dot);
        var whole = dot > 0 ? src[..dot] : src;
        if (BigInteger.TryParse(whole, out var value))
        {
            return value;
        }

        Log.Error($"パースエラー: {whole}");
        return BigInteger.MinusOne;
    }

    public static BigInteger ToBigInteger(this object src) => src.ToString().ToBigInteger();
}
