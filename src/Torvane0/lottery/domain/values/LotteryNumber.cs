/*
 * Keeps a ticket number between 1 and 9999, and derives from that maximum how many digits a number
 * takes.
 */
namespace Fenmoor.SharedOutGame.Lottery.Scripts.Domain.ValueObject;

/// <summary>A ticket's number within its set.</summary>
public readonly record struct LotteryNumber(int Value)
{
    public const int MinValue = 1;
    public const int MaxValue = 9999;

    /// <summary>
    /// Log10(9999) is about 3.99996 and rounds to 4, which makes LotterySet.DigitScalerForId 10000.
    /// </summary>
    public static readonly int MaxDigit = (int)Math.Round(Math.Log10(MaxValue), MidpointRounding.AwayFromZero);

    public int Value { get; } = ValidationHelper.ThrowIfOutside(MinValue, MaxValue, Value, "LotteryNumber.Value");

    public static explicit operator LotteryNumber(int raw) => new(raw);

    public static implicit operator int(LotteryNumber value) => value.Value;
}
