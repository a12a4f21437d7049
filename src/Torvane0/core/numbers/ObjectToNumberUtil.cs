/*
 * Converts boxed amounts to numbers or adds them to a caller's running total. An int is the direct
 * case; other types are converted where a method allows it, and what cannot be used is logged
 * rather than thrown. The two adding methods throw on null before they touch the total.
 */
namespace Torvane0.Extension.ObjectToNumber;

/// <summary>Reads the untyped amounts of reward records, which hold an <see cref="int"/> or a <see cref="BigInteger"/>.</summary>
public static class ObjectToNumberUtil
{
    public static int ToInt(this object target)
    {
        if (target is int number)
        {
            return number;
        }

        Log.Warning($"[ToInt] failed to cast int: {target}");
        // Going through text also accepts a BigInteger of 5 or the string "5". A failed parse sets
        // number to 0, which is then returned.
        if (!int.TryParse(target.ToString(), out number))
        {
            Log.Error($"[ToInt] not a 32-bit integer: {target}");
        }

        return number;
    }

    public static void AddInt(ref int value, object target)
    {
        ArgumentNullException.ThrowIfNull(target);
        if (target is int number)
        {
            value += number;
            return;
        }

        Log.Warning($"[AddInt] failed to cast int: {target}");
        // The range test comes first because the explicit cast throws OverflowException outside
        // it.
        if (target is BigInteger big && big >= int.MinValue && big <= int.MaxValue)
        {
            value += (int)big;
            return;
        }

        Log.Error($"[AddInt] not a 32-bit integer: {target}");
    }

    public static void AddBigInteger(ref BigInteger value, object target)
    {
        ArgumentNullException.ThrowIfNull(target);
        switch (target)
        {
            case BigInteger big:
                value += big;
                break;
            case int number:
                value += number;
                break;
            // The total stays unchanged, and the stack trace shows which caller passed the value.
            default:
                Log.Error($"[AddBigInteger] not an integer: {target}");
                Log.Error(Environment.StackTrace);
                break;
        }
    }
}
