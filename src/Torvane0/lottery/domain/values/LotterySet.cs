namespace Fenmoor.SharedOutGame.Lottery.Scripts.Domain.ValueObject;

/// <summary>The set that a ticket belongs to.</summary>
public readonly record struct LotterySet(int Value)
{
    public const int MinValue = 1;
    public const int MaxValue = 999;

    /// <summary>What a set is multiplied by in an encoded id, to leave the low digits to the number.</summary>
    public static readonly int DigitScalerForId = (int)Math.Pow(10, LotteryNumber.MaxDigit);

    public int Value { get; } = ValidationHelper.ThrowIfOutside(MinValue, MaxValue, Value, "LotterySet.Value");

    public static explicit operator LotterySet(int raw) => new(raw);

    public static implicit operator int(LotterySet value) => value.Value;
}
