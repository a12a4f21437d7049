/*
 * Guards constructors and property initializers: a value that passes is handed back, so a check
 * can stand inside an assignment, and one that fails raises LotteryInvalidValueException. The
 * signature only names the checked member in the message.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Exception;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Domain;

/// <summary>The checks of values and entities. Each answers the value that passed; a limit itself passes.</summary>
public static class ValidationHelper
{
    /// <summary>
    /// The comparison includes the limit: with limit 1, the value 1 passes and 0 throws.
    /// </summary>
    public static int ThrowIfNotMoreThan(int limit, int value, string signature) => value >= limit
        ? value
        : throw new LotteryInvalidValueException($"{signature}: {value} is not more than {limit}, but it should be more than {limit}");

    public static int ThrowIfNotLessThan(int limit, int value, string signature) => value <= limit
        ? value
        : throw new LotteryInvalidValueException($"{signature}: {value} is not more than {limit}, but it should be less than {limit}");

    /// <summary>
    /// The lower bound is checked first and its result goes on to the upper one. With 1 to 99, both
    /// ends pass, 0 fails the inner check and 100 the outer.
    /// </summary>
    public static int ThrowIfOutside(int min, int max, int value, string signature) =>
        ThrowIfNotLessThan(max, ThrowIfNotMoreThan(min, value, signature), signature);

    public static string ThrowIfStringEmptyOrNull(string? value, string signature) => !string.IsNullOrEmpty(value)
        ? value
        : throw new LotteryInvalidValueException($"{signature}:  is empty or null, but it should not be empty or null");

    public static T ThrowIfNull<T>(T? value, string signature) where T : class =>
        value ?? throw new LotteryInvalidValueException($"{signature}:  is null, but it should not be null");
}
