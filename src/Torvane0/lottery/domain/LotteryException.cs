namespace Fenmoor.SharedOutGame.Lottery.Scripts.Exception;

/// <summary>The base of the lottery's own errors.</summary>
public class LotteryException : System.Exception
{
    public LotteryException() { }

    public LotteryException(System.Exception source) : base(source.Message, source) { }
}

/// <summary>Master rows or the player's rows contradict each other.</summary>
public sealed class LotteryDataMismatchException(string signature) : LotteryException
{
    public string Signature => signature;
    public override string Message => $"LotteryDataMismatchException: {Signature}";
}

/// <summary>A value is missing or out of its range.</summary>
public sealed class LotteryInvalidValueException(string signature) : LotteryException
{
    public string Signature => signature;
    public override string Message => $"LotteryInvalidValueException: {Signature}";
}

/// <summary>An event's tickets could not be made ready for issue.</summary>
public sealed class LotteryFailedToSetupException(string signature) : LotteryException
{
    public string Signature => signature;
    public override string Message => $"LotteryFailedToSetupException: {Signature}";
}
