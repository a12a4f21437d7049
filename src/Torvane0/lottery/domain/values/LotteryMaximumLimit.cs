/*
 * Carries two upper bounds, each checked at construction against the MinValue and MaxValue of
 * LotterySet or LotteryNumber, which are 1 to 999 and 1 to 9999.
 */
namespace Fenmoor.SharedOutGame.Lottery.Scripts.Domain.ValueObject;

/// <summary>How many sets an event uses, and how many numbers in each.</summary>
public readonly record struct LotteryMaximumLimit
{
    private const string SetSignature = "LotteryMaximumLimit.MaxSetValue";
    private const string NumberSignature = "LotteryMaximumLimit.MaxNumberValue";

    public LotteryMaximumLimit(int maxSetValue, int maxNumberValue)
    {
        ValidationHelper.ThrowIfNotMoreThan(LotterySet.MinValue, maxSetValue, SetSignature);
        ValidationHelper.ThrowIfNotMoreThan(LotteryNumber.MinValue, maxNumberValue, NumberSignature);
        // The upper check also returns the value to store, so both lower checks run before either
        // property is set.
        MaxSetValue = ValidationHelper.ThrowIfNotLessThan(LotterySet.MaxValue, maxSetValue, SetSignature);
        MaxNumberValue = ValidationHelper.ThrowIfNotLessThan(LotteryNumber.MaxValue, maxNumberValue, NumberSignature);
    }

    public int MaxSetValue { get; }
    public int MaxNumberValue { get; }
}
